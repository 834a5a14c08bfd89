/*
 * Asks about converses, counterexamples and proofs, in two ways. `converse` and `logic` turn a
 * false claim into a number question: one value from `fourNumbers` fills the text, and `nearby`
 * receives a number as the answer. `logicSteps` computes nothing and hands a fixed set of choices
 * and questions to `choosing`. The arithmetic in the first two has to keep the claim false for
 * every draw, since the explanation says so.
 */
import { choosing } from '../../kit/frames/choosing'
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import type { Topic } from '../../kit/topic'

export const converse: Topic = {
  id: 'n9-converse',
  name: ['विलोम और प्रतिउदाहरण', 'Converses and counterexamples'],
  rule: [
    '“यदि P, तो Q” का विलोम “यदि Q, तो P” है। “हर” या “सभी” वाला कथन एक ही प्रतिउदाहरण से गलत सिद्ध हो जाता है।',
    'The converse of “If P then Q” is “If Q then P”. A single counterexample disproves a universal statement.',
  ],
  tip: ['कथन और उसके विलोम की जाँच अलग-अलग करें।', 'Test the statement and its converse separately.'],
  make(r) {
    const { a } = fourNumbers(r)
    // The original statement is true, since a multiple of 2a is a multiple of a, while its
    // converse fails. The smallest positive multiple of a is a itself, and it is smaller than 2a,
    // so it cannot be divisible by 2a. For a = 6 the statement speaks of 12 and 6, and the answer
    // is 6: divisible by 6, but not by 12. This needs a positive a; with 0 the statement would
    // speak of division by 0.
    return nearby({
      q: [
        `कथन: “${2 * a} से विभाज्य हर संख्या ${a} से भी विभाज्य है।” इसके विलोम का सबसे छोटा धनात्मक प्रतिउदाहरण क्या है?`,
        `Take the statement “Every number divisible by ${2 * a} is divisible by ${a}.” What is the smallest positive counterexample to its converse?`,
      ],
      answer: a,
      why: [
        `विलोम: “${a} से विभाज्य हर संख्या ${2 * a} से विभाज्य है।” ${a} से विभाज्य सबसे छोटी धनात्मक संख्या ${a} है और वह ${2 * a} से विभाज्य नहीं है।`,
        `The converse says that every number divisible by ${a} is divisible by ${2 * a}. The smallest positive number divisible by ${a} is ${a} itself, and it is not divisible by ${2 * a}.`,
      ],
    })
  },
}

export const logic: Topic = {
  id: 'n9-logic',
  name: ['कथन की आवश्यक शर्त', 'necessary condition of statement'],
  rule: [
    'P⇒Q सही हो, तो P वाला हर उदाहरण Q को भी पूरा करता है। विलोम को अलग से सिद्ध करना होता है।',
    'If P⇒Q is true then every instance of P satisfies the condition Q. The converse requires separate proof.',
  ],
  tip: [
    'या तो सभी मामलों के लिए तर्क दें, या एक प्रतिउदाहरण ढूँढें।',
    'Give an argument for all cases, or find one that breaks the claim.',
  ],
  make(r) {
    const { a } = fourNumbers(r)
    // Adding 2 to a multiple of 4 gives a number that is even but leaves remainder 2, so each one
    // disproves the claim. For a = 5 it is 22 = 4 × 5 + 2. The answer is therefore 2 for every
    // draw, and only the number in the question changes. An offset of 1 or 3 would make the number
    // odd, and it would no longer say anything about even numbers.
    const number = 4 * a + 2
    return nearby({
      q: [
        `कथन “सभी सम संख्याएँ 4 से विभाज्य हैं।” की जाँच करें। ${number} को 4 से भाग देने पर शेष क्या बचता है?`,
        `Check the statement “All even numbers are divisible by 4.” What is the remainder when ${number} is divided by 4?`,
      ],
      answer: 2,
      why: [
        `${number} = 4 × ${a} + 2, इसलिए शेष 2 है। ${number} सम है, पर 4 से विभाज्य नहीं है। इसलिए कथन गलत है।`,
        `Here ${number} = 4 × ${a} + 2, so the remainder is 2. The number ${number} is even but not divisible by 4. So the statement is false.`,
      ],
    })
  },
}

