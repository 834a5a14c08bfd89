/*
 * Runs the extra middle bank builder on load, in the app's language.
 */
import { buildMiddleExtraBank } from '../../classes/runs'
import { lang } from '../words'

buildMiddleExtraBank(lang)
