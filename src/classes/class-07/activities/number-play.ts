/*
 * Builds five tasks on patterns and structure in whole numbers: parity, a staircase count,
 * Euclid's method, HCF with LCM, and a digit puzzle. Two of them compute lists, the staircase
 * through routes and the puzzle through a filter, and print them joined by commas. The other three
 * use multiples of one factor, chosen so that the algebra or the division steps written in the
 * texts hold for every positive whole input.
 */
import { type ActivityRow, scaled } from '../../kit/activities'
import { upTo } from '../../kit/numbers'

export const oddNumbers: ActivityRow = [
  'm7-parity-proof',
  'proof',
  { ncert: 6 },
  n => {
    // Two neighbouring odd numbers, which are the forms 2a + 1 and 2b + 1 of the proof with a = n
    // and b = n + 1. For n = 4 they are 9 and 11, with the even sum 20 and the odd product 99.
    const [first, second] = [2 * n + 1, 2 * n + 3]
    return {
      question: [
        `विषम संख्याओं ${first} और ${second} का योग और गुणनफल निकालें। फिर विषम संख्याओं को 2a + 1 और 2b + 1 लिखकर सिद्ध करें कि दो विषम संख्याओं का योग हमेशा सम और गुणनफल हमेशा विषम होता है।`,
        `Find the sum and the product of the odd numbers ${first} and ${second}. Then write odd numbers as 2a + 1 and 2b + 1 to prove that the sum of two odd numbers is always even and their product is always odd.`,
      ],
      solution: [
        `${first} + ${second} = ${first + second} सम है और ${first} × ${second} = ${first * second} विषम है। a और b कोई भी पूर्ण संख्याएँ हों, तो (2a + 1) + (2b + 1) = 2(a + b + 1) है, जो 2 का गुणज है, यानी सम है। (2a + 1)(2b + 1) = 4ab + 2a + 2b + 1 = 2(2ab + a + b) + 1 है, जो एक सम संख्या से 1 ज़्यादा है, यानी विषम है।`,
        `${first} + ${second} = ${first + second} is even and ${first} × ${second} = ${first * second} is odd. For any whole numbers a and b, (2a + 1) + (2b + 1) = 2(a + b + 1), which is a multiple of 2 and so even. (2a + 1)(2b + 1) = 4ab + 2a + 2b + 1 = 2(2ab + a + b) + 1, which is 1 more than an even number and so odd.`,
      ],
    }
  },
]

/** In how many ways 0, 1, 2, … stairs can be climbed by steps of one or two. */
function routes(stairs: number): number[] {
  // The two seeds are the single ways to climb 0 and 1 stairs. The last step is either 1 or 2
  // stairs, so each later count adds the two before it, and 5 stairs give 1, 1, 2, 3, 5, 8. The
  // loop has to run upwards from 2, because each push must land at index stair and reads the
  // entries just below it.
  const counts = [1, 1]
  for (const stair of upTo(stairs, 2)) counts.push(counts[stair - 1] + counts[stair - 2])
  return counts
}

