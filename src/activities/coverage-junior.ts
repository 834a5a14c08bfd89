import { activities as class1 } from '../classes/class-01/activities'
import { activityOf } from '../classes/kit/activities'

const activities = globalThis.MathActivities
if (!activities?.register) throw new Error('Load MathActivities before the junior activities.')
for (const row of class1) activities.register(activityOf(1, row))
