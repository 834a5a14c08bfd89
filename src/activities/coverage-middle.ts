/*
 * Hands the activities of classes 6 to 8 to the global activity service, which must exist by then,
 * with spaced as the write option.
 */
import { activities as class6 } from '../classes/class-06/activities'
import { activities as class7 } from '../classes/class-07/activities'
import { activities as class8 } from '../classes/class-08/activities'
import { registerClasses } from '../classes/kit/activities'
import { spaced } from '../classes/kit/spacing'

const activities = globalThis.MathActivities
if (!activities?.register) throw new Error('MathActivities must load before coverage-middle')
registerClasses(activities, { 6: class6, 7: class7, 8: class8 }, { write: spaced })