export const staircase: ActivityRow = [
  'm7-staircase-recurrence',
  'reasoning',
  { ncert: 6 },
  n => {
    // Keeps the staircase between 3 and 8 stairs, so the table has at least two entries that are
    // sums, as the question about the third number needs. n = 8 gives 5 stairs, and n = 5 gives
    // the longest case of 8.
    const stairs = (n % 6) + 3
    // The index is the number of stairs, so counts[stairs] is the last entry and the answer: 8
    // ways for 5 stairs, 34 for 8.
    const counts = routes(stairs)
    // The table runs from 0 to stairs and so has stairs + 1 entries, at most 9. That equals the
    // first number in room, so a longer staircase would call for a look at that number too.
    return {
      room: [9, 1],
      question: [
        `आप एक बार में 1 या 2 सीढ़ियाँ चढ़ सकते हैं। ${stairs} सीढ़ियाँ कितने तरीकों से चढ़ सकते हैं? 0 से ${stairs} सीढ़ियों तक के तरीकों की सारणी बनाएँ। तीसरी संख्या से लेकर हर संख्या अपने से पहले की 2 संख्याओं का योग क्यों है?`,
        `You climb stairs by 1 or 2 at a time. In how many ways can you climb ${stairs} stairs? Make a table of the ways for 0 to ${stairs} stairs. From the third number on, why is each number the sum of the 2 numbers before it?`,
      ],
      solution: [
        `0 सीढ़ी के लिए 1 ही तरीका है: कोई कदम न लेना। 1 सीढ़ी के लिए भी 1 तरीका है। सारणी की संख्याएँ ${counts.join(', ')} हैं। इसलिए ${stairs} सीढ़ियाँ ${counts[stairs]} तरीकों से चढ़ सकते हैं। आखिरी कदम 1 सीढ़ी का हो, तो उससे पहले 1 सीढ़ी कम चढ़नी होती है। वह 2 सीढ़ियों का हो, तो 2 सीढ़ियाँ कम। ये तरीके अलग-अलग हैं, इसलिए पिछली 2 संख्याएँ जुड़ती हैं।`,
        `For 0 stairs there is 1 way: to take no step. For 1 stair there is also 1 way. The table reads ${counts.join(', ')}. So ${stairs} stairs can be climbed in ${counts[stairs]} ways. If the last step is 1 stair, you have 1 stair less to climb before it. If it is 2 stairs, you have 2 stairs less. These ways are all different, so the 2 numbers before are added.`,
      ],
    }
  },
]

export const largestTile: ActivityRow = [
  'm7-euclid-tiles',
  'calculate',
  { ncert: 11 },
  (n, level) => {
    const a = scaled(n, level)
    // The ratio 8 to 5 fixes the whole course of the division: the remainders are 3a, 2a, a and
    // then 0, and each quotient before the last is 1. The solution spells out these four steps, so
    // another ratio would need new text. For a = 4 the sides are 32 and 20, the remainders 12, 8,
    // 4 and 0, the tile side 4 cm, and the count is still 8 × 5 = 40.
    const [length, width] = [8 * a, 5 * a]
    return {
      question: [
        `${length} सेमी लंबे और ${width} सेमी चौड़े आयत को बराबर वर्गाकार टाइलों से पूरा ढकना है। कोई टाइल काटनी नहीं है। यूक्लिड की विधि से सबसे बड़ी टाइल की भुजा निकालें। कितनी टाइलें लगेंगी?`,
        `A rectangle ${length} cm long and ${width} cm wide is to be covered with equal square tiles. No tile may be cut. Use Euclid’s method to find the side of the largest such tile. How many tiles are needed?`,
      ],
      solution: [
        `टाइल की भुजा से लंबाई और चौड़ाई, दोनों पूरी-पूरी विभाजित होनी चाहिए। इसलिए सबसे बड़ी भुजा उनका म.स.प. है। बड़ी संख्या को छोटी से भाग दें, फिर छोटी संख्या को शेषफल से, और इसी तरह आगे: ${length} = ${width} + ${3 * a}, ${width} = ${3 * a} + ${2 * a}, ${3 * a} = ${2 * a} + ${a} और ${2 * a} = 2 × ${a} होता है। शेषफल 0 आने से ठीक पहले का शेषफल ${a} है, इसलिए म.स.प. ${a} है और टाइल की भुजा ${a} सेमी है। लंबाई में 8 और चौड़ाई में 5 टाइलें आएँगी। कुल 8 × 5 = 40 टाइलें लगेंगी।`,
        `The side of the tile must divide both the length and the width. So the largest side is their HCF. Divide the larger number by the smaller, then the smaller by the remainder, and so on: ${length} = ${width} + ${3 * a}, ${width} = ${3 * a} + ${2 * a}, ${3 * a} = ${2 * a} + ${a} and ${2 * a} = 2 × ${a}. The last remainder before 0 is ${a}, so the HCF is ${a} and the tile has a side of ${a} cm. There are 8 tiles along the length and 5 along the width. That makes 8 × 5 = 40 tiles.`,
      ],
    }
  },
]

