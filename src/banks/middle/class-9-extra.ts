/*
 * Supplies class 9 maths topics as two read-only arrays, with each text given as a Hindi and
 * English pair in that order. A topic pairs fixed wording (name, rule, tip) with a `make` built by
 * handing `fromFour` a function of up to four numbers. That function works backwards: it picks the
 * clean result first and derives the question's figures from it, so roots and divisions come out
 * whole or as a simple fraction. Question, answer and explanation are filled from the same local
 * constants, so a changed factor has to be followed through all of them in both languages. The
 * functions share no state and depend on nothing but their arguments.
 */
import type { Topic } from '../../common/topic'
import { fraction, simplified } from '../numbers'
import { fromFour } from './four-numbers'

/** What the newer textbooks add to class 9. */
export const class9Extra: readonly Topic[] = [
  {
    id: 'n9-distance',
    name: ['दो बिंदुओं की दूरी', 'distance of two points'],
    rule: [
      'PQ = √[(x₂−x₁)²+(y₂−y₁)²]। क्षैतिज या ऊर्ध्वाधर रेखा पर केवल एक निर्देशांक बदलता है और दूरी उसी के अंतर का परिमाण है।',
      'PQ = √[(x₂−x₁)²+(y₂−y₁)²]. Horizontal or vertical distance is the magnitude of the difference between the coordinates that change.',
    ],
    tip: [
      'x और y के अंतर उस समकोण त्रिभुज की भुजाएँ हैं, जिसका कर्ण PQ है।',
      'The differences in x and y are the legs of a right triangle with hypotenuse PQ.',
    ],
    make: fromFour(({ a, b, c }) => {
      // The legs are 3 and 4 times the same factor, so the hypotenuse is exactly 5a and no root
      // has to be rounded. With a = 2, b = 1, c = 3 the points are P = (1,3) and Q = (7,11), the
      // differences are 6 and 8, and the distance is 10. The values b and c just shift the pair
      // across the plane and have no effect on the answer. a must not be 0, or P and Q would
      // coincide.
      const [across, up] = [3 * a, 4 * a]
      // Both explanations reuse this line of working, which holds no words and so needs no
      // translation. For a = 2 it reads 36 + 64 = 100. The right-hand side is not added up from
      // the two squares but written as 25a², which relies on the factors 3 and 4 above: 9 + 16 =
      // 25. Changing either factor means changing this 25, the 25 under the root and the 5 in the
      // answer as well.
      const squares = `${across * across} + ${up * up} = ${25 * a * a}`
      return {
        q: [
          `बिंदुओं P=(${b},${c}) और Q=(${b + across},${c + up}) के बीच की दूरी कितनी इकाई है?`,
          `How many units is the distance between P=(${b},${c}) and Q=(${b + across},${c + up})?`,
        ],
        answer: 5 * a,
        why: [
          `निर्देशांकों के अंतर ${across} और ${up} हैं। उनके वर्ग जोड़ें: ${squares}। PQ = √${25 * a * a} = ${5 * a}।`,
          `The coordinates differ by ${across} and ${up}. Add the squares: ${squares}. So PQ = √${25 * a * a} = ${5 * a}.`,
        ],
      }
    }),
  },
  {
    id: 'n9-axis',
    name: ['अक्ष से दूरी', 'distance from axis'],
    rule: [
      'बिंदु (x,y) की x-अक्ष से दूरी ∣y∣ और y-अक्ष से दूरी ∣x∣ होती है।',
      'The distance of point (x,y) from the x- axis is ∣y∣ and the distance from the y- axis is ∣x∣.',
    ],
    tip: ['दूरी कभी ऋणात्मक नहीं होती।', 'A distance is never negative.'],
    make: fromFour(({ a, b }) => ({
      q: [`बिंदु P = (−${a}, −${b}) x-अक्ष से कितनी दूर है?`, `What is the distance of P = (−${a}, −${b}) from x- axis?`],
      answer: b,
      why: [
        `x-अक्ष पर y = 0 होता है। P का y-निर्देशांक −${b} है, इसलिए दूरी ${b} है।`,
        `On the x-axis y = 0. The y-coordinate of P is −${b}, so the distance is ${b}.`,
      ],
    })),
  },
  {
    id: 'n9-linear-poly',
    name: ['रैखिक बहुपद और उसका शून्यक', 'Linear polynomial and its zeros'],
    rule: [
      'रैखिक बहुपद p(x)=ax+b होता है, जहाँ a≠0। उसका शून्यक x=−b/a है।',
      'A linear polynomial is p(x)=ax+b, with a≠0. Its zero is x=−b/a.',
    ],
    tip: ['निकाला हुआ शून्यक बहुपद में रखकर देखें कि मान 0 आता है।', 'Put the zero back in and check that the value is 0.'],
    make: fromFour(({ a, b }) => ({
      q: [`p(x) = ${a}x − ${a * b} का शून्यक क्या है?`, `What is the zero of p(x) = ${a}x − ${a * b}?`],
      answer: b,
      why: [
        `शून्यक पर p(x) = 0 होता है, यानी ${a}x = ${a * b}। इसलिए x = ${a * b} ÷ ${a} = ${b}।`,
        `At the zero p(x) = 0, which means ${a}x = ${a * b}. So x = ${a * b} ÷ ${a} = ${b}.`,
      ],
    })),
  },
  {
    id: 'n9-linear-model',
    name: ['रैखिक वृद्धि और घटाव', 'linear increase and decrease'],
    rule: ['दर m एक समान हो, तो y = y₀ + mt। दर = Δy/Δt।', 'y = y₀ + mt at fixed rate m. Rate = Δy/Δt.'],
    tip: ['मात्रा घट रही हो, तो दर ऋणात्मक लें।', 'Write the rate of a decreasing quantity as negative.'],
    make: fromFour(({ a, b, c }) => {
      // The amount left is chosen first and the starting amount is built as out + left, so the
      // tank cannot run dry before the time is up. With a = 3, b = 4, c = 2, 12 litres flow out,
      // 10 remain, and the question opens with 22. Because left depends on c alone, the answer
      // stays independent of the flow rate and the minutes.
      const [out, left] = [a * b, 5 * c]
      return {
        q: [
          `एक टंकी में ${out + left} लीटर पानी है। हर मिनट ${a} लीटर पानी निकलता है। ${b} मिनट बाद कितने लीटर पानी बचेगा?`,
          `A tank holds ${out + left} litres. Every minute ${a} litres flow out. How many litres are left after ${b} minutes?`,
        ],
        answer: left,
        why: [
          `${b} मिनट में ${a} × ${b} = ${out} लीटर पानी निकलता है। ${out + left} − ${out} = ${left} लीटर पानी बचेगा।`,
          `In ${b} minutes ${a} × ${b} = ${out} litres flow out. That leaves ${out + left} − ${out} = ${left} litres.`,
        ],
      }
    }),
  },
  {
    id: 'n9-decimal-form',
    name: ['परिमेय और दशमलव', 'Rational numbers and their decimals'],
    rule: [
      'सरलतम भिन्न का दशमलव ठीक तभी सांत होता है, जब हर में 2 और 5 के अलावा कोई अभाज्य गुणनखंड न हो। नहीं तो वह आवर्ती होता है।',
      'A fraction in lowest terms has a terminating decimal exactly when its denominator has no prime factor other than 2 and 5. Otherwise the decimal recurs.',
    ],
    tip: ['पहले भिन्न को सरलतम रूप में लिखें।', 'First write the fraction in lowest terms.'],
    make: fromFour(({ b, d }) => {
      // The denominator has to be padded to a power of 10, and the larger exponent decides how
      // far. With d = 3 and b = 1 the fraction is 1/40; multiplying top and bottom by 5² gives
      // 25/1000 = 0.025, so 3 places. No smaller number would do: the numerator after padding is a
      // pure power of 2 or of 5, which is not divisible by 10, so the decimal has no trailing zero
      // to drop.
      const places = Math.max(b, d)
      return {
        q: [
          `एक भिन्न का अंश 1 है और हर (2 की घात ${d}) × (5 की घात ${b}) है। उसे दशमलव में पूरा लिखने के लिए कम से कम कितने दशमलव स्थान चाहिए?`,
          `What is the least number of decimal places needed to write 1/(2^${d} × 5^${b}) exactly?`,
        ],
        answer: places,
        why: [
          `हर को 10 की घात बनाने के लिए 2 और 5 की घातें बराबर चाहिए। यहाँ वे ${d} और ${b} हैं, इसलिए हर को 10 की घात ${places} बनाएँ। इसमें ${places} दशमलव स्थान लगते हैं।`,
          `In a power of 10, the exponents of 2 and 5 are equal. Here they are ${d} and ${b}, so make the denominator 10^${places}. That takes ${places} decimal places.`,
        ],
      }
    }),
  },
  {
    id: 'n9-repeat',
    name: ['आवर्ती दशमलव से भिन्न', 'Converting a repeating decimal to a fraction'],
    rule: [
      'एक अंक a दोहराया जाए, तो 0.ā = a/9। दो अंकों की संख्या k दोहराई जाए, तो मान k/99 होता है।',
      '0. ā = a/9 for a recurring digit a. The value k/99 for the two recurring digit number k.',
    ],
    tip: ['10 या 100 से गुणा करें और वही संख्या घटाएँ।', 'Multiply by 10 or 100 and subtract the number itself.'],
    make: fromFour(({ a, b }) => {
      // Puts a in the tens place and b in the units place. The block must have exactly two digits,
      // so a has to be 1 to 9 and b 0 to 9; otherwise the step 100x − x = block and the divisor 99
      // no longer fit. With a = 2 and b = 7 the number is 0.2727…, and 27/99 reduces to 3/11.
      // Equal digits also work: 33/99 is 1/3. The unreduced pair goes to both `fraction` and
      // `simplified`, so answer and explanation start from the same value.
      const block = 10 * a + b
      return {
        q: [
          `0.${block}${block}… में ${block} बार-बार आता है। इसे सरलतम भिन्न में लिखें।`,
          `In 0.${block}${block}… the block ${block} repeats. Write the number as a fraction in lowest terms.`,
        ],
        answer: fraction(block, 99),
        why: [
          `x = 0.${block}${block}… हो, तो 100x = ${block}.${block}${block}… होगा। घटाने पर 99x = ${block}। इसलिए x = ${simplified(block, 99)}।`,
          `If x = 0.${block}${block}…, then 100x = ${block}.${block}${block}… and subtracting gives 99x = ${block}. So x = ${simplified(block, 99)}.`,
        ],
      }
    }),
  },
  {
    id: 'n9-irrational',
    name: ['अपरिमेय मूल की सीमा', 'limit of irrational roots'],
    rule: [
      'n² < m < (n+1)² हो, तो n < √m < n+1। जो धनात्मक पूर्णांक पूर्ण वर्ग नहीं है, उसका वर्गमूल अपरिमेय होता है।',
      'n < √m < n+1 when n² < m < (n+1)². The square root of a positive non-perfect-square integer is irrational.',
    ],
    tip: ['दोनों ओर के पूर्ण वर्ग ढूँढें।', 'Find the perfect squares on both sides.'],
    make: fromFour(({ a }) => {
      // One more than a square lies strictly between a² and (a+1)² = a² + 2a + 1 whenever a is at
      // least 1, so the root is irrational and the integer just below it is a. With a = 3 the
      // number is 10, between 9 and 16, and the answer is 3. At a = 0 the number would be 1,
      // itself a perfect square, and the reasoning in the explanation would not apply.
      const number = a * a + 1
      return {
        q: [`√${number} से ठीक छोटा पूर्णांक कौन-सा है?`, `Which integer is just below √${number}?`],
        answer: a,
        why: [
          `${a}² = ${a * a} और ${a + 1}² = ${(a + 1) ** 2} है, इसलिए √${number} का मान ${a} और ${a + 1} के बीच है। उससे ठीक छोटा पूर्णांक ${a} है।`,
          `Since ${a}² = ${a * a} and ${a + 1}² = ${(a + 1) ** 2}, √${number} lies between ${a} and ${a + 1}. The integer just below it is ${a}.`,
        ],
      }
    }),
  },
  {
    id: 'n9-sum2',
    name: ['दो पदों का वर्ग', 'square of two terms'],
    rule: ['(x+y)²=x²+2xy+y²। (x−y)²=x²−2xy+y²।', '(x+y)²=x²+2xy+y². (x−y)²=x²−2xy+y².'],
    tip: ['बीच का पद दोनों पदों के गुणनफल का दोगुना है।', 'The middle term is twice the product of the two terms.'],
    make: fromFour(({ a }) => ({
      q: [`(x − ${a})² के विस्तार में x का गुणांक क्या है?`, `What is the coefficient of x in the expansion of (x − ${a})²?`],
      answer: -2 * a,
      why: [
        `बीच का पद −2 × ${a} × x है। इसलिए गुणांक -${2 * a} है।`,
        `The middle term is −2 × ${a} × x. So the coefficient is -${2 * a}.`,
      ],
    })),
  },
  {
    id: 'n9-three-square',
    name: ['तीन पदों का वर्ग', 'square of three terms'],
    rule: ['(x+y+z)²=x²+y²+z²+2xy+2yz+2zx।', '(x+y+z)²=x²+y²+z²+2xy+2yz+2zx.'],
    tip: ['हर जोड़े का गुणनफल दो बार आता है।', 'The product of every pair occurs twice.'],
    make: fromFour(({ a, b }) => {
      // Squaring the bracket yields z in two cross terms, 2az and 2bz, while z² and the products
      // without z do not count towards this coefficient. With a = 3 and b = 4 the result is 2 × 7
      // = 14. The explanation reaches the same value by the other route, 6 + 8, so a change to the
      // doubling here must also reach the 2a and 2b written there.
      const coefficient = 2 * (a + b)
      return {
        q: [
          `(${a} + ${b} + z)² के विस्तार में z का गुणांक क्या है?`,
          `What is the coefficient of z in the expansion of (${a} + ${b} + z)²?`,
        ],
        answer: coefficient,
        why: [
          `z वाले पद 2 × ${a} × z और 2 × ${b} × z हैं। इसलिए गुणांक ${2 * a} + ${2 * b} = ${coefficient} है।`,
          `The terms with z are 2 × ${a} × z and 2 × ${b} × z. So the coefficient is ${2 * a} + ${2 * b} = ${coefficient}.`,
        ],
      }
    }),
  },
  {
    id: 'n9-two-binomial',
    name: ['दो भिन्न द्विपद', 'two different binomials'],
    rule: [
      '(x+a)(x+b)=x²+(a+b)x+ab। (ax+b)(cx+d)=acx²+(ad+bc)x+bd।',
      '(x+a)(x+b)=x²+(a+b)x+ab. (ax+b)(cx+d)=acx²+(ad+bc)x+bd.',
    ],
    tip: [
      'x का गुणांक चाहिए, तो वे दो गुणनफल जोड़ें, जिनमें x एक ही कोष्ठक से आता है।',
      'Add the two products that take x from only one bracket.',
    ],
    make: fromFour(({ a, b, c, d }) => {
      // The x terms come from the crossed pairs: the first coefficient with the second constant,
      // and the first constant with the second coefficient. The straight products give the other
      // terms, ac for x² and bd for the constant. For (2x + 3)(4x + 5) this is 2 × 5 + 3 × 4 = 22.
      // The explanation lists the two parts in this same order, 10 + 12.
      const coefficient = a * d + b * c
      return {
        q: [
          `(${a}x + ${b})(${c}x + ${d}) के विस्तार में x का गुणांक क्या है?`,
          `What is the coefficient of x in the expansion of (${a}x + ${b})(${c}x + ${d})?`,
        ],
        answer: coefficient,
        why: [
          `x वाले पद ${a}x × ${d} और ${b} × ${c}x से मिलते हैं। इसलिए गुणांक ${a * d} + ${b * c} = ${coefficient} है।`,
          `The terms with x come from ${a}x × ${d} and ${b} × ${c}x. So the coefficient is ${a * d} + ${b * c} = ${coefficient}.`,
        ],
      }
    }),
  },
  {
    id: 'n9-cube-sum',
    name: ['दो घनों का योग या अंतर', 'sum or difference of two cubes'],
    rule: ['x³+y³=(x+y)(x²−xy+y²)। x³−y³=(x−y)(x²+xy+y²)।', 'x³+y³=(x+y)(x²−xy+y²). x³−y³=(x−y)(x²+xy+y²).'],
    tip: [
      'पहले कोष्ठक में वही चिह्न रहता है, दूसरे कोष्ठक के बीच के पद में उलटा चिह्न आता है।',
      'The first bracket keeps the sign. The middle term of the second takes the opposite one.',
    ],
    make: fromFour(({ a, b }) => {
      // Adding b to a makes the divisor x − b equal to a, so the division is defined as long as a
      // is not 0, and the first cube is the larger one for positive a. With a = 2 and b = 3, x is
      // 5 and the question becomes (5³ − 3³) ÷ (5 − 3).
      const x = a + b
      // Uses the remaining factor x² + xb + b² instead of computing the cubes and dividing them.
      // For x = 5 and b = 3 it is 25 + 15 + 9 = 49, which agrees with (125 − 27) ÷ 2. The middle
      // term is added because this is a difference of cubes; for a sum of cubes it would be
      // subtracted. The explanation prints these three products in the same order.
      const value = x * x + x * b + b * b
      return {
        q: [`(${x}³ − ${b}³) ÷ (${x} − ${b}) का मान क्या है?`, `What is the value of (${x}³ − ${b}³) ÷ (${x} − ${b})?`],
        answer: value,
        why: [
          `${x}³ − ${b}³ का एक गुणनखंड ${x} − ${b} है। उसे काटने पर ${x}² + ${x} × ${b} + ${b}² बचता है: ${x * x} + ${x * b} + ${b * b} = ${value}।`,
          `One factor of ${x}³ − ${b}³ is ${x} − ${b}. It cancels and leaves ${x}² + ${x} × ${b} + ${b}². That is ${x * x} + ${x * b} + ${b * b} = ${value}.`,
        ],
      }
    }),
  },
  {
    id: 'n9-binomial-cube',
    name: ['द्विपद का घन', 'cube of binomial'],
    rule: ['(x±y)³=x³±3x²y+3xy²±y³।', '(x±y)³=x³±3x²y+3xy²±y³.'],
    tip: ['बीच के दोनों पदों में 3 का गुणांक आता है।', 'The two middle terms have the coefficient 3.'],
    make: fromFour(({ a, b }) => {
      // Holds the magnitude of the x² coefficient; the sign is applied separately. The term comes
      // from 3(ax)² × (−b), so a is squared and b is not: for (2x − 5)³ it is 3 × 4 × 5 = 60 and
      // the answer is −60. The value must stay positive because the explanations print a minus
      // sign in front of it, and a negative value would show two signs.
      const size = 3 * a * a * b
      return {
        q: [
          `(${a}x − ${b})³ के विस्तार में x² का गुणांक क्या है?`,
          `What is the coefficient of x² in the expansion of (${a}x − ${b})³?`,
        ],
        answer: -size,
        why: [
          `x² वाला पद −3 × ${a}² × ${b} × x² है। इसलिए गुणांक -${size} है।`,
          `The term with x² is −3 × ${a}² × ${b} × x². So the coefficient is -${size}.`,
        ],
      }
    }),
  },
  {
    id: 'n9-three-cube',
    name: ['तीन घनों की सर्वसमिका', 'identity of three cubes'],
    rule: ['x³+y³+z³−3xyz=(x+y+z)(x²+y²+z²−xy−yz−zx)।', 'x³+y³+z³−3xyz=(x+y+z)(x²+y²+z²−xy−yz−zx).'],
    tip: ['x+y+z=0 हो, तो तीनों घनों का योग 3xyz होता है।', 'When x+y+z=0, the sum of the cubes is 3xyz.'],
    make: fromFour(({ a, b }) => {
      // Choosing z = −(a + b) makes the three numbers add up to 0, which is the condition under
      // which the sum of cubes collapses to 3xyz. With a = 2 and b = 3, z is −5 and 8 + 27 − 125 =
      // −90, matching 3 × 2 × 3 × 5 = 90 with the sign turned. The constant keeps the positive
      // size; the answer negates it and the text writes its own minus.
      const size = 3 * a * b * (a + b)
      return {
        q: [
          `x = ${a}, y = ${b} और z = −${a + b} हो, तो x³ + y³ + z³ का मान क्या है?`,
          `If x = ${a}, y = ${b} and z = −${a + b}, what is x³ + y³ + z³?`,
        ],
        answer: -size,
        why: [
          `x, y और z का योग 0 है, इसलिए घनों का योग 3xyz है। 3 × ${a} × ${b} × (−${a + b}) का मान -${size} है।`,
          `The numbers x, y and z add up to 0, so the sum of the cubes is 3xyz. The value of 3 × ${a} × ${b} × (−${a + b}) is -${size}.`,
        ],
      }
    }),
  },
  {
    id: 'n9-cancel',
    name: ['परिमेय व्यंजक को सरल करना', 'simplifying rational expressions'],
    rule: ['x≠a हो, तो (x²−a²)/(x−a)=x+a।', '(x²−a²)/(x−a)=x+a, when x≠a.'],
    tip: ['केवल पूरा गुणनखंड काटें, और वह भी तभी, जब वह 0 न हो।', 'Cancel only a whole factor that is not zero.'],
    make: fromFour(({ a, b }) => {
      // Since x is a + b, the cancelled factor x − a equals b. A non-zero b therefore keeps the
      // denominator away from 0, which the explanation states outright. With a = 3 and b = 4, x is
      // 7 and (49 − 9) ÷ 4 = 10, the same as 7 + 3.
      const x = a + b
      return {
        q: [
          `x = ${x} हो, तो (x² − ${a * a})/(x − ${a}) का मान क्या है?`,
          `What is the value of (x² − ${a * a})/(x − ${a}) when x = ${x}?`,
        ],
        answer: x + a,
        why: [
          `अंश (x − ${a})(x + ${a}) है और x − ${a} शून्य नहीं है। काटने पर x + ${a} बचता है: ${x} + ${a} = ${x + a}।`,
          `The numerator is (x − ${a})(x + ${a}), and x − ${a} is not zero. It cancels and leaves x + ${a}: ${x} + ${a} = ${x + a}.`,
        ],
      }
    }),
  },
  {
    id: 'n9-chord',
    name: ['केंद्र से जीवा पर लम्ब', 'perpendicular to the chord from the center'],
    rule: [
      'केंद्र से जीवा पर डाला गया लंब जीवा को समद्विभाजित करता है। त्रिज्या r और केंद्र से दूरी d हो, तो जीवा = 2√(r²−d²)।',
      'A perpendicular from the centre bisects the chord. With radius r and centre-to-chord distance d, chord length = 2√(r²−d²).',
    ],
    tip: [
      'त्रिज्या, आधी जीवा और लंब मिलकर समकोण त्रिभुज बनाते हैं।',
      'Radius, half the chord and the perpendicular form a right triangle.',
    ],
    make: fromFour(({ a }) => {
      // The three lengths are multiples 5, 3 and 4 of one factor, so radius² − distance² is a
      // perfect square and half the chord is whole. With a = 2 they are 10, 6 and 8: 100 − 36 =
      // 64, half the chord is 8 and the chord is 16. None of the multiples can change alone,
      // because `half` is stated here and not computed from the other two. The answer has to
      // double it.
      const [radius, distance, half] = [5 * a, 3 * a, 4 * a]
      return {
        q: [
          `एक वृत्त की त्रिज्या ${radius} सेमी है। एक जीवा केंद्र से ${distance} सेमी दूर है। जीवा कितने सेमी लंबी है?`,
          `A circle has a radius of ${radius} cm. A chord lies ${distance} cm from the centre. How many cm long is the chord?`,
        ],
        answer: 2 * half,
        why: [
          `समकोण त्रिभुज में आधी जीवा का वर्ग ${radius * radius} − ${distance * distance} = ${half * half} है। आधी जीवा ${half} सेमी और पूरी जीवा 2 × ${half} = ${2 * half} सेमी है।`,
          `In the right triangle, the square of half the chord is ${radius * radius} − ${distance * distance} = ${half * half}. Half the chord is ${half} cm, so the chord is 2 × ${half} = ${2 * half} cm.`,
        ],
      }
    }),
  },
  {
    id: 'n9-equal-chords',
    name: ['बराबर जीवाओं की पहचान', 'identification of equal chords'],
    rule: [
      'एक वृत्त की बराबर जीवाएँ केंद्र से बराबर दूरी पर होती हैं और केंद्र पर बराबर कोण बनाती हैं। तीन असंरेख बिंदुओं से एक ही वृत्त गुज़रता है।',
      'Equal chords of a circle are equally far from its centre and subtend equal central angles. Exactly one circle passes through three non-collinear points.',
    ],
    tip: ['जीवाओं के लंब समद्विभाजक वृत्त के केंद्र पर मिलते हैं।', 'The perpendicular bisectors of the chords meet at the centre.'],
    make: fromFour(({ a, b }) => ({
      q: [
        `एक वृत्त की जीवाएँ AB और CD बराबर हैं। AB केंद्र से ${a + b} सेमी दूर है। CD केंद्र से कितने सेमी दूर है?`,
        `AB and CD are equal chords of one circle. AB is ${a + b} cm from the centre. How many cm from the centre is CD?`,
      ],
      answer: a + b,
      why: [
        `एक वृत्त की बराबर जीवाएँ केंद्र से बराबर दूरी पर होती हैं। इसलिए CD भी ${a + b} सेमी दूर है।`,
        `Equal chords of one circle are equally far from the centre. So CD is also ${a + b} cm away.`,
      ],
    })),
  },
  {
    id: 'n9-cyclic',
    name: ['चक्रीय चतुर्भुज और अर्धवृत्त', 'Cyclic quadrilateral and semicircle'],
    rule: [
      'चक्रीय चतुर्भुज के सम्मुख कोणों का योग 180° होता है। अर्धवृत्त का कोण 90° होता है। एक ही वृत्तखंड के कोण बराबर होते हैं।',
      'Opposite angles of a cyclic quadrilateral add up to 180°. An angle in a semicircle is 90°. Angles in the same segment are equal.',
    ],
    tip: [
      'चारों बिंदु वृत्त पर हों, तो सम्मुख कोणों का जोड़ा देखें।',
      'With four points on a circle, take the pair of opposite angles.',
    ],
    make: fromFour(({ a }) => {
      // The trailing 5 keeps the angle off 90° for a whole a, so the given angle and its opposite
      // never have the same measure. With a = 7, ∠A is 75° and ∠C is 105°. A and C are opposite
      // because the vertices are named in order round the figure. The angle has to stay between 0°
      // and 180°, which holds for whole a from 0 to 17.
      const angle = 10 * a + 5
      return {
        q: [
          `चक्रीय चतुर्भुज ABCD में ∠A = ${angle}° है। ∠C कितने डिग्री का है?`,
          `In the cyclic quadrilateral ABCD, ∠A = ${angle}°. How many degrees is ∠C?`,
        ],
        answer: 180 - angle,
        why: [
          `A और C के कोण सम्मुख हैं, इसलिए उनका योग 180° है। ∠C = 180° − ${angle}° = ${180 - angle}°।`,
          `The angles at A and C are opposite, so they add up to 180°. This gives ∠C = 180° − ${angle}° = ${180 - angle}°.`,
        ],
      }
    }),
  },
  {
    id: 'n9-planar',
    name: ['परिमाप और समतल क्षेत्रफल', 'perimeter and plane area'],
    rule: [
      'आयत P=2(l+b), A=lb। समांतर चतुर्भुज A=bh। त्रिभुज A=bh/2।',
      'Rectangle P=2(l+b), A=lb. Parallelogram A=bh. Triangle A=bh/2.',
    ],
    tip: ['ऊँचाई आधार पर लंबवत होनी चाहिए।', 'The height must be perpendicular to the base.'],
    make: fromFour(({ a, b }) => {
      // The even base 2a makes the triangle's half-product a whole number, even when a and b are
      // both odd. With a = 3 and b = 5 the base is 6, the parallelogram covers 30, the triangle
      // 15, and the total is 45. That is why the answer can be written as 3ab: 2ab for the
      // parallelogram plus ab for the triangle.
      const [base, whole] = [2 * a, 2 * a * b]
      return {
        q: [
          `एक समांतर चतुर्भुज और एक त्रिभुज दोनों का आधार ${base} सेमी और ऊँचाई ${b} सेमी है। दोनों का कुल क्षेत्रफल कितने वर्ग सेमी है?`,
          `A parallelogram and a triangle both have a base of ${base} cm and a height of ${b} cm. What is their total area in square cm?`,
        ],
        answer: 3 * a * b,
        why: [
          `समांतर चतुर्भुज का क्षेत्रफल ${base} × ${b} = ${whole} वर्ग सेमी है। त्रिभुज का क्षेत्रफल इसका आधा है: ${whole} ÷ 2 = ${a * b} वर्ग सेमी। कुल क्षेत्रफल ${whole} + ${a * b} = ${3 * a * b} वर्ग सेमी है।`,
          `The area of the parallelogram is ${base} × ${b} = ${whole} square cm. The triangle has half that area: ${whole} ÷ 2 = ${a * b} square cm. The total is ${whole} + ${a * b} = ${3 * a * b} square cm.`,
        ],
      }
    }),
  },
  {
    id: 'n9-circle-measure',
    name: ['परिधि और वृत्त का क्षेत्रफल', 'circumference and area of circle'],
    rule: ['C=πd=2πr और A=πr²। π=C/d अपरिमेय है।', 'C=πd=2πr and A=πr². π=C/d is irrational.'],
    tip: [
      'उत्तर π के पदों में दें, या π का वही सन्निकटन लें, जो सवाल में दिया है।',
      'Answer in terms of π, or with the approximation that the question gives.',
    ],
    make: fromFour(({ a }) => ({
      q: [
        `${a} सेमी त्रिज्या वाले वृत्त का क्षेत्रफल kπ वर्ग सेमी है। k का मान क्या है?`,
        `A circle with a radius of ${a} cm has an area of kπ square cm. What is k?`,
      ],
      answer: a * a,
      why: [
        `वृत्त का क्षेत्रफल πr² होता है। इसलिए k = ${a} × ${a} = ${a * a}।`,
        `The area of a circle is πr². So k = ${a} × ${a} = ${a * a}.`,
      ],
    })),
  },
  {
    id: 'n9-arc',
    name: ['चाप की लंबाई', 'arc length'],
    rule: ['l=(θ/360°)×2πr।', 'l=(θ/360°)×2πr.'],
    tip: ['देखें कि कोण पूरे चक्कर का कौन-सा भाग है।', 'See what part of a full turn the angle is.'],
    make: fromFour(({ a }) => {
      // An arc of 60° takes a sixth of the circumference, so a radius that is a multiple of 6
      // divides evenly. With a = 4 the radius is 24, and k = 2 × 24 ÷ 6 = 8, which is 2a. π is
      // left in the question's wording, so the answer needs no rounding. A different angle would
      // need a different multiple here.
      const radius = 6 * a
      return {
        q: [
          `एक वृत्त की त्रिज्या ${radius} सेमी है। 60° के केंद्रीय कोण वाला चाप kπ सेमी लंबा है। k का मान क्या है?`,
          `A circle has a radius of ${radius} cm. An arc with a central angle of 60° is kπ cm long. What is k?`,
        ],
        answer: 2 * a,
        why: [
          `60° पूरे चक्कर का छठा भाग है। परिधि 2π × ${radius} सेमी है। इसलिए k = 2 × ${radius} ÷ 6 = ${2 * a}।`,
          `An angle of 60° is a sixth of a full turn. The circumference is 2π × ${radius} cm. So k = 2 × ${radius} ÷ 6 = ${2 * a}.`,
        ],
      }
    }),
  },
  {
    id: 'n9-sector',
    name: ['त्रिज्यखंड का क्षेत्रफल', 'area of sector'],
    rule: ['A=(θ/360°)πr²।', 'A=(θ/360°)πr².'],
    tip: [
      'कोण पूरे चक्कर का जितना भाग है, वृत्त के क्षेत्रफल का उतना ही भाग लें।',
      'See what part of a full turn the angle is, and take that part of the circle’s area.',
    ],
    make: fromFour(({ a }) => {
      // A quarter of r² is whole when the radius is even, hence the factor 2: (2a)² ÷ 4 = a². With
      // a = 3 the radius is 6 and k = 36 ÷ 4 = 9. An odd radius such as 5 would give 25 ÷ 4, which
      // is not whole. As k is the coefficient of π, the answer is exact.
      const radius = 2 * a
      return {
        q: [
          `एक वृत्त की त्रिज्या ${radius} सेमी है। उसके 90° वाले त्रिज्यखंड का क्षेत्रफल kπ वर्ग सेमी है। k का मान क्या है?`,
          `A circle has a radius of ${radius} cm. Its 90° sector has an area of kπ square cm. What is k?`,
        ],
        answer: a * a,
        why: [
          `90° पूरे चक्कर का चौथाई है, इसलिए πr² का चौथाई लें। k = ${radius} × ${radius} ÷ 4 = ${a * a}।`,
          `An angle of 90° is a quarter of a full turn, so take a quarter of πr². This gives k = ${radius} × ${radius} ÷ 4 = ${a * a}.`,
        ],
      }
    }),
  },
  {
    id: 'n9-cyclic-area',
    name: ['ब्रह्मगुप्त का सूत्र', "Brahmagupta's formula"],
    rule: [
      'चक्रीय चतुर्भुज के लिए s=(a+b+c+d)/2 और A=√[(s−a)(s−b)(s−c)(s−d)]।',
      's=(a+b+c+d)/2 and A=√[(s−a)(s−b)(s−c)(s−d)] for cyclic quadrilaterals.',
    ],
    tip: ['चारों शीर्ष एक ही वृत्त पर होने चाहिए।', 'All four vertices must lie on a circle.'],
    make: fromFour(({ a, b }) => {
      // Sides a, b, a, b give s = a + b, so subtracting a side from s leaves the other length. The
      // four factors are thus b, a, b, a, in the order of the sides, and their product is the
      // perfect square a²b². For a = 3 and b = 4 this prints √(4 × 3 × 4 × 3) = √144 = 12. A
      // cyclic quadrilateral with these sides is a rectangle, which confirms ab as its area. The
      // string is free of words, so both languages use it.
      const root = `√(${b} × ${a} × ${b} × ${a}) = √${a * a * b * b} = ${a * b}`
      return {
        q: [
          `एक चक्रीय चतुर्भुज की भुजाएँ क्रम से ${a}, ${b}, ${a} और ${b} सेमी हैं। ब्रह्मगुप्त के सूत्र से उसका क्षेत्रफल कितने वर्ग सेमी है?`,
          `A cyclic quadrilateral has sides of ${a}, ${b}, ${a} and ${b} cm, in this order. By Brahmagupta’s formula, what is its area in square cm?`,
        ],
        answer: a * b,
        why: [
          `आधा परिमाप s = ${a} + ${b} = ${a + b} है। s में से हर भुजा घटाने पर ${b}, ${a}, ${b} और ${a} मिलते हैं। क्षेत्रफल ${root} वर्ग सेमी है।`,
          `Half the perimeter is s = ${a} + ${b} = ${a + b}. Subtracting each side from s leaves ${b}, ${a}, ${b} and ${a}. So the area is ${root} square cm.`,
        ],
      }
    }),
  },
  {
    id: 'n9-prob',
    name: ['सैद्धांतिक और प्रायोगिक प्रायिकता', 'Theoretical and experimental probability'],
    rule: [
      'समसंभावित परिणामों के लिए P(E) = अनुकूल परिणाम/कुल परिणाम। प्रायोगिक प्रायिकता = जितनी बार घटना हुई/कुल अभिप्रयोग। हमेशा 0≤P≤1।',
      'For equally likely outcomes P(E) = favourable outcomes/total outcomes. Experimental probability = successes/trials. Always 0≤P≤1.',
    ],
    tip: [
      'प्रयोग से मिली प्रायिकता सैद्धांतिक प्रायिकता से अलग हो सकती है।',
      'An experimental probability may differ from the theoretical one.',
    ],
    make: fromFour(({ a, b }) => {
      // Both counts carry the factor b, so the ratio is a/10 whatever b is, though it can reduce
      // further. With a = 4 and b = 3 the coin shows 12 heads in 30 tosses, and the fraction is
      // 2/5. Heads cannot exceed tosses as long as a is at most 10. b must not be 0, since the
      // number of tosses is the denominator.
      const [heads, tosses] = [a * b, 10 * b]
      return {
        q: [
          `एक सिक्का ${tosses} बार उछाला गया। ${heads} बार चित आया। चित आने की प्रायोगिक प्रायिकता सरलतम भिन्न में क्या है?`,
          `A coin is tossed ${tosses} times and shows heads ${heads} times. What is the experimental probability of heads as a fraction in lowest terms?`,
        ],
        answer: fraction(heads, tosses),
        why: [
          `चित की संख्या को कुल उछालों से भाग दें: ${simplified(heads, tosses)}।`,
          `Divide the number of heads by the number of tosses: ${simplified(heads, tosses)}.`,
        ],
      }
    }),
  },
  {
    id: 'n9-tree',
    name: ['वृक्ष आरेख और पूरक घटना', 'Tree diagrams and complementary events'],
    rule: [
      'पहले चरण के m विकल्पों में से हर एक के बाद n विकल्प हों, तो कुल mn परिणाम होते हैं। स्वतंत्र चरणों की प्रायिकताओं का गुणा होता है। P(E नहीं)=1−P(E)।',
      'When each of m first options is followed by n options, there are mn outcomes. The probabilities of independent stages are multiplied. P(not E)=1−P(E).',
    ],
    tip: ['पहले चरण के हर विकल्प से निकली शाखाएँ गिनें।', 'Count the branches from each first option.'],
    make: fromFour(({ a, b }) => {
      // Counts the combined outcomes, as each sector of one spinner can meet each sector of the
      // other. Exactly one pair is "first and first", so the numerator is 1 and the fraction is
      // already in lowest terms; the explanation can print 1/pairs without calling `simplified`.
      // With a = 4 and b = 5 there are 20 pairs and the chance is 1/20, the same as 1/4 × 1/5.
      const pairs = a * b
      return {
        q: [
          `एक चकरी में ${a} और दूसरी में ${b} बराबर भाग हैं। दोनों को घुमाया जाता है। दोनों के अपने-अपने पहले भाग पर रुकने की प्रायिकता क्या है?`,
          `One spinner has ${a} equal sectors and another has ${b}. Both are spun. What is the chance that each stops on its first sector?`,
        ],
        answer: fraction(1, pairs),
        why: [
          `${a} × ${b} = ${pairs} समसंभावित जोड़े हैं। उनमें से 1 अनुकूल है, इसलिए प्रायिकता 1/${pairs} है।`,
          `There are ${a} × ${b} = ${pairs} equally likely pairs. One of them is favourable, so the chance is 1/${pairs}.`,
        ],
      }
    }),
  },
  {
    id: 'n9-ap',
    name: ['समांतर श्रेणी', 'Arithmetic progression'],
    rule: ['d=aₙ₊₁−aₙ, aₙ=a₁+(n−1)d। अगला पद: aₙ₊₁=aₙ+d।', 'd=aₙ₊₁−aₙ, aₙ=a₁+(n−1)d. iteration aₙ₊₁=aₙ+d.'],
    tip: ['n-वें पद तक सार्व अंतर n − 1 बार जुड़ता है।', 'Up to the nth term, the common difference is added n − 1 times.'],
    make: fromFour(({ a, b, c }) => {
      // The question asks for position c + 2, and the nth term contains the difference n − 1
      // times, hence c + 1. The offset also keeps the question from asking for the first term when
      // c is 0 or more. With a = 3, b = 4, c = 2 the terms run 3, 7, 11, 15, and position 4 is 3 +
      // 3 × 4 = 15. The texts spell out c + 2 and c + 1 themselves, so the offsets have to move
      // together.
      const term = a + (c + 1) * b
      return {
        q: [
          `एक समांतर श्रेणी का पहला पद ${a} और सार्व अंतर ${b} है। n = ${c + 2} हो, तो उसका n-वाँ पद क्या है?`,
          `The first term of an arithmetic progression is ${a} and the common difference is ${b}. What is the term at position ${c + 2}?`,
        ],
        answer: term,
        why: [
          `सार्व अंतर ${c + 2} − 1 = ${c + 1} बार जुड़ता है। इसलिए पद ${a} + ${c + 1} × ${b} = ${term} है।`,
          `The common difference is added ${c + 2} − 1 = ${c + 1} times. So the term is ${a} + ${c + 1} × ${b} = ${term}.`,
        ],
      }
    }),
  },
  {
    id: 'n9-gp',
    name: ['गुणोत्तर श्रेणी', 'Geometric progression'],
    rule: [
      'aₙ = a₁rⁿ⁻¹ और aₙ₊₁ = raₙ। aₙ ≠ 0 हो, तो r = aₙ₊₁/aₙ।',
      'aₙ = a₁rⁿ⁻¹ and aₙ₊₁ = raₙ. If aₙ ≠ 0, then r = aₙ₊₁/aₙ.',
    ],
    tip: ['हर अगले पद के लिए उसी संख्या से गुणा करें।', 'Multiply by the same number for each next term.'],
    make: fromFour(({ a, b, d }) => {
      // The term asked for is at position d + 1, so the ratio has been applied d times. The power
      // binds more tightly than the product, which means b alone is raised and a is multiplied in
      // once. With a = 3, b = 2, d = 4 the terms are 3, 6, 12, 24, 48, and position 5 is 3 × 2⁴ =
      // 48.
      const term = a * b ** d
      // Writes the power out as a chain of factors for the explanation: the first term followed by
      // d copies of the ratio. With a = 3, b = 2, d = 4 it reads 3 × 2 × 2 × 2 × 2. The `fill` is
      // needed because `Array(d)` has just empty slots, which would join as blanks. d has to be a
      // whole number of 0 or more, or `Array` throws a RangeError or makes a one-element list; at
      // 0 the chain is just a.
      const product = [a, ...Array(d).fill(b)].join(' × ')
      return {
        q: [
          `एक गुणोत्तर श्रेणी का पहला पद ${a} और सार्व अनुपात ${b} है। n = ${d + 1} हो, तो उसका n-वाँ पद क्या है?`,
          `The first term of a geometric progression is ${a} and the common ratio is ${b}. What is the term at position ${d + 1}?`,
        ],
        answer: term,
        why: [
          `पहले पद में सार्व अनुपात का गुणा ${d + 1} − 1 = ${d} बार होता है। इसलिए पद ${product} = ${term} है।`,
          `The number of multiplications by the common ratio is ${d + 1} − 1 = ${d}. So the term is ${product} = ${term}.`,
        ],
      }
    }),
  },
  {
    id: 'n9-sum-n',
    name: ['त्रिकोण संख्या और योग', 'Triangular numbers and their sum formula'],
    rule: ['1+2+…+n=n(n+1)/2।', '1+2+…+n=n(n+1)/2.'],
    tip: [
      'पहला और आखिरी पद, दूसरा और आखिरी से दूसरा पद: हर जोड़े का योग बराबर है।',
      'First and last, second and second last: every pair has the same sum.',
    ],
    make: fromFour(({ a, b }) => {
      // Multiplying two inputs gives a wider spread of end points than a single one would, and the
      // sum depends on the product alone. With a = 3 and b = 4 the series runs from 1 to 12;
      // swapping the two values gives the same question. The product has to be a whole number of
      // at least 1 for the series in the question to make sense.
      const last = a * b
      // Of two neighbouring whole numbers one is even, so halving their product leaves no
      // remainder. For last = 12 it is 12 × 13 ÷ 2 = 78, which is also six pairs of 13: 1 + 12, 2
      // + 11 and so on. The formula holds for an odd end point too, where the middle number has no
      // partner: 5 × 6 ÷ 2 = 15.
      const sum = (last * (last + 1)) / 2
      return {
        q: [
          `1 से ${last} तक की सभी प्राकृत संख्याओं का योग कितना है?`,
          `What is the sum of the natural numbers from 1 to ${last}?`,
        ],
        answer: sum,
        why: [
          `n(n+1)/2 में n = ${last} रखें: ${last} × ${last + 1} ÷ 2 = ${sum}।`,
          `Put n = ${last} in n(n+1)/2: ${last} × ${last + 1} ÷ 2 = ${sum}.`,
        ],
      }
    }),
  },
  {
    id: 'n9-converse',
    name: ['विलोम और प्रतिउदाहरण', 'Converses and counterexamples'],
    rule: [
      '“यदि P, तो Q” का विलोम “यदि Q, तो P” है। “हर” या “सभी” वाला कथन एक ही प्रतिउदाहरण से गलत सिद्ध हो जाता है।',
      'The converse of “If P then Q” is “If Q then P”. A single counterexample disproves a universal statement.',
    ],
    tip: ['कथन और उसके विलोम की जाँच अलग-अलग करें।', 'Test the statement and its converse separately.'],
    make: fromFour(({ a }) => ({
      q: [
        `कथन: “${2 * a} से विभाज्य हर संख्या ${a} से भी विभाज्य है।” इसके विलोम का सबसे छोटा धनात्मक प्रतिउदाहरण क्या है?`,
        `Take the statement “Every number divisible by ${2 * a} is divisible by ${a}.” What is the smallest positive counterexample to its converse?`,
      ],
      answer: a,
      why: [
        `विलोम: “${a} से विभाज्य हर संख्या ${2 * a} से विभाज्य है।” ${a} से विभाज्य सबसे छोटी धनात्मक संख्या ${a} है और वह ${2 * a} से विभाज्य नहीं है।`,
        `The converse says that every number divisible by ${a} is divisible by ${2 * a}. The smallest positive number divisible by ${a} is ${a} itself, and it is not divisible by ${2 * a}.`,
      ],
    })),
  },
  {
    id: 'n9-weighted',
    name: ['भारित औसत', 'weighted average'],
    rule: [
      'भारित माध्य = Σ(wᵢxᵢ)/Σwᵢ। समूहों के माध्य मिलाते समय हर माध्य को उसके समूह की सदस्य-संख्या से गुणा करें।',
      'Weighted mean = Σ(wᵢxᵢ)/Σwᵢ. When combining group means, weight each mean by its group size.',
    ],
    tip: [
      'पहले दोनों समूहों के कुल अंक जोड़ें, फिर बच्चों की कुल संख्या से भाग दें।',
      'Add the totals of both groups first, then divide by the number of all children.',
    ],
    make: fromFour(({ a, b, c }) => {
      // The second group is twice as large and its mean is higher by 3c, so it pulls the joint
      // mean up by two thirds of that gap, exactly 2c. This is what lets the answer be written as
      // a + 2c without a division. With a = 5, b = 4, c = 2 there are 4 children with mean 5 and 8
      // children with mean 11. The factors 2 and 3 belong together: altering one breaks the
      // whole-number result.
      const [small, large, high] = [b, 2 * b, a + 3 * c]
      // Each mean is turned back into a sum of scores by multiplying it by its own group size.
      // With the values 4 × 5 + 8 × 11 the total is 108, and 108 ÷ 12 = 9, which equals a + 2c = 5
      // + 4. Averaging the two means directly would give 8 instead. The total is used in the
      // explanation, while the answer is computed on its own path, so both have to agree after a
      // change.
      const total = small * a + large * high
      return {
        q: [
          `${small} बच्चों के अंकों का माध्य ${a} है। दूसरे ${large} बच्चों के अंकों का माध्य ${high} है। सभी बच्चों के अंकों का माध्य क्या है?`,
          `A group of ${small} children has a mean score of ${a}. Another group of ${large} children has a mean score of ${high}. What is the mean score of all the children?`,
        ],
        answer: a + 2 * c,
        why: [
          `कुल अंक ${small} × ${a} + ${large} × ${high} = ${total} हैं। कुल बच्चे ${small} + ${large} = ${3 * b} हैं। माध्य ${total} ÷ ${3 * b} = ${a + 2 * c} है।`,
          `The scores add up to ${small} × ${a} + ${large} × ${high} = ${total}. There are ${small} + ${large} = ${3 * b} children. So the mean is ${total} ÷ ${3 * b} = ${a + 2 * c}.`,
        ],
      }
    }),
  },
  {
    id: 'n9-mixture',
    name: ['मिश्रण की सांद्रता', 'concentration of mixture'],
    rule: [
      'मिश्रण की सांद्रता = कुल घुला पदार्थ/कुल मिश्रण। द्रव्यमान अलग हों, तो हर प्रतिशत को उसके द्रव्यमान से गुणा करके औसत लें।',
      'Final concentration = total solute/total mixture. Each percentage is weighted by the mass of its mixture.',
    ],
    tip: [
      'प्रतिशतों का औसत लेने से पहले देखें कि दोनों द्रव्यमान के प्रतिशत हैं।',
      'Before you average percentages, check that both are by mass.',
    ],
    make: fromFour(({ a, b }) => {
      // The two strengths differ by 8b, so the point halfway between them is a whole 4b above the
      // weaker one. With a = 3 and b = 2 the solutions are 12% and 28%. The stronger one is the
      // figure that limits the inputs: it stays a possible percentage while a + 2b is at most 25.
      const [weak, strong] = [4 * a, 4 * (a + 2 * b)]
      // The midpoint of 4a and 4a + 8b. With a = 3 and b = 2 it is 20, which the explanation shows
      // as (12 + 28) ÷ 2. A plain average is right here because the question fixes equal masses;
      // with other proportions each percentage would have to be weighted by its mass and this
      // shortcut would not hold.
      const mixed = 4 * (a + b)
      return {
        q: [
          `अम्ल के ${weak}% और ${strong}% घोल बराबर द्रव्यमान में मिलाए गए। मिश्रण में कितने प्रतिशत अम्ल है?`,
          `Acid solutions of ${weak}% and ${strong}% are mixed in equal masses. What percentage of the mixture is acid?`,
        ],
        answer: mixed,
        why: [
          `द्रव्यमान बराबर हैं, इसलिए औसत लें: (${weak} + ${strong}) ÷ 2 = ${mixed}।`,
          `The masses are equal, so take the average: (${weak} + ${strong}) ÷ 2 = ${mixed}.`,
        ],
      }
    }),
  },
  {
    id: 'n9-stacked',
    name: ['प्रतिशत स्तंभ आलेख', '100% stacked bar chart'],
    rule: [
      '100% वाले स्तंभ आलेख में खंड का प्रतिशत = वर्ग की संख्या / समूह का योग × 100।',
      'In a 100% stacked bar chart, segment percentage = category count / group total × 100.',
    ],
    tip: [
      'प्रतिशत से संख्या निकालने के लिए समूह का योग भी चाहिए।',
      'A count needs the size of the group besides the percentage.',
    ],
    make: fromFour(({ a, b }) => {
      // One factor of 10 sits in the percentage and one in the bar's total, and together they
      // cancel the 100, so the segment's count is exactly ab. With a = 3 and b = 4 the segment is
      // 30% of 40 items, which is 12. The share remains a possible part of the bar while a is at
      // most 10.
      const [share, all] = [10 * a, 10 * b]
      return {
        q: [
          `100% वाले स्तंभ आलेख में एक स्तंभ ${all} चीज़ें दिखाता है। उसका एक खंड ${share}% है। वह खंड कितनी चीज़ें दिखाता है?`,
          `In a 100% stacked bar chart, one bar stands for ${all} items. One segment of this bar is ${share}%. How many items does the segment stand for?`,
        ],
        answer: a * b,
        why: [
          `${all} का ${share}% निकालें: ${all} × ${share} ÷ 100 = ${a * b}।`,
          `Take ${share}% of ${all}: ${all} × ${share} ÷ 100 = ${a * b}.`,
        ],
      }
    }),
  },
  {
    id: 'n9-gcd-algo',
    name: ['यूक्लिड की कलन विधि', "Euclid's algorithm"],
    rule: [
      'gcd(a,b)=gcd(b,a mod b)। शेष 0 हो जाए, तो आखिरी शून्येतर भाजक म.स.प. है।',
      'gcd(a,b)=gcd(b,a mod b). When the remainder is zero, the last nonzero divisor is the GCD.',
    ],
    tip: [
      'हर चरण में शेष छोटा होता है, इसलिए विधि रुकती है।',
      'The remainder gets smaller at each step, so the method ends.',
    ],
    make: fromFour(({ a, b, d }) => {
      // Builds the larger number of the pair from a multiple of a plus d. Using b + 1 instead of b
      // guarantees at least one full multiple when b is 0 or more, so the first number is not
      // smaller than the divisor. With a = 5, b = 3, d = 2 it is 5 × 4 + 2 = 22, and the pair is
      // (22, 5).
      const first = a * (b + 1) + d
      // The remainder is taken afresh because d may be as large as a or larger and is then not a
      // remainder itself. With a = 3, b = 2, d = 7 the first number is 16 and the remainder is 1,
      // not 7. For positive whole inputs the result lies between 0 and a − 1; a 0 means that a
      // divides the first number. a must not be 0, or the result is NaN.
      const rest = first % a
      // Removing the remainder before dividing makes the quotient exact, so no rounding is needed.
      // It cannot be replaced by b + 1, because d may contain further multiples of a: for 16 and 3
      // the quotient is (16 − 1) ÷ 3 = 5, although b + 1 is 3. The explanation needs it to show 16
      // − 5 × 3 = 1.
      const times = (first - rest) / a
      return {
        q: [
          `यूक्लिड की विधि में जोड़े (${first}, ${a}) के बाद जोड़ा (${a}, □) आता है, जहाँ □ शेष है। □ की जगह कौन-सी संख्या आएगी?`,
          `In Euclid’s method the pair (${first}, ${a}) is followed by the pair (${a}, □), where □ is the remainder. Which number is □?`,
        ],
        answer: rest,
        why: [
          `${first} को ${a} से भाग देने पर शेष ${first} − ${times} × ${a} = ${rest} बचता है।`,
          `Divide ${first} by ${a} and take the remainder: ${first} − ${times} × ${a} = ${rest}.`,
        ],
      }
    }),
  },
  {
    id: 'n9-loop',
    name: ['दोहराव और संचयी योग', 'Repetition and Cumulative Addition'],
    rule: [
      'S=0 से शुरू करें। हर चरण में S←S+i करने पर अंत में S=1+…+n होता है।',
      'Start S=0. By doing S←S+i in each step, finally S=1+… +n.',
    ],
    tip: ['हर चरण के बाद S का मान लिखें।', 'Write down S after each step.'],
    make: fromFour(({ a, b }) => {
      // Covers what the loop adds, without the starting value; b is added afterwards in the answer
      // and in the text. One of a and a + 1 is even, so the half is whole. With a = 4 and b = 3
      // the sum is 10 and S runs 3, 4, 6, 9, 13, ending at 3 + 10. A starting value other than 0
      // is what sets this apart from the plain formula for 1 + … + n.
      const sum = (a * (a + 1)) / 2
      return {
        q: [
          `S = ${b} से शुरू करें। फिर i = 1 से ${a} तक हर i को बारी-बारी से S में जोड़ें। अंत में S कितना है?`,
          `Start with S = ${b}. Then add i to S for each i from 1 to ${a}. What is S at the end?`,
        ],
        answer: b + sum,
        why: [
          `1 से ${a} तक का योग ${a} × ${a + 1} ÷ 2 = ${sum} है। ${b} + ${sum} = ${b + sum}।`,
          `The numbers from 1 to ${a} add up to ${a} × ${a + 1} ÷ 2 = ${sum}. So S is ${b} + ${sum} = ${b + sum}.`,
        ],
      }
    }),
  },
  {
    id: 'n9-midpoint',
    name: ['मध्यबिंदु प्रमेय और विलोम', 'Midpoint theorem and converse'],
    rule: [
      'त्रिभुज की दो भुजाओं के मध्यबिंदुओं को मिलाने वाला रेखाखंड तीसरी भुजा के समांतर और उसका आधा होता है। एक भुजा के मध्यबिंदु से दूसरी भुजा के समांतर खींची गई रेखा तीसरी भुजा को समद्विभाजित करती है।',
      'The segment joining the midpoints of two sides of a triangle is parallel to the third side and half of it. A line through the midpoint of one side, parallel to another side, bisects the third side.',
    ],
    tip: ['पहले मध्यबिंदुओं के सामने वाली भुजा पहचानें।', 'First find the side that faces the midpoints.'],
    make: fromFour(({ a, b }) => ({
      q: [
        `एक त्रिभुज की दो भुजाओं के मध्यबिंदुओं को मिलाने वाला रेखाखंड ${a + b} सेमी लंबा है। तीसरी भुजा कितने सेमी लंबी है?`,
        `The segment that joins the midpoints of two sides of a triangle is ${a + b} cm long. How many cm long is the third side?`,
      ],
      answer: 2 * (a + b),
      why: [
        `तीसरी भुजा इस रेखाखंड की दोगुनी है: 2 × ${a + b} = ${2 * (a + b)} सेमी।`,
        `The third side is twice as long as this segment: 2 × ${a + b} = ${2 * (a + b)} cm.`,
      ],
    })),
  },
  {
    id: 'n9-centroid',
    name: ['केन्द्रक और माध्यिका', 'centroid and median'],
    rule: [
      'त्रिभुज की माध्यिकाएँ केंद्रक पर मिलती हैं, जो हर माध्यिका को शीर्ष की ओर से 2:1 के अनुपात में बाँटता है।',
      'The medians meet at the centroid, which divides each median in the ratio 2:1 from the vertex.',
    ],
    tip: ['माध्यिका को तीन बराबर भागों में बाँटकर देखें।', 'Think of the median as three equal parts.'],
    make: fromFour(({ a }) => ({
      q: [
        `एक त्रिभुज की माध्यिका ${3 * a} सेमी लंबी है। शीर्ष से केंद्रक कितने सेमी दूर है?`,
        `A median of a triangle is ${3 * a} cm long. How many cm from the vertex is the centroid?`,
      ],
      answer: 2 * a,
      why: [
        `शीर्ष से केंद्रक तक माध्यिका का 2/3 भाग होता है। इसलिए दूरी 2 × ${3 * a} ÷ 3 = ${2 * a} सेमी है।`,
        `The centroid is 2/3 of the median away from the vertex. So the distance is 2 × ${3 * a} ÷ 3 = ${2 * a} cm.`,
      ],
    })),
  },
  {
    id: 'n9-parallelogram',
    name: ['समांतर चतुर्भुज की पहचान', 'Identification of parallelogram'],
    rule: [
      'चतुर्भुज समांतर चतुर्भुज है, यदि सम्मुख भुजाओं के दोनों जोड़े बराबर हों, या सम्मुख कोण बराबर हों, या विकर्ण एक-दूसरे को समद्विभाजित करें, या सम्मुख भुजाओं का एक जोड़ा बराबर और समांतर हो।',
      'A quadrilateral is a parallelogram when both pairs of opposite sides are equal, or both pairs of opposite angles are equal, or the diagonals bisect each other, or one pair of opposite sides is equal and parallel.',
    ],
    tip: [
      'किसी भी चतुर्भुज की भुजाओं के मध्यबिंदु क्रम से मिलाने पर समांतर चतुर्भुज बनता है।',
      'Joining the midpoints of the sides of any quadrilateral in order gives a parallelogram.',
    ],
    make: fromFour(({ a, b }) => ({
      q: [
        `एक चतुर्भुज के विकर्ण ${2 * a} सेमी और ${2 * b} सेमी हैं। उसकी भुजाओं के मध्यबिंदु क्रम से मिलाए गए। इस तरह बने चतुर्भुज का परिमाप कितने सेमी है?`,
        `A quadrilateral has diagonals of ${2 * a} cm and ${2 * b} cm. The midpoints of its sides are joined in order. What is the perimeter of the new quadrilateral in cm?`,
      ],
      answer: 2 * (a + b),
      why: [
        `हर नई भुजा एक विकर्ण की आधी है। भुजाएँ ${a}, ${b}, ${a} और ${b} सेमी हैं। परिमाप 2 × (${a} + ${b}) = ${2 * (a + b)} सेमी है।`,
        `Each new side is half a diagonal. The sides are ${a}, ${b}, ${a} and ${b} cm. So the perimeter is 2 × (${a} + ${b}) = ${2 * (a + b)} cm.`,
      ],
    })),
  },
  {
    id: 'n9-slope',
    name: ['ढाल और अंतःखंड', 'Slope and intercept'],
    rule: [
      'y=mx+k में x₂≠x₁ हो, तो ढाल m=(y₂−y₁)/(x₂−x₁)। y-अंतःखंड (0,k) है।',
      'For y=mx+k, slope m=(y₂−y₁)/(x₂−x₁) when x₂≠x₁. The y-intercept is (0,k).',
    ],
    tip: ['दाईं ओर 1 इकाई चलने पर जितना ऊपर जाते हैं, वही ढाल है।', 'The slope is the rise for one step to the right.'],
    make: fromFour(({ a, b, c, d }) => {
      // The rise is made from the run c and the intended slope d, so dividing it by the run gives
      // back d exactly. With a = 1, b = 2, c = 3, d = 4 the points are (1,2) and (4,14), and the
      // slope is 12 ÷ 3 = 4. The values a and b just place the line. The run must not be 0, as the
      // line would be vertical and have no slope.
      const rise = c * d
      return {
        q: [
          `एक रेखा बिंदुओं (${a},${b}) और (${a + c},${b + rise}) से गुज़रती है। उसकी ढाल क्या है?`,
          `A line passes through (${a},${b}) and (${a + c},${b + rise}). Find its slope.`,
        ],
        answer: d,
        why: [
          `y का अंतर ${b + rise} − ${b} = ${rise} है। x का अंतर ${a + c} − ${a} = ${c} है। ढाल: ${rise} ÷ ${c} = ${d}।`,
          `The change in y is ${b + rise} − ${b} = ${rise}. The change in x is ${a + c} − ${a} = ${c}. The slope is ${rise} ÷ ${c} = ${d}.`,
        ],
      }
    }),
  },
  {
    id: 'n9-systems',
    name: ['दो समीकरणों का हल', 'solution of two equations'],
    rule: [
      'दो रैखिक समीकरणों का साझा बिंदु दोनों को संतुष्ट करता है। विलोपन में एक चर के गुणांक बराबर करके समीकरण घटाते हैं।',
      'The common point of two linear equations satisfies both. In elimination, make the coefficients of one variable equal and subtract the equations.',
    ],
    tip: ['हल को दोनों समीकरणों में रखकर जाँचें।', 'Check a solution in both equations.'],
    make: fromFour(({ a, b }) => ({
      q: [
        `x + y = ${a + b} और x − y = ${a - b} हो, तो x का मान क्या है?`,
        `If x + y = ${a + b} and x − y = ${a - b}, what is x?`,
      ],
      answer: a,
      why: [
        `दोनों समीकरण जोड़ने पर y कट जाता है: 2x = ${2 * a}। इसलिए x = ${2 * a} ÷ 2 = ${a}।`,
        `Add the two equations, and y cancels: 2x = ${2 * a}. So x = ${2 * a} ÷ 2 = ${a}.`,
      ],
    })),
  },
  {
    id: 'n9-classify',
    name: ['एक, शून्य या अनंत हल', 'One, no or infinitely many solutions'],
    rule: [
      'ढाल अलग हों, तो रेखाएँ एक बिंदु पर मिलती हैं। ढाल बराबर और अंतःखंड अलग हों, तो कोई हल नहीं। एक ही रेखा हो, तो अनंत हल।',
      'Lines with different slopes meet once. Equal slopes with different intercepts give no solution. The same line gives infinitely many.',
    ],
    tip: [
      'कोई गुणांक 0 हो, तो अनुपात की जगह वज्र-गुणन से तुलना करें।',
      'If a coefficient is 0, compare by cross-multiplying, not by ratios.',
    ],
    make: fromFour(({ a, b, c }) => ({
      q: [
        `रेखाएँ y = ${a}x + ${b} और y = ${a}x + ${b + c} कितने बिंदुओं पर मिलती हैं?`,
        `At how many points do the lines y = ${a}x + ${b} and y = ${a}x + ${b + c} meet?`,
      ],
      answer: 0,
      why: [
        `दोनों की ढाल ${a} है, पर अंतःखंड ${b} और ${b + c} अलग हैं। रेखाएँ समांतर हैं और कहीं नहीं मिलतीं, इसलिए उत्तर 0 है।`,
        `Both slopes are ${a}, but the intercepts ${b} and ${b + c} differ. The lines are parallel and never meet, so the answer is 0.`,
      ],
    })),
  },
  {
    id: 'n9-box',
    name: ['घनाभ और घन', 'cuboid and cube'],
    rule: [
      'घनाभ: V=lbh, कुल पृष्ठ=2(lb+bh+hl), पार्श्व पृष्ठ=2h(l+b)। घन: V=a³, कुल पृष्ठ=6a²।',
      'Cuboid V=lbh, TSA=2(lb+bh+hl), Side area =2h(l+b). Cube V=a³, TSA=6a².',
    ],
    tip: ['सामने-सामने के फलक जोड़ों में गिनें।', 'Count the faces in opposite pairs.'],
    make: fromFour(({ a, b, c }) => {
      // The three different faces of the box, one for each pair of dimensions. With a = 2, b = 3,
      // c = 4 they measure 6, 12 and 8. The explanation prints them in this order, but the total
      // does not depend on which face carries which name, since the three areas are simply added.
      const [top, front, side] = [a * b, b * c, c * a]
      // The doubling accounts for the opposite face of each kind: 2 × (6 + 12 + 8) = 52 for a 2 ×
      // 3 × 4 box. Equal dimensions need no separate case, because the formula then becomes that
      // of a cube: with three edges of 3 it gives 2 × 27 = 54, which is 6 × 3².
      const area = 2 * (top + front + side)
      return {
        q: [
          `एक घनाभ ${a} सेमी लंबा, ${b} सेमी चौड़ा और ${c} सेमी ऊँचा है। उसका कुल पृष्ठीय क्षेत्रफल कितने वर्ग सेमी है?`,
          `A cuboid is ${a} cm long, ${b} cm wide and ${c} cm high. What is its total surface area in square cm?`,
        ],
        answer: area,
        why: [
          `फलकों के क्षेत्रफल ${top}, ${front} और ${side} वर्ग सेमी हैं और हर फलक दो बार आता है। कुल क्षेत्रफल 2 × (${top} + ${front} + ${side}) = ${area} वर्ग सेमी है।`,
          `The faces have areas of ${top}, ${front} and ${side} square cm, and there are two of each. So the total is 2 × (${top} + ${front} + ${side}) = ${area} square cm.`,
        ],
      }
    }),
  },
  {
    id: 'n9-cylinder',
    name: ['बेलन की सतह और आयतन', 'Surface and volume of cylinder'],
    rule: [
      'बेलन: वक्र पृष्ठ = 2πrh। एक सिरा बंद हो, तो πr(2h+r)। दोनों सिरे बंद हों, तो 2πr(h+r)। आयतन = πr²h।',
      'Cylinder: curved area = 2πrh. Area with one end covered = πr(2h+r). Total with both ends = 2πr(h+r). Volume = πr²h.',
    ],
    tip: [
      'वक्र पृष्ठ को खोलने पर 2πr लंबा और h चौड़ा आयत मिलता है।',
      'The unrolled curved surface is a rectangle of 2πr by h.',
    ],
    make: fromFour(({ a, b }) => {
      // Both values are coefficients of π, so the answer remains a whole number. The question
      // closes one end, hence a single base is added to the curved part. With a = 3 and b = 5 the
      // curved surface is 30, the base is 9 and k is 39. A second lid would add another 9. The
      // radius counts twice in the base but once in the curved part, so a and b cannot be swapped.
      const [curved, base] = [2 * a * b, a * a]
      return {
        q: [
          `एक बेलन की त्रिज्या ${a} इकाई और ऊँचाई ${b} इकाई है। वह एक ही सिरे पर बंद है। उसे बनाने में kπ वर्ग इकाई चादर लगती है। k का मान क्या है?`,
          `A cylinder has a radius of ${a} units and a height of ${b} units. It is closed at one end only. Making it takes kπ square units of sheet. What is k?`,
        ],
        answer: curved + base,
        why: [
          `वक्र पृष्ठ 2π × ${a} × ${b} = ${curved}π और एक आधार π × ${a} × ${a} = ${base}π है। इसलिए k = ${curved} + ${base} = ${curved + base}।`,
          `The curved surface is 2π × ${a} × ${b} = ${curved}π and the one base is π × ${a} × ${a} = ${base}π. So k = ${curved} + ${base} = ${curved + base}.`,
        ],
      }
    }),
  },
  {
    id: 'n9-cone-area',
    name: ['शंकु की सतह', 'surface of cone'],
    rule: [
      'तिर्यक ऊँचाई l=√(r²+h²), वक्र पृष्ठ πrl, कुल पृष्ठ πr(l+r)।',
      'Slant Height l=√(r²+h²), Curved Area πrl, Total Area πr(l+r).',
    ],
    tip: ['वक्र पृष्ठ में ऊँचाई नहीं, तिर्यक ऊँचाई लगती है।', 'The curved surface uses the slant height, not the height.'],
    make: fromFour(({ a }) => {
      // Radius and height are the legs of a scaled 3-4-5 triangle, which makes the slant height a
      // whole 5a. With a = 2 the lengths are 6, 8 and 10, and √(36 + 64) = 10. The slant is set
      // here and not computed from the root, so the three multiples have to remain a right-angled
      // set. The question names the height but not the slant, which the pupil has to work out.
      const [radius, height, slant] = [3 * a, 4 * a, 5 * a]
      // The coefficient of π in πr(l + r), covering the curved part r × l and the base r × r in
      // one product. For a = 2 it is 6 × (10 + 6) = 96, made up of 60 and 36. The height does not
      // appear; it matters just for finding the slant.
      const k = radius * (slant + radius)
      return {
        q: [
          `एक लंब वृत्तीय शंकु की त्रिज्या ${radius} इकाई और ऊँचाई ${height} इकाई है। उसका कुल पृष्ठीय क्षेत्रफल kπ वर्ग इकाई है। k का मान क्या है?`,
          `A right circular cone has a radius of ${radius} units and a height of ${height} units. Its total surface area is kπ square units. What is k?`,
        ],
        answer: k,
        why: [
          `तिर्यक ऊँचाई √(${radius * radius} + ${height * height}) = ${slant} है। कुल पृष्ठ πr(l+r) है, इसलिए k = ${radius} × (${slant} + ${radius}) = ${k}।`,
          `The slant height is √(${radius * radius} + ${height * height}) = ${slant}. The total surface is πr(l+r), so k = ${radius} × (${slant} + ${radius}) = ${k}.`,
        ],
      }
    }),
  },
  {
    id: 'n9-sphere',
    name: ['गोला', 'Sphere'],
    rule: ['पृष्ठीय क्षेत्रफल =4πr², आयतन =4πr³/3।', 'Surface area =4πr², Volume =4πr³/3.'],
    tip: ['पहले देखें कि बाहरी सतह पूछी है या अंदर की जगह।', 'Decide whether the surface or the enclosed space is wanted.'],
    make: fromFour(({ a }) => {
      // A radius divisible by 3 makes its cube divisible by 27, so the ÷ 3 in the volume formula
      // leaves a whole number. With a = 2 the radius is 6 and its cube 216. A radius such as 4
      // would give 4 × 64 ÷ 3, which is not whole.
      const radius = 3 * a
      // The volume formula with 3a already put in: 4 × 27a³ ÷ 3 = 36a³. With a = 2 it gives 36 × 8
      // = 288, the same as the explanation's 4 × 216 ÷ 3. The 36 is tied to the factor 3 in the
      // radius above, so the two have to change together. The power is applied before the product,
      // so 36 is not cubed.
      const k = 36 * a ** 3
      return {
        q: [
          `${radius} सेमी त्रिज्या वाले गोले का आयतन kπ घन सेमी है। k का मान क्या है?`,
          `A sphere with a radius of ${radius} cm has a volume of kπ cubic cm. What is k?`,
        ],
        answer: k,
        why: [
          `आयतन 4πr³/3 है और ${radius}³ = ${radius ** 3} है। इसलिए k = 4 × ${radius ** 3} ÷ 3 = ${k}।`,
          `The volume is 4πr³/3, and ${radius}³ = ${radius ** 3}. So k = 4 × ${radius ** 3} ÷ 3 = ${k}.`,
        ],
      }
    }),
  },
  {
    id: 'n9-hemi',
    name: ['अर्धगोला', 'hemisphere'],
    rule: [
      'वक्र पृष्ठ =2πr², आधार सहित कुल पृष्ठ =3πr², आयतन =2πr³/3।',
      'Curved area =2πr², Total area including base =3πr², Volume =2πr³/3.',
    ],
    tip: ['कुल पृष्ठ में समतल वृत्ताकार आधार भी जोड़ें।', 'Add the flat circular base to the total surface.'],
    make: fromFour(({ a }) => {
      // The area of the flat circle without π, which serves as the unit for the whole surface: the
      // curved part is two of these and the base one more. With a = 4 it is 16, so the surface is
      // 32 + 16 = 48. The base counts because the question speaks of a solid hemisphere; an open
      // bowl would have the curved part alone.
      const base = a * a
      return {
        q: [
          `एक ठोस अर्धगोले की त्रिज्या ${a} इकाई है। उसका कुल पृष्ठीय क्षेत्रफल kπ वर्ग इकाई है। k का मान क्या है?`,
          `A solid hemisphere has a radius of ${a} units. Its total surface area is kπ square units. What is k?`,
        ],
        answer: 3 * base,
        why: [
          `वक्र पृष्ठ 2π × ${a} × ${a} = ${2 * base}π और आधार π × ${a} × ${a} = ${base}π है। इसलिए k = ${2 * base} + ${base} = ${3 * base}।`,
          `The curved surface is 2π × ${a} × ${a} = ${2 * base}π and the base is π × ${a} × ${a} = ${base}π. So k = ${2 * base} + ${base} = ${3 * base}.`,
        ],
      }
    }),
  },
]

