/*
 * Presents lines in space as two collections of bilingual rows, data only. The first fixes how a
 * direction and a line are written, and the second uses the vector form r=a+λb to measure the gap
 * between two lines and to tell meeting, parallel and skew lines apart.
 */
import type { Collection } from '../../kit/formulas'

/**
 * Direction ratios can be scaled freely, but cosines are fixed up to sign, and d>0 rules out the
 * zero direction. Ratios 1, 2, 2 give d=√9=3 and so (1/3,2/3,2/3). The angle formula expects
 * cosines: putting in the ratios (1,1,0) and (1,0,0) gives 1, while dividing by √2 gives the
 * correct 1/√2, or 45°. Its bars select the smaller angle, since reversing one line flips the sign
 * of the sum.
 */
export const threeDLines = {
  slug: 'three-d-lines',
  chapter: 11,
  name: ['दिक्-कोसाइन और रेखा के समीकरण', 'Direction cosines and equations of a line'],
  rule: [
    'दिक्-अनुपात a, b, c हों और d=√(a²+b²+c²)>0 हो, तो संगत दिक्-कोसाइन l=a/d, m=b/d और n=c/d हैं।',
    'For direction ratios a,b,c, let d=√(a²+b²+c²)>0. The corresponding direction cosines are l=a/d, m=b/d and n=c/d.',
  ],
  tip: [
    'चुनी हुई दिशा से दिक्-कोसाइनों के चिह्न तय होते हैं। दिशा उलटने पर तीनों चिह्न उलट जाते हैं।',
    'The chosen orientation fixes the signs of the direction cosines. Reversing it reverses all three signs.',
  ],
  rows: [
    [
      ['दिक्-कोसाइन l, m, n की सर्वसमिका', 'Identity satisfied by the direction cosines l,m,n'],
      'l²+m²+n²=1',
      ['(1/3,2/3,2/3) के लिए 1/9 + 4/9 + 4/9 = 1।', 'For (1/3,2/3,2/3) we get 1/9 + 4/9 + 4/9 = 1.'],
    ],
    [
      ['दो बिंदुओं से दिक्-अनुपात', 'direction ratio from two points'],
      '(x₂−x₁,y₂−y₁,z₂−z₁)',
      [
        '(1,1,2) से (3,4,6) की दिशा (3−1,4−1,6−2) = (2,3,4) है।',
        'The direction from (1,1,2) to (3,4,6) is (3−1,4−1,6−2) = (2,3,4).',
      ],
    ],
    [
      [
        'शून्येतर दिक्-अनुपातों a, b, c वाली रेखा का कार्तीय समीकरण',
        'Cartesian form of the line in nonzero direction components a,b,c',
      ],
      '(x−x₀)/a=(y−y₀)/b=(z−z₀)/c',
      [
        'बिंदु (1,2,3) और दिशा (2,1,4) से (x−1)/2 = y−2 = (z−3)/4 मिलता है। दिशा का कोई घटक शून्य हो, तो उस अक्ष का निर्देशांक अचर रहता है।',
        'The point (1,2,3) and the direction (2,1,4) give (x−1)/2 = y−2 = (z−3)/4. If a component of the direction is zero, that coordinate stays constant.',
      ],
    ],
    [
      ['स्थिति सदिश a और b वाले दो बिंदुओं से जाने वाली रेखा', 'Line from position vector a,b of two points'],
      'r=a+λ(b−a)',
      ['λ = 0 से पहला बिंदु और λ = 1 से दूसरा बिंदु मिलता है।', 'Here λ = 0 gives the first point and λ = 1 the second.'],
    ],
    [
      ['दिक्-कोसाइनों से दो रेखाओं के बीच के छोटे कोण का cos', 'Cosine of the smaller angle from direction cosines'],
      '|l₁l₂+m₁m₂+n₁n₂|',
      [
        'अक्षों की दिशाओं (1,0,0) और (0,1,0) से cos θ = 0 मिलता है, इसलिए θ = 90°।',
        'The axis directions (1,0,0) and (0,1,0) give cos θ = 0, so θ = 90°.',
      ],
    ],
  ],
} as const satisfies Collection

/**
 * Separate parameters λ and μ let each line reach a common point at its own value. The first
 * formula fails for parallel lines because b₁×b₂ is zero and the division is undefined, so the
 * second row crosses a₂−a₁ with b instead: (0,3,4)×(1,0,0) = (0,4,−3), of length 5. The
 * intersection test also needs non-parallel lines, as its product is zero for every parallel pair.
 * For the skew example, a₂−a₁=(0,0,3) and b₁×b₂=(0,0,1) give 3, which is not zero, so the lines
 * never meet.
 */
export const lineDistances = {
  slug: 'line-distances',
  chapter: 11,
  name: ['त्रिविम में दो रेखाओं के बीच की दूरी', 'distance between two lines in space'],
  rule: ['रेखाएँ r=a₁+λb₁ और r=a₂+μb₂ हैं।', 'The lines are r=a₁+λb₁ and r=a₂+μb₂.'],
  tip: [
    'दो असमांतर दिशाओं का सदिश गुणनफल दोनों पर लंब होता है। समांतर रेखाओं की दूरी का सूत्र अलग है।',
    'The cross product of two non-parallel directions is perpendicular to both. Parallel lines have a distance formula of their own.',
  ],
  rows: [
    [
      ['असमांतर रेखाओं के बीच की न्यूनतम दूरी', 'Minimum distance of non-parallel lines'],
      '|(a₂−a₁)·(b₁×b₂)| / |b₁×b₂|',
      [
        'x-अक्ष और (0,0,3) से y-अक्ष के समांतर जाने वाली रेखा के बीच उभयनिष्ठ लंब की लंबाई 3 है।',
        'The x-axis and the line through (0,0,3) parallel to the y-axis have a common perpendicular of length 3.',
      ],
    ],
    [
      ['समान दिशा b वाली समांतर रेखाओं के बीच की दूरी', 'Distance of parallel lines having same direction b'],
      '|(a₂−a₁)×b|/|b|',
      [
        '(0,0,0) और (0,3,4) से x-अक्ष की दिशा में जाने वाली रेखाओं के बीच की दूरी √(9 + 16) = 5 है।',
        'The lines along the x-direction through (0,0,0) and (0,3,4) are √(9 + 16) = 5 apart.',
      ],
    ],
    [
      ['असमांतर रेखाओं के प्रतिच्छेद की शर्त', 'Condition for intersection of non-parallel lines'],
      '(a₂−a₁)·(b₁×b₂)=0',
      [
        'x-अक्ष और y-अक्ष दोनों का आधार बिंदु मूल बिंदु ले सकते हैं। तब a₂−a₁ शून्य सदिश है, इसलिए दूरी 0 है और दोनों मूल बिंदु पर मिलते हैं।',
        'The x-axis and the y-axis can both start from the origin. Then a₂−a₁ is the zero vector, so the distance is 0 and they meet at the origin.',
      ],
    ],
    [
      ['विषमतलीय रेखाओं की पहचान', 'Recognising skew lines'],
      ['न समांतर, न प्रतिच्छेदी', 'neither parallel nor intersecting'],
      [
        'x-अक्ष और z=3 पर y-अक्ष के समांतर रेखा न मिलती हैं और न समांतर हैं, इसलिए वे विषमतलीय हैं।',
        'The x-axis and the line at z=3 parallel to the y-axis neither meet nor run parallel, so they are skew.',
      ],
    ],
  ],
} as const satisfies Collection
