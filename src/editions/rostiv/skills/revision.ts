/*
 * Makes review exercises on place value, change from a purchase and division with a remainder. The
 * skills choose the parts of a calculation first and build the given numbers from them, so the
 * answers come out whole and no step goes below zero. Wrong answers that come from a likely slip
 * stand before those of nearby, which fill up the choices when some coincide. The written tasks do
 * the same from x, y and level without drawing anything.
 */
import type { Pair } from '../../../common/text'
import { nearby, type Skill, type SkillTask, solved } from './skill'

/**
 * The index is the power of ten, so places[2] belongs to the weight 100. The order must match the
 * digits array in place, which also begins with the ones.
 */
const places: readonly Pair[] = [
  ['इकाई', 'ones'],
  ['दहाई', 'tens'],
  ['सैकड़े', 'hundreds'],
  ['हज़ार', 'thousands'],
]

const place: Skill = {
  slug: 'revision-place',
  name: ['स्थानमान की दोहराई', 'Review place value'],
  rule: ['हर स्थान का मान अपने दाईं ओर के स्थान का दस गुना होता है।', 'Each place is worth ten times the place on its right.'],
  ask(r, level) {
    // The ones come first. The hundreds, and the thousands from level 2 on, start at 1, so the
    // number never begins with a zero and keeps its three or four digits.
    const digits = [r(0, 9), r(0, 9), r(1, 9), ...(level < 2 ? [] : [r(1, 9)])]
    // With no start value, the last entry, the highest digit, begins the sum: [4, 0, 7] goes 7,
    // 70, 704.
    const number = digits.reduceRight((higher, digit) => 10 * higher + digit)
    const asked = r(0, digits.length - 1)
    const digit = digits[asked]
    const weight = 10 ** asked
    // May be 0, as with the tens of 704. The wrong answers 0 and 10 × 0 then equal the answer and
    // drop out, and the choices become 0, 10, 1 and 2.
    const value = digit * weight
    const [hi, en] = places[asked]
    return solved(
      [
        `${number} में ${hi} के स्थान पर जो अंक है, उसका मान कितना है?`,
        `What is the value of the digit in the ${en} place in ${number}?`,
      ],
      value,
      [digit, weight, 10 * digit, value + weight, ...nearby(value)],
      [
        [
          `दाईं ओर से गिनें। ${hi} के स्थान पर अंक ${digit} है।`,
          `Count from the right. The digit in the ${en} place is ${digit}.`,
        ],
        [`इस स्थान पर एक का मान ${weight} होता है।`, `One unit in this place is worth ${weight}.`],
        `${digit} × ${weight} = ${value}`,
      ],
    )
  },
}

const shopping: Skill = {
  slug: 'revision-shopping',
  name: ['खरीदारी और बची रकम', 'Shopping and change'],
  rule: ['कुल कीमत निकालें और उसे दी गई रकम में से घटाएँ।', 'Find the total cost and subtract it from the amount paid.'],
  ask(r, level) {
    const count = r(2, 5 + 3 * level)
    const price = r(4, 12 + 9 * level)
    const extra = r(5, 40 + 20 * level)
    const cost = count * price
    // The change is drawn first and added to the cost, so the payment always covers it. For 3
    // notebooks at ₹12 with ₹14 change, the cost is 36 and the payment 50. The wrong answer 50 −
    // 12 = 38 pays for one notebook only.
    const paid = cost + extra
    return solved(
      [
        `एक कॉपी ₹${price} की है। रोहन ₹${paid} देकर ${count} कॉपियाँ खरीदता है। उसे कितने रुपये वापस मिलेंगे?`,
        `One notebook costs ₹${price}. Rohan pays ₹${paid} for ${count} notebooks. How many rupees should he get back?`,
      ],
      extra,
      [paid - price, cost, ...nearby(extra)],
      [
        [
          `${count} कॉपियों की कीमत ${count} × ₹${price} = ₹${cost} है।`,
          `The notebooks cost ${count} × ₹${price} = ₹${cost}.`,
        ],
        [`वापस मिलेंगे: ₹${paid} − ₹${cost} = ₹${extra}।`, `The change is ₹${paid} − ₹${cost} = ₹${extra}.`],
      ],
    )
  },
}