export const productOfTwo: ActivityRow = [
  'm7-common-multiple-reason',
  'reasoning',
  { ncert: 11 },
  n => {
    // The numbers are 2n × 3 and 2n × 5, and 3 and 5 have no common factor above 1, so 2n is the
    // HCF and 2n × 3 × 5 the LCM. For n = 3 this gives 18, 30, 6 and 90, with 6 × 90 = 18 × 30 =
    // 540. The HCF is at least 2 for every positive n, which the last sentence of the solution
    // needs.
    const [first, second, hcf, lcm] = [6 * n, 10 * n, 2 * n, 30 * n]
    return {
      question: [
        `${first} और ${second} का म.स.प. और ल.स.प. निकालें। जाँचें कि म.स.प. × ल.स.प. दोनों संख्याओं के गुणनफल के बराबर है। क्या दो संख्याओं का गुणनफल हमेशा उनका ल.स.प. होता है?`,
        `Find the HCF and the LCM of ${first} and ${second}. Check that HCF × LCM equals the product of the two numbers. Is the product of two numbers always their LCM?`,
      ],
      solution: [
        `${first} = ${hcf} × 3 और ${second} = ${hcf} × 5 है। 3 और 5 का सार्व गुणनखंड केवल 1 है, इसलिए म.स.प. ${hcf} और ल.स.प. ${hcf} × 3 × 5 = ${lcm} है। ${hcf} × ${lcm} = ${hcf * lcm} और ${first} × ${second} = ${first * second} बराबर हैं। गुणनफल तभी ल.स.प. होता है, जब म.स.प. 1 हो। यहाँ म.स.प. ${hcf} है, इसलिए गुणनफल ल.स.प. से बड़ा है।`,
        `${first} = ${hcf} × 3 and ${second} = ${hcf} × 5. The only common factor of 3 and 5 is 1, so the HCF is ${hcf} and the LCM is ${hcf} × 3 × 5 = ${lcm}. ${hcf} × ${lcm} = ${hcf * lcm} and ${first} × ${second} = ${first * second} are equal. The product is the LCM only when the HCF is 1. Here the HCF is ${hcf}, so the product is larger than the LCM.`,
      ],
    }
  },
]

export const hiddenDigits: ActivityRow = [
  'm7-cryptarithm-place-value',
  'reasoning',
  { ncert: 6 },
  n => {
    // Digit sums run from 5 to 13, and each has at least four solutions. The question prints 11
    // times the sum, since AB + BA = 11(A + B).
    const sum = (n % 9) + 5
    // Tries each first digit and takes the second as what is left of the sum. The filter drops a
    // second digit outside 1 to 9 and equal pairs: a sum of 6 leaves 15, 24, 42 and 51 without 33,
    // and a sum of 13 starts at 49. Only b is tested, so the list relies on upTo(9) giving a from
    // 1 to 9. Joining without a separator is right because both are single digits.
    const found = upTo(9)
      .map(a => [a, sum - a])
      .filter(([a, b]) => b >= 1 && b <= 9 && b !== a)
      .map(digits => digits.join(''))
    return {
      question: [
        `A और B दो अलग-अलग अंक हैं और उनमें से कोई भी 0 नहीं है। दो अंकों की संख्याओं AB और BA का योग ${11 * sum} है। AB के सभी संभव मान निकालें।`,
        `A and B are two different digits, and neither is 0. The two-digit numbers AB and BA add up to ${11 * sum}. Find all possible values of AB.`,
      ],
      solution: [
        `AB का मान 10A + B है और BA का मान 10B + A है। योग 11A + 11B = 11(A + B) = ${11 * sum} है, इसलिए A + B = ${sum} है। AB के संभव मान ${found.join(', ')} हैं। जाँच के लिए हर संख्या में उसके अंक उलटकर बनी संख्या जोड़ें।`,
        `The value of AB is 10A + B, and that of BA is 10B + A. The sum is 11A + 11B = 11(A + B) = ${11 * sum}, so A + B = ${sum}. AB can be ${found.join(', ')}. To check, add to each number the one with its digits reversed.`,
      ],
    }
  },
]
