/*
 * Makes the olympiad paper's reasoning puzzles and the drawing of the tiled floor. Each puzzle
 * starts from the hidden answer or its parts and derives the given facts from them, so that every
 * question has a whole-number solution. The intermediate values are kept in variables because the
 * worked solution quotes them step by step. The drawing reads the rows and columns from the
 * English question, and so depends on its exact wording.
 */
import { figure } from '../../../classes/kit/draw'
import { reads } from '../../../classes/kit/drawings/reading'
import { grid } from '../../../classes/kit/drawings/tasks'
import { numberQuiz } from '../../../classes/kit/frames/junior'
import type { PaperSkill } from './skill'

const feet: PaperSkill = {
  slug: 'feet',
  type: 'reasoning',
  name: ['पैर गिनकर पशु पहचानें', 'Counting legs to identify animals'],
  rule: [
    'पहले हर पशु के दो पैर गिनें। बची हुई हर जोड़ी एक खरगोश की है।',
    'Count two legs for each animal first. Every remaining pair belongs to a rabbit.',
  ],
  // The animals are drawn first and the totals follow: 5 hens and 3 rabbits give 8 heads and 22
  // legs. Two legs a head account for 16, the other 6 are the rabbits' second pairs, and 6 ÷ 2 =
  // 3. The wrong answers are the hens (5), the heads (8) and the extra legs not yet halved (6).
  ask(r, level) {
    const hens = r(2, 12 + 5 * level)
    const rabbits = r(2, 14 + 5 * level)
    const heads = hens + rabbits
    const legs = 2 * hens + 4 * rabbits
    const extra = 2 * rabbits
    return numberQuiz(
      [
        `एक बाड़े में केवल मुर्गियाँ और खरगोश हैं। कुल ${heads} सिर और ${legs} पैर हैं। हर मुर्गी के 2 और हर खरगोश के 4 पैर हैं। खरगोश कितने हैं?`,
        `A pen contains only hens and rabbits. There are ${heads} heads and ${legs} legs. Each hen has 2 legs and each rabbit has 4. How many rabbits are there?`,
      ],
      rabbits,
      [hens, heads, extra],
      [
        `हर पशु के दो पैर गिनें: ${heads} × 2 = ${2 * heads}। बाकी पैर: ${legs} − ${2 * heads} = ${extra}। हर खरगोश के दो पैर और होते हैं, इसलिए खरगोश ${extra} ÷ 2 = ${rabbits} हैं।`,
        `Count two legs for each animal: ${heads} × 2 = ${2 * heads}. The extra legs are ${legs} − ${2 * heads} = ${extra}. Each rabbit has two extra legs, so there are ${extra} ÷ 2 = ${rabbits} rabbits.`,
      ],
    )
  },
}

const tileBorder: PaperSkill = {
  slug: 'tile-border',
  type: 'reasoning',
  name: ['कोने दो बार गिने बिना टाइलें गिनें', 'Counting a tiled border'],
  rule: [
    'सबसे ऊपर और सबसे नीचे की पूरी पंक्तियाँ गिनें। बाकी हर पंक्ति में केवल दोनों सिरों की टाइलें गिनें।',
    'Count the entire top and bottom rows. In each remaining row count only the two end tiles.',
  ],
  // For 5 rows of 8 tiles, the top and bottom hold 16 and the 3 middle rows add 2 each, so 22 are
  // painted. The wrong answers are 26 (the four corners counted twice), 40 (the whole floor) and
  // 18 (the unpainted inside).
  ask(r, level) {
    const rows = r(3, 12 + 2 * level)
    const columns = r(4, 14 + 3 * level)
    // With at least 3 rows there is a middle row to count, and with at least 4 columns its two end
    // tiles are distinct and have unpainted tiles between them.
    const middle = rows - 2
    const [ends, full] = [2 * middle, 2 * columns]
    const border = full + ends
    return numberQuiz(
      [
        `एक आयताकार फ़र्श पर टाइलों की ${rows} पंक्तियाँ हैं और हर पंक्ति में ${columns} टाइलें हैं। केवल बाहरी किनारे को छूने वाली टाइलें रंगी गई हैं। कितनी टाइलें रंगी गई हैं?`,
        `A rectangular floor has ${rows} rows of ${columns} tiles each. Only the tiles touching the outside edge are painted. How many tiles are painted?`,
      ],
      border,
      [full + 2 * rows, rows * columns, middle * (columns - 2)],
      [
        `ऊपर और नीचे की पंक्तियों में 2 × ${columns} = ${full} टाइलें हैं। बीच की पंक्तियाँ: ${rows} − 2 = ${middle}। हर एक में सिरों की 2 टाइलें: 2 × ${middle} = ${ends}। कुल: ${full} + ${ends} = ${border}।`,
        `The top and bottom rows hold 2 × ${columns} = ${full} tiles. Middle rows: ${rows} − 2 = ${middle}. Two end tiles in each: 2 × ${middle} = ${ends}. The total is ${full} + ${ends} = ${border}.`,
      ],
    )
  },
}

