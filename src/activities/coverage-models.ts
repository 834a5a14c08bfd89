/*
 * Hands the models of class 9 to the global activity service, which must exist.
 */
import { models } from '../classes/class-09/activities'
import { registerClasses } from '../classes/kit/activities'

const activities = globalThis.MathActivities
if (!activities) throw new Error('Load MathActivities before the models of class 9.')
registerClasses(activities, { 9: models })
