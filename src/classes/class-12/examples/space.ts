/*
 * Builds practice cards on lines in space: their directions and equations, the angle between two
 * of them and the distance between them. Each card is a function of n, with coordinates picked so
 * that roots and cross products stay simple. The intermediate vectors are typed into the steps and
 * not computed, so they have to be worked out again when a point or a direction changes.
 */
import type { Cards } from '../../kit/examples'
import type * as formulas from '../formulas/space'

/**
 * In several cards n cancels, so the answer is a fixed text. The ratios (n,2n,2n) have the length
 * √(9n²)=3n, which leaves (1/3,2/3,2/3); this needs n>0. In "(l,m,n)" the letter n is the third
 * direction cosine and not the parameter. P and Q differ by (1,2,3) for every n. In the angle card
 * u and v are already scaled to length 1, so their product is the cosine itself.
 */
export const threeDLines: Cards<typeof formulas.threeDLines> = [
  n => ({
    question: [
      `एक रेखा के दिक्-अनुपात (${n},${2 * n},${2 * n}) हैं। उसके दिक्-कोसाइन ज्ञात करें।`,
      `A line has the direction ratios (${n},${2 * n},${2 * n}). Find its direction cosines.`,
    ],
    answer: '(1/3,2/3,2/3)',
    steps: [
      `d=√(${n}²+${2 * n}²+${2 * n}²)=${3 * n}`,
      `(l,m,n)=(${n}/${3 * n},${2 * n}/${3 * n},${2 * n}/${3 * n})`,
      '1/9+4/9+4/9=1',
    ],
  }),
  n => ({
    question: [
      `बिंदुओं (${n},1,2) और (${2 * n},${n + 1},${n + 2}) से जाने वाली रेखा के दिक्-अनुपात ज्ञात करें।`,
      `Find the direction ratios of the line through (${n},1,2) and (${2 * n},${n + 1},${n + 2}).`,
    ],
    answer: `(${n},${n},${n})`,
    steps: [
      [
        'दूसरे बिंदु के निर्देशांकों में से पहले बिंदु के निर्देशांक घटाएँ।',
        'Subtract the coordinates of the first point from those of the second.',
      ],
      `(${2 * n}−${n},${n + 1}−1,${n + 2}−2)`,
      [
        `(${n},${n},${n}) मिलता है। इनके समानुपाती (1,1,1) भी दिक्-अनुपात हैं।`,
        `This gives (${n},${n},${n}). The proportional (1,1,1) are direction ratios too.`,
      ],
    ],
  }),
  n => ({
    question: [
      `बिंदु (${n},1,2) से (2,3,4) की दिशा में जाने वाली रेखा का कार्तीय समीकरण लिखें।`,
      `Write the Cartesian equation of the line through (${n},1,2) with the direction (2,3,4).`,
    ],
    answer: `(x−${n})/2=(y−1)/3=(z−2)/4`,
    steps: [
      `x=${n}+2λ; y=1+3λ; z=2+4λ`,
      ['हर समीकरण से λ का मान लिखें।', 'Solve each equation for λ.'],
      [
        'तीनों में λ वही है, इसलिए उन्हें बराबर रखें। कोई हर शून्य नहीं है।',
        'It is the same λ in all three, so set them equal. No denominator is zero.',
      ],
    ],
  }),
  n => ({
    question: [
      `P=(${n},0,0) और Q=(${n + 1},2,3) से जाने वाली रेखा का एक सदिश समीकरण लिखें।`,
      `Write a vector equation of the line through P=(${n},0,0) and Q=(${n + 1},2,3).`,
    ],
    answer: `r=(${n},0,0)+λ(1,2,3)`,
    steps: [
      'Q−P=(1,2,3)',
      'r=P+λ(Q−P)',
      ['जाँच: λ = 0 से P और λ = 1 से Q मिलता है।', 'Check: λ = 0 gives P, and λ = 1 gives Q.'],
    ],
  }),
  n => ({
    question: [
      `दो रेखाओं की दिशाएँ (${n},0,0) और (${n},${n},0) हैं। उनके बीच के न्यून कोण θ के लिए cos θ ज्ञात करें।`,
      `Two lines have the directions (${n},0,0) and (${n},${n},0). Find cos θ for the smaller angle θ between them.`,
    ],
    answer: '1/√2',
    steps: [
      'u=(1,0,0), v=(1/√2,1/√2,0)',
      'u·v=1/√2',
      [
        'न्यून कोण के लिए निरपेक्ष मान लें: 1/√2, यानी 45° का कोण।',
        'For the smaller angle take the absolute value: 1/√2, an angle of 45°.',
      ],
    ],
  }),
]

