/*
 * Makes the addition exercises of sections 4.1 to 4.4, with new numbers from the random draws.
 * Each function hands its exercises on through calc, where the answer is a number, or through add,
 * where the answer and the wrong choices are written out as text. Sums told in words draw from
 * rForWords and the rest from r, so a change to one group leaves the numbers of the other alone.
 * Within one stream the order of the calls settles the numbers, so an exercise put in between
 * changes those after it.
 */
import { grouped } from '../../../../classes/kit/numbers'
import type { RandomInt } from '../../../../common/random'
import type { AddExercise } from '../lesson'
import { addends, asked, type Calc, equation, missingDigits, sumInWords, sumQuestion, total } from './columns'

export function additionWithoutCarrying(r: RandomInt, rForWords: RandomInt, add: AddExercise, calc: Calc) {
  sumQuestion(calc, r, ['4.1', '1(a)', 5, 2], false)
  sumQuestion(calc, r, ['4.1', '2(e)', 6, 3], false)
  const [first, second] = addends(r, 5, 2, false)
  // There is one list of blanks more than there are addends, and no index from 0 to 4 is used
  // twice. Keep it so when changing them: two blanks in one column may allow more than one
  // solution.
  missingDigits(add, ['4.1', '3(a)'], '+', [first, second], [[1, 3], [0, 4], [2]])
  // These parameters hide the two numbers above. Each is a pair of texts, Hindi at 0 and English
  // at 1, and there are as many as the last number in the brackets says.
  sumInWords(calc, rForWords, ['4.1', '4', 5, 2], false, (first, second) => [
    `“${first[0]}” और “${second[0]}” को अंकों में लिखकर जोड़ें। योग कितना है?`,
    `Write “${first[1]}” and “${second[1]}” in figures and add them. What is the sum?`,
  ])
  sumInWords(calc, rForWords, ['4.1', '5', 5, 2], false, (first, second) => [
    `एक पौधशाला ने ${first[0]} पौधे उगाए और दूसरी ने ${second[0]}। दोनों ने मिलकर कितने पौधे उगाए?`,
    `One nursery grew ${first[1]} saplings, and a second nursery grew ${second[1]}. How many saplings did they grow altogether?`,
  ])
}

export function additionWithCarrying(r: RandomInt, rForWords: RandomInt, add: AddExercise, calc: Calc) {
  sumQuestion(calc, r, ['4.2', '1(e)', 6, 2], true)
  sumQuestion(calc, r, ['4.2', '2(f)', 6, 3], true)
  const [first, second, third] = addends(r, 5, 3, true)
  missingDigits(add, ['4.2', '3(a)'], '+', [first, second, third], [[2], [0, 3], [1], [4]])
  // The limits keep the sum between 25,100 and 86,700, so the answer has five digits like the
  // larger number.
  const [a, more] = [r(23000, 78000), r(2100, 8700)]
  calc(
    '4.2',
    '4(b)',
    [
      `कौन-सी संख्या ${grouped(a)} से ${grouped(more)} ज़्यादा है?`,
      `Which number is ${grouped(more)} greater than ${grouped(a)}?`,
    ],
    a + more,
    [`दोनों संख्याएँ जोड़ें: ${equation([a, more])}।`, `Add the two numbers: ${equation([a, more])}.`],
  )
  sumInWords(calc, rForWords, ['4.2', '5', 6, 2], true, (first, second) => [
    `“${first[0]}” को “${second[0]}” में जोड़ें। अंकों को स्तंभों में लिखें और ज़रूरत हो तो हासिल लें। योग अंकों में चुनें।`,
    `Add “${first[1]}” to “${second[1]}”. Place the digits in columns and carry where needed. Choose the sum in figures.`,
  ])
  sumInWords(calc, rForWords, ['4.2', '6', 6, 3], true, (monday, tuesday, wednesday) => [
    `एक छापेखाने ने सोमवार को ${monday[0]}, मंगलवार को ${tuesday[0]} और बुधवार को ${wednesday[0]} कॉपियाँ छापीं। तीन दिनों में कुल कितनी कॉपियाँ छपीं?`,
    `A printing press printed ${monday[1]} notebooks on Monday, ${tuesday[1]} on Tuesday and ${wednesday[1]} on Wednesday. How many did it print over the three days?`,
  ])
}