const sharing: Skill = {
  slug: 'revision-sharing',
  name: ['बराबर बाँटना और शेष', 'Sharing with a remainder'],
  rule: ['कुल चीज़ें = समूहों की संख्या × हर समूह का हिस्सा + शेष।', 'Total items = number of groups × each share + remainder.'],
  ask(r, level) {
    const groups = r(2, 5 + 2 * level)
    const share = r(2, 8 + 8 * level)
    // Staying between 1 and groups − 1 makes this the true remainder and never zero. The range
    // needs at least two groups. With 4 groups, a share of 5 and 3 left over, the total is 23.
    const remainder = r(1, groups - 1)
    const given = share * groups
    const total = given + remainder
    return solved(
      [
        `${total} मोती ${groups} बच्चों में बराबर बाँटने हैं। हर बच्चे को बराबर और ज़्यादा से ज़्यादा मोती देने के बाद कितने बचेंगे?`,
        `Share ${total} beads equally among ${groups} children. How many remain after giving each child the largest possible equal share?`,
      ],
      remainder,
      [share, groups, ...nearby(remainder)],
      [
        [
          `हर बच्चे को ${share} मोती मिलते हैं, यानी ${groups} × ${share} = ${given} मोती बँट जाते हैं।`,
          `Each child receives ${share} beads, so ${groups} × ${share} = ${given} beads are shared.`,
        ],
        [
          `शेष: ${total} − ${given} = ${remainder}। यह ${groups} से कम है, इसलिए और नहीं बाँट सकते।`,
          `The remainder is ${total} − ${given} = ${remainder}. It is less than ${groups}, so no more can be shared.`,
        ],
      ],
    )
  },
}

export const skills: readonly Skill[] = [place, shopping, sharing]

export const tasks: readonly SkillTask[] = [
  [
    'revision-shop',
    'word',
    (x, y, level) => {
      const boxes = x + 1
      const each = y + 4 + 10 * level
      // Always less than the contents of one box, so some pencils are left. For x = 3, y = 5 and
      // level 1, 4 boxes of 19 make 76, and 76 − 6 leaves 70.
      const used = y + 1
      const all = boxes * each
      return {
        question: [
          `एक कक्षा में रंगीन पेंसिलों के ${boxes} डिब्बे हैं और हर डिब्बे में ${each} पेंसिलें हैं। शिक्षिका ${used} पेंसिलें बाँट देती हैं। दो चरणों में पता करें कि कितनी पेंसिलें बचीं।`,
          `A class has ${boxes} boxes of ${each} coloured pencils each. The teacher hands out ${used} pencils. Find the number left in two steps.`,
        ],
        solution: [
          `पहला चरण: ${boxes} × ${each} = ${all} पेंसिलें थीं। दूसरा चरण: ${all} − ${used} = ${all - used} पेंसिलें बचीं।`,
          `First step: ${boxes} × ${each} = ${all} pencils in all. Second step: ${all} − ${used} = ${all - used} pencils are left.`,
        ],
      }
    },
  ],
  [
    'revision-share',
    'calculate',
    (x, y, level) => {
      const size = x + 1
      const packets = y + 10 * level
      // The modulus equals x, so x must be at least 1. The result lies from 1 to size − 1, which
      // keeps the packets full and the remainder valid. For x = 4, y = 6 and level 0, the size is
      // 5, 6 packets are full, 3 biscuits are left and the total is 33.
      const left = 1 + (y % (size - 1))
      const total = size * packets + left
      return {
        question: [
          `${total} बिस्कुट पैकेटों में रखने हैं, हर पैकेट में ${size}। कितने पैकेट पूरे भरेंगे और कितने बिस्कुट बचेंगे? गुणा करके अपना उत्तर जाँचें।`,
          `Pack ${total} biscuits in packets of ${size}. Find the number of full packets and the number of biscuits left. Check your answer by multiplication.`,
        ],
        solution: [
          `पूरे भरे पैकेट: ${packets}। बचे हुए बिस्कुट: ${left}। जाँच: ${size} × ${packets} + ${left} = ${total}।`,
          `Full packets: ${packets}. Biscuits left: ${left}. Check: ${size} × ${packets} + ${left} = ${total}.`,
        ],
      }
    },
  ],
]