/**
 * The parallel lines use the triple 3, 4, 5 to get a whole distance: for n=2 the offset is
 * (0,6,8), its cross product with (1,0,0) is (0,8,−6), and √(64+36)=10. The first and the last
 * card use the same two lines, once for their distance n and once to show that they are skew. Both
 * statements need n≠0, since at n=0 the lines would meet at the origin. The third card is the
 * contrast, with lines that do meet and so have the distance 0.
 */
export const lineDistances: Cards<typeof formulas.lineDistances> = [
  n => ({
    question: [
      `L₁: r=(0,0,0)+t(1,0,0) और L₂: r=(0,0,${n})+s(0,1,0) के बीच की न्यूनतम दूरी ज्ञात करें।`,
      `Find the shortest distance between L₁: r=(0,0,0)+t(1,0,0) and L₂: r=(0,0,${n})+s(0,1,0).`,
    ],
    answer: n,
    steps: ['b₁×b₂=(0,0,1)', `(a₂−a₁)·(b₁×b₂)=${n}`, `d=|${n}|/1=${n}`],
  }),
  n => ({
    question: [
      `x-अक्ष के समांतर दो रेखाएँ (0,0,0) और (0,${3 * n},${4 * n}) से जाती हैं। उनके बीच की दूरी ज्ञात करें।`,
      `Two lines parallel to the x-axis pass through (0,0,0) and (0,${3 * n},${4 * n}). Find the distance between them.`,
    ],
    answer: 5 * n,
    steps: [
      `b=(1,0,0), a₂−a₁=(0,${3 * n},${4 * n})`,
      `(a₂−a₁)×b=(0,${4 * n},−${3 * n})`,
      `d=√(${16 * n * n}+${9 * n * n})/1=${5 * n}`,
    ],
  }),
  n => ({
    question: [
      `एक रेखा (${n},0,0) से y-अक्ष के समांतर जाती है। वह x-अक्ष से कहाँ मिलती है?`,
      `A line through (${n},0,0) is parallel to the y-axis. Where does it meet the x-axis?`,
    ],
    answer: `(${n},0,0)`,
    steps: [
      `L₁=(t,0,0), L₂=(${n},s,0)`,
      `t=${n}, s=0`,
      [
        'दिशाएँ समांतर नहीं हैं और एक उभयनिष्ठ बिंदु है, इसलिए रेखाओं के बीच की दूरी शून्य है।',
        'The directions are not parallel and there is a common point, so the distance between the lines is zero.',
      ],
    ],
  }),
  n => ({
    question: [
      `क्या x-अक्ष और r=(0,0,${n})+s(0,1,0) विषमतलीय रेखाएँ हैं?`,
      `Are the x-axis and r=(0,0,${n})+s(0,1,0) skew lines?`,
    ],
    answer: ['हाँ', 'Yes'],
    steps: [
      ['दिशाएँ (1,0,0) और (0,1,0) समांतर नहीं हैं।', 'The directions (1,0,0) and (0,1,0) are not parallel.'],
      [`पहली रेखा पर हर जगह z = 0 है और दूसरी पर z = ${n}।`, `On the first line z is always 0, on the second it is ${n}.`],
      [
        'इसलिए वे मिल नहीं सकतीं और समांतर भी नहीं हैं। ऐसी रेखाएँ विषमतलीय कहलाती हैं।',
        'So they cannot meet, and they are not parallel either: they are skew.',
      ],
    ],
  }),
]
