import type { Text } from '../common/text'
import type { TestPaper } from '../papers/bundle'

/** Small chapters have fewer different questions than a paper asks for; the teacher learns how many. */
export function repeats(papers: readonly Pick<TestPaper, 'questions' | 'uniqueQuestions'>[]): Text {
  if (papers.every(({ questions, uniqueQuestions }) => uniqueQuestions === questions.length)) return ''
  const different = papers.map(({ uniqueQuestions }) => uniqueQuestions)
  const least = Math.min(...different)
  const [hi, en] =
    papers.length === 1
      ? ['इस प्रश्नपत्र', 'The paper has']
      : different.every(each => each === least)
        ? ['हर प्रश्नपत्र', 'Each paper has']
        : ['कुछ प्रश्नपत्रों', 'Some papers have']
  return [` ${hi} में केवल ${least} अलग-अलग सवाल हैं।`, ` ${en} only ${least} different questions.`]
}
