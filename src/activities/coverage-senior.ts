/*
 * Hands the activities of classes 9 to 12, keyed by class number, to the global activity service
 * with the senior variant, and throws if the service isn't there yet.
 */
import { activities as class9 } from '../classes/class-09/activities'
import { activities as class10 } from '../classes/class-10/activities'
import { activities as class11 } from '../classes/class-11/activities'
import { activities as class12 } from '../classes/class-12/activities'
import { registerClasses, seniorVariant } from '../classes/kit/activities'

const activities = globalThis.MathActivities
if (!activities?.register) throw new Error('Load MathActivities before senior activities.')
registerClasses(activities, { 9: class9, 10: class10, 11: class11, 12: class12 }, { variant: seniorVariant })