export function propertiesOfAddition(r: RandomInt, add: AddExercise, calc: Calc) {
  // The three ranges do not overlap, so the numbers always differ. With equal numbers, swapping
  // the blanks would give the right answer again.
  const [a, b, c] = [r(60000, 92000), r(21000, 48900), r(10000, 18000)]
  const [A, B, C] = [a, b, c].map(grouped)
  const blanks = (...numbers: number[]) => numbers.map(grouped).join('; ')
  // The wrong choices repeat each number on its own side or miss one blank by 1, so with each of
  // them the two sides are no longer equal.
  add(
    '4.3',
    '4',
    [
      `योग के क्रमविनिमेय गुण से रिक्त स्थान क्रम से भरें: ${A} + □ = ${B} + □।`,
      `Use the commutative property and fill in the blanks in order: ${A} + □ = ${B} + □.`,
    ],
    blanks(b, a),
    [blanks(a, b), blanks(b, a + 1), blanks(b - 1, a)],
    [
      `संख्याओं का क्रम बदलने से योग नहीं बदलता: ${A} + ${B} = ${B} + ${A}।`,
      `Swapping the numbers keeps the sum: ${A} + ${B} = ${B} + ${A}.`,
    ],
  )
  // Each wrong choice changes one blank by 1. With a = 70,000, b = 30,000 and c = 12,000 the
  // blanks are 30,000, 12,000 and 70,000, and the sum is 112,000 on both sides.
  add(
    '4.3',
    '7',
    [
      `संख्याओं का क्रम बदले बिना समूह बदलें और रिक्त स्थान बाएँ से दाएँ भरें: (${C} + □) + ${A} = □ + (${B} + □)।`,
      `Regroup without changing the order of the numbers, and fill in the blanks from left to right: (${C} + □) + ${A} = □ + (${B} + □).`,
    ],
    blanks(b, c, a),
    [blanks(b, c + 1, a), blanks(b + 1, c, a), blanks(b, c, a - 1)],
    [
      `केवल कोष्ठक की जगह बदलती है: (${C} + ${B}) + ${A} = ${C} + (${B} + ${A})।`,
      `Only the brackets move: (${C} + ${B}) + ${A} = ${C} + (${B} + ${A}).`,
    ],
  )
  const sum = grouped(a + b)
  // The answer is 0 whatever was drawn; the numbers only change how the question looks.
  calc('4.3', '10', asked(`□ + ${sum} = ${sum}`), 0, [
    `0 जोड़ने से संख्या नहीं बदलती: 0 + ${sum} = ${sum}।`,
    `Adding 0 leaves a number unchanged: 0 + ${sum} = ${sum}.`,
  ])
}