const missingScore: PaperSkill = {
  slug: 'missing-score',
  type: 'data',
  name: ['बराबर कुल अंकों की पहेली', 'Equal team totals'],
  rule: [
    'दोनों के कुल अंक बराबर रखें। जिस टीम के एक दौर के अंक पता नहीं हैं, कुल में से उसके दिए हुए अंक घटाएँ।',
    'Use equal final totals. Subtract the known score of the team with the missing value.',
  ],
  // Blue's 20 and 15 make 35, and Green's first round is 20 + 4 = 24, so Green needs 11. The wrong
  // answers are 19 (the lead added instead of taken off), 15 (Blue's own second score) and 35 (the
  // total).
  ask(r, level) {
    const first = r(12, 30 + 15 * level)
    const next = r(11, 36 + 8 * level)
    const lead = r(2, 9)
    const other = first + lead
    const total = first + next
    // Equals `next - lead`. As `next` is at least 11 and `lead` at most 9, the missing score is
    // never below 2.
    const missing = total - other
    return numberQuiz(
      [
        `नीली टीम ने दो दौर में ${first} और ${next} अंक पाए। हरी टीम ने पहले दौर में ${other} अंक पाए। अंत में दोनों टीमें बराबर रहीं। हरी टीम ने दूसरे दौर में कितने अंक पाए?`,
        `Blue scores ${first} and ${next} points in two rounds. Green scores ${other} in round one. The teams finish tied. How many points did Green score in round two?`,
      ],
      missing,
      [next + lead, next, total],
      [
        `नीली टीम के कुल अंक: ${first} + ${next} = ${total}। हरी टीम के कुल अंक भी इतने ही हैं। दूसरे दौर के अंक: ${total} − ${other} = ${missing}।`,
        `Blue's total is ${first} + ${next} = ${total}. Green needs the same total. Its second score is ${total} − ${other} = ${missing}.`,
      ],
    )
  },
}

const repeatBead: PaperSkill = {
  slug: 'repeat-bead',
  type: 'reasoning',
  name: ['दोहराती माला में मोतियों की गिनती', 'Counting beads in repeating blocks'],
  rule: [
    'पहले पूरे समूह गिनें। फिर अधूरे समूह के मोती भी जोड़ें।',
    'Count the complete groups first. Then include the beads in the unfinished group.',
  ],
  // With 3 red and 4 blue beads, 5 full blocks and a tail of 2, the count is 5 × 7 + 2 = 37. The
  // full blocks hold 15 red beads and the tail adds 2, which makes 17.
  ask(r, level) {
    const red = r(2, 5 + level)
    const blue = r(2, 5 + level)
    const blocks = r(3, 14 + 3 * level)
    const block = red + blue
    // Stays between 1 and one less than a block, so there is always an unfinished block and it
    // never amounts to a full one.
    const tail = r(1, block - 1)
    const total = blocks * block + tail
    // Red beads open each block, so the tail is red until they run out: with 3 red, a tail of 2
    // adds 2 and a tail of 5 adds only 3.
    const extra = Math.min(red, tail)
    const full = blocks * red
    const answer = full + extra
    return numberQuiz(
      [
        `एक माला ${red} लाल मोतियों से शुरू होती है। उनके बाद ${blue} नीले मोती आते हैं और यही समूह दोहराया जाता है। पहले ${total} मोतियों में कितने लाल हैं?`,
        `A necklace starts with ${red} red beads followed by ${blue} blue beads and repeats this block. How many of the first ${total} beads are red?`,
      ],
      answer,
      [full, blocks * blue + Math.max(0, tail - red), full + red, total],
      [
        `एक समूह में ${red} + ${blue} = ${block} मोती हैं। ${total} = ${blocks} × ${block} + ${tail}। पूरे समूहों में ${blocks} × ${red} = ${full} लाल मोती हैं। अधूरे समूह में भी लाल मोती पहले आते हैं, इसलिए ${extra} और जोड़ें। कुल: ${full} + ${extra} = ${answer}।`,
        `One block has ${red} + ${blue} = ${block} beads. The count is ${total} = ${blocks} × ${block} + ${tail}. The full blocks hold ${blocks} × ${red} = ${full} red beads. Red comes first in the unfinished block too, which adds ${extra}. In all, ${full} + ${extra} = ${answer}.`,
      ],
    )
  },
}

export const olympiad: readonly PaperSkill[] = [feet, tileBorder, missingScore, repeatBead]

/** The floor of a question, with no tile marked. */
export const tileDiagram = reads(/has (\d+) rows of (\d+) tiles/, (rows, columns) => {
  // The largest square tile that keeps the floor within 255 by 110, but never above 22, so that
  // small floors are not blown up. For 5 rows of 8 the side is 22 and the floor 176 by 110; the
  // offsets below then centre it in a space of 300 by 130, at 62 and 10.
  const cell = Math.min(110 / rows, 255 / columns, 22)
  return figure(
    `${rows} पंक्तियों और ${columns} स्तंभों की टाइलों का फ़र्श।`,
    `A floor of tiles in ${rows} rows and ${columns} columns.`,
    grid((300 - columns * cell) / 2, (130 - rows * cell) / 2, columns, rows, cell),
  )
})
