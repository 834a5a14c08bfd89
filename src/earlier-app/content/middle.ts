/*
 * Runs the middle bank builder on load, in the app's language.
 */
import { buildMiddleBank } from '../../classes/runs'
import { lang } from '../words'

buildMiddleBank(lang)
