/*
 * Runs the junior bank builder on load, in the app's language.
 */
import { buildJuniorBank } from '../../classes/runs'
import { lang } from '../words'

buildJuniorBank(lang)