export const logicSteps: Topic = {
  id: 'n9-logic-steps',
  name: ['कथन की जाँच का तरीका', 'Method of checking statement'],
  rule: [
    'प्रमाण सभी संभव मामलों के लिए होता है। “हर” या “सभी” वाला कथन एक ही प्रतिउदाहरण से गलत सिद्ध हो जाता है।',
    'A proof covers every allowed case. One counterexample disproves a statement about “every” or “all”.',
  ],
  tip: ['विलोम में शर्त और निष्कर्ष की जगह बदल जाती है।', 'The converse swaps the condition and the conclusion.'],
  // The first list holds the four shared choices, the second the questions. A question consists of
  // its text, the position of its right choice and the explanation, with the text in Hindi and
  // then English. Positions count from 0: the question about the prime 2 has 1, which is the
  // counterexample, and the one about 2n and 2m has 0, the general proof. Moving, adding or
  // removing a choice means checking these positions again, because nothing else here ties a
  // question to its choice. A choice may serve more than one question, as the counterexample does
  // for the prime 2 and for the 2 × 3 rectangle.
  make: r =>
    choosing(
      r,
      [
        ['सभी मामलों का सामान्य प्रमाण', 'general proof of all cases'],
        ['एक प्रतिउदाहरण', 'a counterexample'],
        ['शर्त और निष्कर्ष को बदलना', 'Swap the condition and the conclusion'],
        ['केवल कुछ उदाहरणों पर जाँच', 'Check only a few examples'],
      ],
      [
        [
          [
            'कथन है: “हर अभाज्य संख्या विषम है।” किसी ने जवाब में संख्या 2 दिखाई। यह किस तरह का तर्क है?',
            'Take the statement “Every prime number is odd.” Someone answers with the number 2. What kind of argument is this?',
          ],
          1,
          [
            '2 अभाज्य है और सम भी। यह एक उदाहरण पूरे कथन को गलत सिद्ध कर देता है।',
            'The number 2 is prime and even. This one example disproves the whole statement.',
          ],
        ],
        [
          [
            '“यदि P, तो Q” को बदलकर “यदि Q, तो P” लिखा गया। इसमें क्या किया गया?',
            'The statement “If P then Q” is changed into “If Q then P”. What was done?',
          ],
          2,
          [
            'Q शर्त बन गया और P निष्कर्ष। यह विलोम है।',
            'Q became the condition and P the conclusion. This is the converse.',
          ],
        ],
        [
          [
            'दो सम संख्याओं का योग सम होता है, यह सिद्ध करने के लिए 2n और 2m का योग 2(n + m) लिखा गया। यह क्या है?',
            'To prove that two even numbers always add up to an even number, the sum of 2n and 2m is written as 2(n + m). What is this?',
          ],
          0,
          [
            'n और m कोई भी पूर्णांक हो सकते हैं, इसलिए 2(n + m) में सभी मामले आ जाते हैं।',
            'As n and m can be any integers, 2(n + m) covers every case.',
          ],
        ],
        [
          [
            'एक कथन को अभी तक केवल 3, 5 और 7 पर जाँचा गया है। यह कैसी जाँच है?',
            'A statement has been tested only on 3, 5 and 7 so far. What kind of check is this?',
          ],
          3,
          [
            '3, 5 और 7 पर सही होने से कथन हर पूर्णांक के लिए सिद्ध नहीं होता।',
            'Being true for 3, 5 and 7 does not prove the statement for every integer.',
          ],
        ],
        [
          [
            'कथन है: “हर आयत वर्ग होता है।” किसी ने जवाब में 2 × 3 का आयत दिखाया। यह क्या है?',
            'Take the statement “Every rectangle is a square.” Someone answers with a 2 × 3 rectangle. What is this?',
          ],
          1,
          [
            'भुजाएँ 2 और 3 बराबर नहीं हैं। यह आयत पूरे कथन का प्रतिउदाहरण है।',
            'The sides 2 and 3 are unequal. This rectangle is a counterexample to the whole statement.',
          ],
        ],
      ],
    ),
}
