import { class1 } from './junior/class-1'
import { activityOf } from './task'

const activities = globalThis.MathActivities
if (!activities?.register) throw new Error('Load MathActivities before the junior activities.')
for (const row of class1) activities.register(activityOf('j', 1, row))
