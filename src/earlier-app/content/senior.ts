/*
 * Runs three senior builders in turn on load, in the app's language.
 */
import { buildQuotientRuleTopic, buildSeniorBank, seniorChapterCollections } from '../../classes/runs'
import { lang } from '../words'

buildSeniorBank(lang)
seniorChapterCollections(lang)
buildQuotientRuleTopic(lang)