export function additionProblems(r: RandomInt, add: AddExercise, calc: Calc) {
  const [laptop, extra] = [r(23000, 51000), r(1800, 6500)]
  // The second result builds on the first: a laptop at ₹30,000 and ₹2,000 more make the printer
  // ₹32,000 and both together ₹62,000.
  const printer = laptop + extra
  const price = laptop + printer
  const amounts = (...numbers: number[]) => numbers.map(number => `₹${grouped(number)}`).join('; ')
  // One wrong choice has the right printer price and another the right total, so neither amount is
  // enough to find the answer; both steps have to be worked out.
  add(
    '4.4',
    '1',
    [
      `एक स्कूल ₹${grouped(laptop)} का लैपटॉप और उससे ₹${grouped(extra)} महँगा प्रिंटर खरीदता है। पहले प्रिंटर की कीमत और फिर दोनों की कुल कीमत बताएँ।`,
      `A school buys a laptop for ₹${grouped(laptop)} and a printer that costs ₹${grouped(extra)} more. Find the price of the printer and then the total price of both.`,
    ],
    amounts(printer, price),
    [amounts(printer, price + 1), amounts(printer - 1, price), amounts(printer + 1, price + 1)],
    [
      `प्रिंटर की कीमत: ${equation([laptop, extra])} रुपये। दोनों की कीमत: ${equation([laptop, printer])} रुपये।`,
      `The printer costs ${equation([laptop, extra])} rupees. Both cost ${equation([laptop, printer])} rupees.`,
    ],
  )

  const printed = [r(15000, 45600), r(24000, 57000)]
  calc(
    '4.4',
    '2',
    [
      `एक छापेखाने ने सोमवार को ${grouped(printed[0])} और मंगलवार को ${grouped(printed[1])} कॉपियाँ छापीं। दो दिनों में कितनी कॉपियाँ छपीं?`,
      `A press printed ${grouped(printed[0])} notebooks on Monday and ${grouped(printed[1])} on Tuesday. How many did it print on the two days?`,
    ],
    total(printed),
    [`दोनों दिनों की गिनती जोड़ें: ${equation(printed)}।`, `Add the counts of the two days: ${equation(printed)}.`],
  )

  const adults = [r(21000, 56000), r(36000, 67000), r(17000, 31000)]
  // The reason adds in two steps, and this is the sum carried from the first into the second.
  const firstTwo = adults[0] + adults[1]
  // The third text is called s because r is the draw function here, and the exercises below still
  // need it.
  const [p, q, s] = adults.map(grouped)
  calc(
    '4.4',
    '3',
    [
      `एक सर्वेक्षण में पहले ज़िले में ${p}, दूसरे में ${q} और तीसरे में ${s} वयस्क गिने गए। कुल कितने वयस्क गिने गए?`,
      `A survey counted ${p} adults in one district, ${q} in a second and ${s} in a third. How many adults did it count altogether?`,
    ],
    total(adults),
    [
      `${p} + ${q} = ${grouped(firstTwo)}। फिर ${equation([firstTwo, adults[2]])}।`,
      `${p} + ${q} = ${grouped(firstTwo)}. Then ${equation([firstTwo, adults[2]])}.`,
    ],
  )

  const [year, years, rice, growth] = [r(2013, 2021), r(2, 5), r(1200000, 4300000), r(23000, 67000)]
  // The same amount is added each year, not a share of the last harvest. 1,500,000 kg in 2015 with
  // 40,000 kg more a year gives 1,500,000 + 3 × 40,000 = 1,620,000 kg in 2018.
  const harvest = rice + years * growth
  const working = `${grouped(rice)} + ${years} × ${grouped(growth)} = ${grouped(harvest)}`
  calc(
    '4.4',
    '6',
    [
      `एक ज़िले में वर्ष ${year} में ${grouped(rice)} किग्रा चावल पैदा हुआ। उपज हर वर्ष ${grouped(growth)} किग्रा बढ़ी। वर्ष ${year + years} में कितने किलोग्राम चावल पैदा हुआ?`,
      `A district grew ${grouped(rice)} kg of rice in ${year}. Its output rose by ${grouped(growth)} kg every year. How many kilograms did it grow in ${year + years}?`,
    ],
    harvest,
    [
      `${year} से ${year + years} तक उपज ${years} बार बढ़ी। ${working} किग्रा।`,
      `From ${year} to ${year + years} there are ${years} yearly increases. So ${working} kg.`,
    ],
  )

  const long = r(4, 7)
  // Depends on the draw before it and stays below long. Starting at 2 avoids the question whether
  // 0 or 1 is the smallest one-digit number.
  const short = r(2, long - 1)
  // The greatest number with n digits is one less than 10 to the power n, and the smallest is 10
  // to the power n − 1. For 5 and 3 digits these are 99,999 and 100, with the sum 100,099.
  const extremes = [10 ** long - 1, 10 ** (short - 1)]
  calc(
    '4.4',
    '9',
    [
      `${long} अंकों की सबसे बड़ी और ${short} अंकों की सबसे छोटी संख्या का योग कितना है?`,
      `What is the sum of the greatest ${long}-digit number and the smallest ${short}-digit number?`,
    ],
    total(extremes),
    [
      `ये संख्याएँ ${grouped(extremes[0])} और ${grouped(extremes[1])} हैं। ${equation(extremes)}।`,
      `The numbers are ${grouped(extremes[0])} and ${grouped(extremes[1])}. So ${equation(extremes)}.`,
    ],
  )
}
