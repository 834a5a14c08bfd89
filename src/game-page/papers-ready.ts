import { fill, type Text } from '../common/text'
import type { TestPaper } from '../papers/bundle'

// What a teacher reads once a file is there. "isKnown" says whether this page has made the papers of this set before.

type Papers = readonly Pick<TestPaper, 'questions' | 'uniqueQuestions'>[]

export const papersReady = (
  { papers, printing }: { papers: Papers; printing: Text },
  students: number,
  isKnown: boolean,
): Text =>
  fill(
    [
      '{students} बच्चों के प्रश्नपत्र की PDF तैयार है।{printing}{repeats}{again}',
      'The PDF contains papers for {students} student(s).{printing}{repeats}{again}',
    ],
    { students, printing, repeats: repeats(papers), again: isKnown ? again : '' },
  )

const again: Text = [
  ' ये वही प्रश्नपत्र हैं, जो पिछली बार बने थे। नए प्रश्नपत्र चाहिए, तो पहले पेज दोबारा खोलें।',
  ' These are the same papers as last time. For new ones, reload this page first.',
]

export const keyReady = (set: number, isKnown: boolean): Text =>
  isKnown
    ? ['इन्हीं पेपरों की उत्तर-कुंजी PDF तैयार है।', 'The answer-key PDF for these same papers is ready.']
    : [
        `यह उत्तर-कुंजी सेट ${set} के नए प्रश्नपत्रों की है, पुराने प्रश्नपत्रों की नहीं। ऊपर कुछ बदले बिना अब वे प्रश्नपत्र भी डाउनलोड कर लें।`,
        `This answer key is for the new papers of set ${set}, not for older ones. Download those papers now too, with the same choices.`,
      ]

/** Small chapters have fewer different questions than a paper asks for; the teacher learns how many. */
export function repeats(papers: Papers): Text {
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
