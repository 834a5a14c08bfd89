import { activityFigures } from './game-activities'
import { questionFigures } from './game-questions'

const figures = globalThis.MathFigures
if (!figures) throw new Error('The figures have not loaded.')
for (const [topicIds, maker] of questionFigures) figures.registerQuestion(topicIds, maker)
for (const [id, maker] of Object.entries(activityFigures)) figures.register(id, maker)