/** These joined last, behind the additions of all classes. */
export const class9Late: readonly Topic[] = [
  {
    id: 'n9-degree',
    name: ['पद, गुणांक और घात', 'terms, coefficients and powers'],
    rule: [
      'एक चर वाले शून्येतर बहुपद की घात उसके चर की सबसे बड़ी घात है, जिसका गुणांक 0 न हो। रैखिक बहुपद की घात 1 होती है।',
      'The degree of a non-zero polynomial in one variable is the largest exponent with a non-zero coefficient. A linear polynomial has degree 1.',
    ],
    tip: ['गुणांक और घात को अलग-अलग पहचानें।', 'Do not mix up coefficients and exponents.'],
    make: fromFour(({ a, b, c }) => ({
      q: [
        `p(x) = ${b} × (x की घात ${a}) + ${c}x + 1 में x की सबसे बड़ी घात कौन-सी है?`,
        `What is the highest exponent of x in p(x) = ${b} × x^${a} + ${c}x + 1?`,
      ],
      answer: a,
      why: [
        `सबसे बड़ी घात ${a} है और उसका गुणांक ${b} शून्य नहीं है। इसलिए बहुपद की घात ${a} है।`,
        `The largest exponent is ${a}, and its coefficient ${b} is not zero. So the degree is ${a}.`,
      ],
    })),
  },
  {
    id: 'n9-reciprocal',
    name: ['व्युत्क्रम और संख्या वर्ग', 'Reciprocals and number sets'],
    rule: [
      'हर शून्येतर परिमेय संख्या p/q का गुणात्मक प्रतिलोम q/p होता है। पूर्णांक n को n/1 लिख सकते हैं।',
      'Every nonzero rational number p/q has its multiplicative inverse q/p. The integer n can be written as n/1.',
    ],
    tip: ['वह संख्या ढूँढें, जिससे गुणा करने पर 1 आए।', 'Look for the number that gives 1 when multiplied.'],
    make: fromFour(({ a, b }) => ({
      q: [
        `${a}/${a + b} का गुणात्मक प्रतिलोम सरलतम रूप में क्या है?`,
        `What is the multiplicative inverse of ${a}/${a + b} in simplest form?`,
      ],
      answer: fraction(a + b, a),
      why: [
        `अंश और हर की अदला-बदली करें: ${simplified(a + b, a)}।`,
        `Swap the numerator and the denominator: ${simplified(a + b, a)}.`,
      ],
    })),
  },
  {
    id: 'n9-pluscube',
    name: ['योग का घन', 'Cube of a sum'],
    rule: ['(x+y)³=x³+3x²y+3xy²+y³।', '(x+y)³=x³+3x²y+3xy²+y³.'],
    tip: ['जिस पद में x एक बार है, उसमें y दो बार आता है।', 'Where x is a factor once, y is a factor twice.'],
    make: fromFour(({ a }) => ({
      q: [`(x + ${a})³ के विस्तार में x का गुणांक क्या है?`, `What is the coefficient of x in the expansion of (x + ${a})³?`],
      answer: 3 * a * a,
      why: [
        `x वाला पद 3xy² है और यहाँ y = ${a} है। इसलिए गुणांक 3 × ${a} × ${a} = ${3 * a * a} है।`,
        `The term with x is 3xy², and here y = ${a}. So the coefficient is 3 × ${a} × ${a} = ${3 * a * a}.`,
      ],
    })),
  },
  {
    id: 'n9-sum-cubes',
    name: ['घनों के योग का गुणनखंड', 'factorization of sum of cubes'],
    rule: ['x³+y³=(x+y)(x²−xy+y²)।', 'x³+y³=(x+y)(x²−xy+y²).'],
    tip: ['किसी गुणनखंड से भाग देने से पहले देखें कि वह 0 तो नहीं।', 'Check that the factor is not zero before dividing by it.'],
    make: fromFour(({ a, b }) => {
      // The factor that remains after a + b is cancelled from a³ + b³. The middle product is
      // subtracted here, unlike in the difference of cubes. With a = 2 and b = 5 it is 4 − 10 + 25
      // = 19, matching (8 + 125) ÷ 7. The partial result may dip below 0, as 4 − 10 does, but the
      // final value is positive for positive inputs; for a = b it is a². The divisor must not be
      // 0, which positive inputs ensure.
      const value = a * a - a * b + b * b
      return {
        q: [`(${a}³ + ${b}³) ÷ (${a} + ${b}) का मान क्या है?`, `What is the value of (${a}³ + ${b}³) ÷ (${a} + ${b})?`],
        answer: value,
        why: [
          `${a}³ + ${b}³ का एक गुणनखंड ${a} + ${b} है। उसे काटने पर ${a}² − ${a} × ${b} + ${b}² बचता है: ${a * a} − ${a * b} + ${b * b} = ${value}।`,
          `One factor of ${a}³ + ${b}³ is ${a} + ${b}. It cancels and leaves ${a}² − ${a} × ${b} + ${b}². That is ${a * a} − ${a * b} + ${b * b} = ${value}.`,
        ],
      }
    }),
  },
  {
    id: 'n9-semicircle',
    name: ['अर्धवृत्त का कोण', 'angle of semicircle'],
    rule: [
      'व्यास परिधि के किसी और बिंदु पर 90° का कोण बनाता है।',
      'The angle made by the diameter at any other point on the circumference is 90°.',
    ],
    tip: [
      'व्यास का केंद्रीय कोण 180° है। परिधि पर उसी चाप का कोण उसका आधा होता है।',
      'The central angle of a diameter is 180°. The angle at the circle on the same arc is half of it.',
    ],
    make: fromFour(({ a }) => ({
      q: [
        `AB एक वृत्त का व्यास है और C वृत्त पर एक बिंदु है। ∠CAB = ${5 * a}° है। ∠CBA कितने डिग्री का है?`,
        `AB is a diameter of a circle and C is a point on the circle. If ∠CAB = ${5 * a}°, how many degrees is ∠CBA?`,
      ],
      answer: 90 - 5 * a,
      why: [
        `अर्धवृत्त का कोण ∠ACB = 90° है। बाकी दो कोणों का योग भी 90° है: 90° − ${5 * a}° = ${90 - 5 * a}°।`,
        `The angle in the semicircle is ∠ACB = 90°. The other two angles also add up to 90°: 90° − ${5 * a}° = ${90 - 5 * a}°.`,
      ],
    })),
  },
  {
    id: 'n9-pi',
    name: ['π के सन्निकटन', 'Approximation of π'],
    rule: [
      'π=C/d। 22/7 और 3.14 उसके सन्निकटन हैं। माधव की श्रेणी: π/4 = 1−1/3+1/5−1/7+…।',
      "π=C/d. The numbers 22/7 and 3.14 are approximations. Madhava's series is π/4 = 1−1/3+1/5−1/7+….",
    ],
    tip: ['सही मान और उसके दशमलव सन्निकटन में फ़र्क समझें।', 'Tell exact values from decimal approximations.'],
    make: fromFour(({ a }) => ({
      q: [
        `एक वृत्त का व्यास ${7 * a} सेमी है। π = 22/7 लेने पर उसकी परिधि लगभग कितने सेमी है?`,
        `A circle has a diameter of ${7 * a} cm. Taking π as 22/7, about how many cm is its circumference?`,
      ],
      answer: 22 * a,
      why: [
        `परिधि π × व्यास होती है: 22/7 × ${7 * a} = ${22 * a} सेमी।`,
        `The circumference is π × diameter: 22/7 × ${7 * a} = ${22 * a} cm.`,
      ],
    })),
  },
  {
    id: 'n9-complement',
    name: ['पूरक घटना', 'complementary event'],
    rule: [
      'P(E नहीं)=1−P(E)। असंभव घटना की प्रायिकता 0 और निश्चित घटना की 1 होती है।',
      'P(not E)=1−P(E). An impossible event has probability 0 and a certain event has probability 1.',
    ],
    tip: [
      'घटना और उसकी पूरक घटना मिलकर सभी परिणाम बनाती हैं।',
      'An event and its complement together make up all outcomes.',
    ],
    make: fromFour(({ a, b }) => {
      // Green and non-green tickets are chosen separately and then added, so the number that is
      // not green is known to be b. With a = 4 and b = 6 there are 10 tickets, and the chance is
      // 6/10 = 3/5, the same as 1 − 4/10. When both counts are positive, the total is not 0 and
      // the probability lies strictly between 0 and 1. The fraction may still need reducing, hence
      // the call to `simplified`.
      const total = a + b
      return {
        q: [
          `${total} टिकटों में से ${a} हरे हैं। बिना देखे एक टिकट निकाला जाता है। उसके हरा न होने की प्रायिकता सरलतम भिन्न में क्या है?`,
          `Of ${total} tickets, ${a} are green. One ticket is drawn at random. What is the probability that it is not green, as a fraction in lowest terms?`,
        ],
        answer: fraction(b, total),
        why: [
          `${total} − ${a} = ${b} टिकट हरे नहीं हैं। इसलिए प्रायिकता ${simplified(b, total)} है।`,
          `There are ${total} − ${a} = ${b} tickets that are not green. So the probability is ${simplified(b, total)}.`,
        ],
      }
    }),
  },
  {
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
    make: fromFour(({ a }) => {
      // Two more than a multiple of 4 is even but leaves remainder 2, so for a whole a of 0 or
      // more the number is a counterexample to the statement. With a = 3 it is 14 = 4 × 3 + 2. The
      // answer is therefore the constant 2, while a just changes which number is shown.
      const number = 4 * a + 2
      return {
        q: [
          `कथन “सभी सम संख्याएँ 4 से विभाज्य हैं।” की जाँच करें। ${number} को 4 से भाग देने पर शेष क्या बचता है?`,
          `Check the statement “All even numbers are divisible by 4.” What is the remainder when ${number} is divided by 4?`,
        ],
        answer: 2,
        why: [
          `${number} = 4 × ${a} + 2, इसलिए शेष 2 है। ${number} सम है, पर 4 से विभाज्य नहीं है। इसलिए कथन गलत है।`,
          `Here ${number} = 4 × ${a} + 2, so the remainder is 2. The number ${number} is even but not divisible by 4. So the statement is false.`,
        ],
      }
    }),
  },
  {
    id: 'n9-algorithm-cost',
    name: ['कलन विधि की चालें', "Counting an algorithm's steps"],
    rule: [
      'n चीज़ों को एक-एक बार देखने वाला लूप n बार चलता है। हर बार m जाँचें हों, तो कुल nm जाँचें होती हैं।',
      'A loop that visits each of n items once runs n times. With m checks per visit, the total is nm checks.',
    ],
    tip: ['दो विधियों की तुलना उनके चरण गिनकर करें।', 'Compare two methods by counting their steps.'],
    make: fromFour(({ a, b }) => ({
      q: [
        `${a} सूचियों में से हर एक में ${b} प्रविष्टियाँ हैं। हर प्रविष्टि की एक बार जाँच होती है। कुल कितनी जाँचें होंगी?`,
        `There are ${a} lists with ${b} entries each. Every entry is checked once. How many checks are made in all?`,
      ],
      answer: a * b,
      why: [
        `हर सूची में ${b} जाँचें होती हैं। कुल ${a} × ${b} = ${a * b} जाँचें होंगी।`,
        `Each list needs ${b} checks. In all there are ${a} × ${b} = ${a * b} checks.`,
      ],
    })),
  },
  {
    id: 'n9-fourgon',
    name: ['चतुर्भुज से तल बिछाना', 'Tiling with quadrilaterals'],
    rule: [
      'चतुर्भुज के चारों अंतःकोणों का योग 360° होता है। किसी भी सरल चतुर्भुज की प्रतियों से पूरा तल ढका जा सकता है।',
      'The sum of four interior angles is 360°. The entire plane can be tiled with copies of any simple quadrilateral.',
    ],
    tip: [
      'चार अलग-अलग कोने एक बिंदु पर मिलकर पूरा चक्कर बनाते हैं।',
      'Four different corners meet at one point and make a full turn.',
    ],
    make: fromFour(({ a, b, c }) => {
      // Different starting angles keep the three corners in a believable range and leave a clear
      // share of the 360° for the fourth. With a = 5, b = 3, c = 7 the angles are 65°, 73° and
      // 87°. The inputs act as small additions, so they move the angles by a few degrees and do
      // not set their overall size.
      const [first, second, third] = [60 + a, 70 + b, 80 + c]
      // Adds up to 210 plus the three inputs, which leaves 150 − (a + b + c) for the fourth angle.
      // With the angles 65, 73 and 87 the sum is 225 and the fourth corner has 135°. The inputs
      // have to total less than 150, or no positive angle would remain.
      const known = first + second + third
      return {
        q: [
          `एक चतुर्भुज टाइल के तीन अंतःकोण ${first}°, ${second}° और ${third}° हैं। चौथा कोण कितने डिग्री का है?`,
          `Three interior angles of a four-sided tile are ${first}°, ${second}° and ${third}°. How many degrees is the fourth angle?`,
        ],
        answer: 360 - known,
        why: [
          `तीनों कोणों का योग ${first}° + ${second}° + ${third}° = ${known}° है। चौथा कोण 360° − ${known}° = ${360 - known}° है।`,
          `The three angles add up to ${first}° + ${second}° + ${third}° = ${known}°. So the fourth angle is 360° − ${known}° = ${360 - known}°.`,
        ],
      }
    }),
  },
  {
    id: 'n9-intercept',
    name: ['अक्षों के अंतःखंड', 'intercepts of axes'],
    rule: [
      'ax+by=c का x-अंतःखंड c/a है, जब a≠0, और y-अंतःखंड c/b है, जब b≠0।',
      'For ax+by=c, the x-intercept is c/a and the y-intercept is c/b when their respective denominators are nonzero.',
    ],
    tip: ['x-अक्ष पर y=0 और y-अक्ष पर x=0 रखें।', 'Set y=0 on the x-axis and x=0 on the y-axis.'],
    make: fromFour(({ a, b, c }) => {
      // The right-hand side contains both coefficients as factors, so the division by b comes out
      // whole. With a = 2, b = 3, c = 4 the line is 2x + 3y = 24, and x = 0 leaves y = 24 ÷ 3 = 8,
      // which is a × c. The x-intercept would be whole as well, at bc = 12. b must not be 0, since
      // the line would then have no single y-intercept.
      const right = a * b * c
      return {
        q: [
          `रेखा ${a}x + ${b}y = ${right} का y-अंतःखंड क्या है?`,
          `What is the y-intercept of the line ${a}x + ${b}y = ${right}?`,
        ],
        answer: a * c,
        why: [
          `y-अक्ष पर x = 0 होता है, यानी ${b}y = ${right}। इसलिए y = ${right} ÷ ${b} = ${a * c}।`,
          `On the y-axis x = 0, which leaves ${b}y = ${right}. So y = ${right} ÷ ${b} = ${a * c}.`,
        ],
      }
    }),
  },
  {
    id: 'n9-boxvolume',
    name: ['घनाभ का आयतन', 'volume of cuboid'],
    rule: [
      'V=lbh। घन की तीनों लंबाइयाँ बराबर होती हैं, इसलिए V=s³।',
      'V=lbh. For a cube, when all three lengths are equal, V=s³.',
    ],
    tip: ['पहले एक परत के घन गिनें, फिर परतें।', 'Count one layer first, then the layers.'],
    make: fromFour(({ a, b, c }) => {
      // Counts the cubes in one layer, so the volume becomes a count of layers times this number,
      // as the tip suggests. With a = 4, b = 3, c = 5 a layer has 12 cubes and the box 60. Here c
      // plays the part of the height, because the layers are one cube thick. As the cubes are
      // units, their number is the volume itself.
      const layer = a * b
      return {
        q: [
          `एक डिब्बा इकाई घनों की ${c} परतों से पूरा भर जाता है। हर परत में ${a} × ${b} घन हैं। डिब्बे का आयतन कितनी घन इकाई है?`,
          `A box is filled with ${c} layers of unit cubes. Each layer has ${a} × ${b} cubes. What is the volume of the box in cubic units?`,
        ],
        answer: layer * c,
        why: [
          `एक परत में ${a} × ${b} = ${layer} घन हैं। ${c} परतों में ${layer} × ${c} = ${layer * c} घन हैं।`,
          `One layer has ${a} × ${b} = ${layer} cubes. The ${c} layers have ${layer} × ${c} = ${layer * c} cubes.`,
        ],
      }
    }),
  },
  {
    id: 'n9-cyl-volume',
    name: ['बेलन का आयतन', 'volume of cylinder'],
    rule: ['V=πr²h।', 'V=πr²h.'],
    tip: ['हर ऊँचाई पर बेलन की काट आधार जैसी ही होती है।', 'At every height the cross-section is the same as the base.'],
    make: fromFour(({ a, b }) => ({
      q: [
        `एक बेलन की त्रिज्या ${a} इकाई और ऊँचाई ${b} इकाई है। उसका आयतन kπ घन इकाई है। k का मान क्या है?`,
        `A cylinder has a radius of ${a} units and a height of ${b} units. Its volume is kπ cubic units. What is k?`,
      ],
      answer: a * a * b,
      why: [
        `आयतन πr²h है। इसलिए k = ${a} × ${a} × ${b} = ${a * a * b}।`,
        `The volume is πr²h. So k = ${a} × ${a} × ${b} = ${a * a * b}.`,
      ],
    })),
  },
  {
    id: 'n9-cyl-curved',
    name: ['बेलन की वक्र और बंद सतह', 'Curved and closed surface of a cylinder'],
    rule: [
      'वक्र पृष्ठ = 2πrh। दोनों सिरे बंद हों, तो कुल पृष्ठ = 2πr(h+r)।',
      'Curve area = 2πrh. If both ends are closed then total = 2πr(h+r).',
    ],
    tip: ['हर ढक्कन के लिए πr² जोड़ें।', 'Each lid adds πr².'],
    make: fromFour(({ a, b }) => {
      // Joins the curved part 2ab and two lids of a² each into one product, 2a(a + b). With a = 3
      // and b = 5 it is 6 × 8 = 48, made up of 30 and 18. The text prints the bracket as height
      // plus radius, (5 + 3), to match the formula; the order does not alter the sum. The radius
      // is the factor outside the bracket, so a and b are not interchangeable.
      const k = 2 * a * (a + b)
      return {
        q: [
          `दोनों सिरों पर बंद बेलन की त्रिज्या ${a} इकाई और ऊँचाई ${b} इकाई है। उसका कुल पृष्ठीय क्षेत्रफल kπ वर्ग इकाई है। k का मान क्या है?`,
          `A cylinder closed at both ends has a radius of ${a} units and a height of ${b} units. Its total surface area is kπ square units. What is k?`,
        ],
        answer: k,
        why: [
          `कुल पृष्ठ 2πr(h+r) है। इसलिए k = 2 × ${a} × (${b} + ${a}) = ${k}।`,
          `The total surface is 2πr(h+r). So k = 2 × ${a} × (${b} + ${a}) = ${k}.`,
        ],
      }
    }),
  },
  {
    id: 'n9-spherearea',
    name: ['गोले का पृष्ठ', 'surface of sphere'],
    rule: [
      'A=4πr²। यह उसी त्रिज्या वाले वृत्त के क्षेत्रफल का चार गुना है।',
      'A=4πr². This is four times the area of a circle of the same radius.',
    ],
    tip: ['व्यास दिया हो, तो पहले उसका आधा लें।', 'If the diameter is given, halve it first.'],
    make: fromFour(({ a }) => ({
      q: [
        `एक गोले का व्यास ${2 * a} सेमी है। उसका पृष्ठीय क्षेत्रफल kπ वर्ग सेमी है। k का मान क्या है?`,
        `A sphere has a diameter of ${2 * a} cm. Its surface area is kπ square cm. What is k?`,
      ],
      answer: 4 * a * a,
      why: [
        `त्रिज्या ${2 * a} ÷ 2 = ${a} सेमी है। पृष्ठ 4πr² है, इसलिए k = 4 × ${a} × ${a} = ${4 * a * a}।`,
        `The radius is ${2 * a} ÷ 2 = ${a} cm. The surface is 4πr², so k = 4 × ${a} × ${a} = ${4 * a * a}.`,
      ],
    })),
  },
  {
    id: 'n9-hemivol',
    name: ['अर्धगोले का आयतन', 'volume of hemisphere'],
    rule: ['V=2πr³/3। यह गोले के आयतन का आधा है।', 'V=2πr³/3. Half the volume of the sphere.'],
    tip: ['आयतन त्रिज्या के घन के साथ बढ़ता है।', 'The volume grows with the cube of the radius.'],
    make: fromFour(({ a }) => {
      // As with the full sphere, a radius that is a multiple of 3 absorbs the ÷ 3 in the formula.
      // With a = 2 the radius is 6, its cube is 216, and 2 × 216 ÷ 3 = 144 is whole.
      const radius = 3 * a
      // Putting 3a into 2r³ ÷ 3 gives 2 × 27a³ ÷ 3 = 18a³, half the coefficient of a sphere with
      // the same radius. With a = 2 it is 18 × 8 = 144, against 288 for the sphere. The 18 holds
      // for a radius of 3a and has to be worked out again if that factor changes.
      const k = 18 * a ** 3
      return {
        q: [
          `${radius} सेमी त्रिज्या वाले अर्धगोले का आयतन kπ घन सेमी है। k का मान क्या है?`,
          `A hemisphere with a radius of ${radius} cm has a volume of kπ cubic cm. What is k?`,
        ],
        answer: k,
        why: [
          `आयतन 2πr³/3 है और ${radius}³ = ${radius ** 3} है। इसलिए k = 2 × ${radius ** 3} ÷ 3 = ${k}।`,
          `The volume is 2πr³/3, and ${radius}³ = ${radius ** 3}. So k = 2 × ${radius ** 3} ÷ 3 = ${k}.`,
        ],
      }
    }),
  },
]
