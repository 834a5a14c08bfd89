/*
 * Four topics on algorithms are defined here, each with a bilingual name, rule and tip and a make
 * function that produces one question from the random source r. Three of them draw numbers with
 * fourNumbers, compute the answer and hand it to nearby together with the question and its
 * explanation. The last asks for the right next step in words and uses choosing with a fixed set
 * of cases. Intermediate values are computed before the texts, so the explanation shows the same
 * arithmetic as the answer.
 */
import { choosing } from '../../kit/frames/choosing'
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import type { Topic } from '../../kit/topic'

/**
 * The question covers a single step of the method, from one pair to the next, and asks for the
 * remainder instead of the final GCD.
 */
export const gcdAlgo: Topic = {
  id: 'n9-gcd-algo',
  name: ['यूक्लिड की कलन विधि', "Euclid's algorithm"],
  rule: [
    'gcd(a,b)=gcd(b,a mod b)। शेष 0 हो जाए, तो आखिरी शून्येतर भाजक म.स.प. है।',
    'gcd(a,b)=gcd(b,a mod b). When the remainder is zero, the last nonzero divisor is the GCD.',
  ],
  tip: ['हर चरण में शेष छोटा होता है, इसलिए विधि रुकती है।', 'The remainder gets smaller at each step, so the method ends.'],
  make(r) {
    const { a, b, d } = fourNumbers(r)
    // The larger number is put together from a multiple of a plus d, so it exceeds a and the first
    // division does not merely swap the pair. With a = 5, b = 3 and d = 2 it is 5 × 4 + 2 = 22.
    const first = a * (b + 1) + d
    // The remainder is computed afresh instead of reusing d, because d may be as large as a or
    // larger. With a = 5, b = 3 and d = 7 the number is 27 and the remainder 2, not 7. This keeps
    // the answer below a, as the method requires; a must not be zero.
    const rest = first % a
    // Removing the remainder first makes this division exact, so the quotient in the explanation
    // is whole: (22 − 2) / 5 = 4.
    const times = (first - rest) / a
    return nearby({
      q: [
        `यूक्लिड की विधि में जोड़े (${first}, ${a}) के बाद जोड़ा (${a}, □) आता है, जहाँ □ शेष है। □ की जगह कौन-सी संख्या आएगी?`,
        `In Euclid’s method the pair (${first}, ${a}) is followed by the pair (${a}, □), where □ is the remainder. Which number is □?`,
      ],
      answer: rest,
      why: [
        `${first} को ${a} से भाग देने पर शेष ${first} − ${times} × ${a} = ${rest} बचता है।`,
        `Divide ${first} by ${a} and take the remainder: ${first} − ${times} × ${a} = ${rest}.`,
      ],
    })
  },
}

/**
 * The rule starts the sum at 0, while the question starts it at b, so the learner has to carry the
 * starting value along and cannot just quote the formula.
 */
export const loop: Topic = {
  id: 'n9-loop',
  name: ['दोहराव और संचयी योग', 'Repetition and Cumulative Addition'],
  rule: [
    'S=0 से शुरू करें। हर चरण में S←S+i करने पर अंत में S=1+…+n होता है।',
    'Start S=0. By doing S←S+i in each step, finally S=1+… +n.',
  ],
  tip: ['हर चरण के बाद S का मान लिखें।', 'Write down S after each step.'],
  make(r) {
    const { a, b } = fourNumbers(r)
    // One of two neighbouring whole numbers is even, so halving their product leaves a whole
    // number. For a = 4 the sum is 10, and a start of b = 3 gives the answer 13.
    const sum = (a * (a + 1)) / 2
    return nearby({
      q: [
        `S = ${b} से शुरू करें। फिर i = 1 से ${a} तक हर i को बारी-बारी से S में जोड़ें। अंत में S कितना है?`,
        `Start with S = ${b}. Then add i to S for each i from 1 to ${a}. What is S at the end?`,
      ],
      answer: b + sum,
      why: [
        `1 से ${a} तक का योग ${a} × ${a + 1} ÷ 2 = ${sum} है। ${b} + ${sum} = ${b + sum}।`,
        `The numbers from 1 to ${a} add up to ${a} × ${a + 1} ÷ 2 = ${sum}. So S is ${b} + ${sum} = ${b + sum}.`,
      ],
    })
  },
}

/**
 * Lists stand for the n items of the rule and entries for the m checks per visit.
 */
