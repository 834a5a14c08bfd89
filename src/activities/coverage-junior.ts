/*
 * Hands the activities of classes 1 to 5, keyed by class number, to the global activity service
 * while it loads.
 */
import { activities as class1 } from '../classes/class-01/activities'
import { activities as class2 } from '../classes/class-02/activities'
import { activities as class3 } from '../classes/class-03/activities'
import { activities as class4 } from '../classes/class-04/activities'
import { activities as class5 } from '../classes/class-05/activities'
import { juniorVariant, registerClasses } from '../classes/kit/activities'

const activities = globalThis.MathActivities
// Without the service there is nowhere to register, so a wrong load order stops here.
if (!activities?.register) throw new Error('Load MathActivities before the junior activities.')
registerClasses(activities, { 1: class1, 2: class2, 3: class3, 4: class4, 5: class5 }, { variant: juniorVariant })
