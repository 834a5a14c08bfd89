import { appendBook } from './rostiv/book'
import { addExercises, sampleChapter } from './rostiv/exercises'
import { numberWords } from './rostiv/number-words'
import { addPaperSkills, practicePapers } from './rostiv/papers'
import { addSkills, skillTopics } from './rostiv/skills'
import { addTasks } from './rostiv/tasks'

// The book of one school's class 4, behind the chapters of both boards. What a seed picks rests on the order of all
// topics, so that of these steps is final.

addSkills()
globalThis.RostivTopics = skillTopics
addPaperSkills()
globalThis.RostivGrade4Papers = practicePapers
appendBook()
addTasks()
globalThis.RostivSampleChapter = sampleChapter
globalThis.RostivNumberWords = n => {
  const [hi, en] = numberWords(n)
  return [en, hi]
}
addExercises()