export const algorithmCost: Topic = {
  id: 'n9-algorithm-cost',
  name: ['कलन विधि की चालें', "Counting an algorithm's steps"],
  rule: [
    'n चीज़ों को एक-एक बार देखने वाला लूप n बार चलता है। हर बार m जाँचें हों, तो कुल nm जाँचें होती हैं।',
    'A loop that visits each of n items once runs n times. With m checks per visit, the total is nm checks.',
  ],
  tip: ['दो विधियों की तुलना उनके चरण गिनकर करें।', 'Compare two methods by counting their steps.'],
  make(r) {
    // The answer is the plain product, so the order of a and b matters only for the wording: 4
    // lists with 6 entries need 24 checks.
    const { a, b } = fourNumbers(r)
    return nearby({
      q: [
        `${a} सूचियों में से हर एक में ${b} प्रविष्टियाँ हैं। हर प्रविष्टि की एक बार जाँच होती है। कुल कितनी जाँचें होंगी?`,
        `There are ${a} lists with ${b} entries each. Every entry is checked once. How many checks are made in all?`,
      ],
      answer: a * b,
      why: [
        `हर सूची में ${b} जाँचें होती हैं। कुल ${a} × ${b} = ${a * b} जाँचें होंगी।`,
        `Each list needs ${b} checks. In all there are ${a} × ${b} = ${a * b} checks.`,
      ],
    })
  },
}

/**
 * The questions use letters such as n, j and S instead of numbers. The worked examples under the
 * same id in examples.ts supply the numbers.
 */
export const algorithmSteps: Topic = {
  id: 'n9-algorithm-steps',
  name: ['कलन विधि का सही चरण', 'correct step of the algorithm'],
  rule: [
    'कलन विधि साफ़ बताती है कि कहाँ से शुरू करें, क्या जाँचें, क्या दोहराएँ और कब रुकें।',
    'An algorithm says where to start, what to test, what to repeat and when to stop.',
  ],
  tip: [
    'देखें कि काम कहाँ तक पहुँचा है। फिर उसे सही दिशा में आगे बढ़ाने वाला चरण चुनें।',
    'See how far the work has come. Then choose the step that moves it the right way.',
  ],
  // The first list holds the four choices. Each case after it has a question, the index of its
  // right choice counted from 0, and a reason. Reordering the choices or inserting one shifts
  // these indices and would mark wrong steps as right. Index 2 is used twice, once for numbers in
  // a list and once for daily temperatures, so the running total appears in two settings. The
  // English wording of the choices also has to fit the keys of algorithms in examples.ts.
  make: r =>
    choosing(
      r,
      [
        ['मान को वर्तमान सूची के अंत में जोड़ो', 'Append value to end of current list'],
        ['अगले संभावित भाजक पर बढ़ो', 'move on to the next possible divisor'],
        ['चलते योग में नया मान जोड़ो', 'add new value to running total'],
        ['जब शेष शून्य हो तब अंतिम भाजक लौटाओ', 'Return the last divisor when the remainder is zero'],
      ],
      [
        [
          [
            'n के सभी भाजकों की सूची बन रही है। n को j से भाग देने पर शेष 0 आया। सूची में क्या करेंगे?',
            'You are listing all divisors of n. Dividing n by j leaves the remainder 0. What do you do with the list?',
          ],
          0,
          ['शेष 0 है, यानी j भाजक है। उसे सूची में लिखें।', 'The remainder is 0, so j is a divisor and goes into the list.'],
        ],
        [
          [
            'n का भाजक ढूँढना है। n को j से भाग देने पर शेष 1 आया। अब क्या करेंगे?',
            'You are looking for a divisor of n. Dividing n by j leaves the remainder 1. What do you do next?',
          ],
          1,
          [
            'शेष 1 है, इसलिए j भाजक नहीं है। अगली संख्या जाँचें।',
            'The remainder is 1, so j is not a divisor. Test the next number.',
          ],
        ],
        [
          [
            'सूची की संख्याओं का योग निकालना है। अभी तक का योग S है और अगली संख्या x है। क्या करेंगे?',
            'You are adding up the numbers of a list. The total so far is S and the next number is x. What do you do?',
          ],
          2,
          [
            'S की जगह S + x रखें। इस तरह अब तक पढ़ी हर संख्या योग में आ जाती है।',
            'Replace S by S + x. The total then counts every number read so far.',
          ],
        ],
        [
          [
            'यूक्लिड की विधि में पिछले भाग का शेष 0 आया। अब क्या करेंगे?',
            'In Euclid’s algorithm the latest division leaves the remainder 0. What do you do now?',
          ],
          3,
          [
            'शेष 0 हो, तो आखिरी भाजक ही दोनों संख्याओं का म.स.प. है।',
            'When the remainder is 0, the last divisor is the HCF of the two numbers.',
          ],
        ],
        [
          [
            'हर दिन के तापमान का योग निकाला जा रहा है। आज का तापमान अभी मिला है। अब क्या करेंगे?',
            'You are adding up the daily temperatures. Today’s reading has just come in. What do you do?',
          ],
          2,
          [
            'पुराने योग में आज का तापमान जोड़ें, ताकि योग पूरा रहे।',
            'Add today’s reading to the old total, so that it stays up to date.',
          ],
        ],
      ],
    ),
}
