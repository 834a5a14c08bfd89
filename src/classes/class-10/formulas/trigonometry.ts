/*
 * Holds two sets of trigonometry cards as constant data, one for identities between the ratios and
 * one for heights and distances. Both use the same row order of prompt, answer and worked example;
 * three height rows go on with a numeric question and its answer. The assertion as const keeps the
 * literal strings in the types, and satisfies checks the shape against Collection at compile time
 * without widening them.
 */
import type { Collection } from '../../kit/formulas'

/**
 * The examples all fit one angle, with sin θ = 3/5, cos θ = 4/5 and tan θ = 3/4, so the rows can
 * be checked against each other: sec θ = 5/4 squared is the 25/16 that 1 + tan²θ gives. The cot
 * row carries its condition in the prompt because 1/tan θ fails where tan θ is 0, and also at 90°,
 * where cot θ is 0 but tan θ is undefined.
 */
export const trigLaws = {
  slug: 'trig-laws',
  chapter: 8,
  name: ['व्युत्क्रम संबंध और सर्वसमिकाएँ', 'Reciprocal relationships and identities'],
  rule: ['tan θ=sin θ/cos θ, cot θ=cos θ/sin θ।', 'tan θ=sin θ/cos θ, cot θ=cos θ/sin θ.'],
  tip: [
    'हर सूत्र उन्हीं कोणों पर लगाएँ, जहाँ उसके सभी अनुपात परिभाषित हैं।',
    'Use each formula only at angles where all its ratios are defined.',
  ],
  rows: [
    ['sec θ', '1/cos θ', ['cos θ = 4/5 हो, तो sec θ = 5/4।', 'If cos θ = 4/5, then sec θ = 5/4.']],
    ['cosec θ', '1/sin θ', ['sin θ = 3/5 हो, तो cosec θ = 5/3।', 'If sin θ = 3/5, then cosec θ = 5/3.']],
    [
      ['cot θ (tan θ ≠ 0 और दोनों परिभाषित)', 'cot θ (tan θ ≠ 0 and both defined)'],
      '1/tan θ',
      ['tan θ = 3/4 हो, तो cot θ = 4/3।', 'If tan θ = 3/4, then cot θ = 4/3.'],
    ],
    [
      '1+tan²θ',
      'sec²θ',
      ['tan θ = 3/4 हो, तो sec²θ = 1 + 9/16 = 25/16।', 'If tan θ = 3/4, then sec²θ = 1 + 9/16 = 25/16.'],
    ],
    [
      '1+cot²θ',
      'cosec²θ',
      ['cot θ = 4/3 हो, तो cosec²θ = 1 + 16/9 = 25/9।', 'If cot θ = 4/3, then cosec²θ = 1 + 16/9 = 25/9.'],
    ],
    [
      '1−sin²θ',
      'cos²θ',
      ['sin θ = 3/5 हो, तो cos²θ = 1 − 9/25 = 16/25।', 'If sin θ = 3/5, then cos²θ = 1 − 9/25 = 16/25.'],
    ],
  ],
} as const satisfies Collection

/**
 * The first three rows rearrange one right triangle with legs d and Δh and hypotenuse L. Their
 * angles of 45°, 30° and 60° make the needed ratio 1 or 1/2, so the answers 16, 10 and 9 come out
 * whole. The pair in alike counts from zero and joins the two rows that ask for a horizontal
 * distance. The single entry above rows solves L sin θ = Δh for L: Δh = 10 and θ = 30° give 10 ÷
 * 1/2 = 20, matching the second row's figures.
 */
export const heightDistance = {
  slug: 'height-distance',
  chapter: 9,
  name: ['दृष्टि रेखा और अवनमन कोण', 'Line of sight and depression'],
  rule: ['आँख के स्तर से ऊँचाई का अंतर Δh=d tan θ।', 'Height difference from eye level Δh=d tan θ.'],
  tip: [
    'd क्षैतिज दूरी और L दृष्टि रेखा की लंबाई है। क्षैतिज रेखाएँ समांतर हैं, इसलिए अवनमन कोण संगत उन्नयन कोण के बराबर है।',
    'Here d is the horizontal distance and L the length of the line of sight. The horizontals are parallel, so the angle of depression equals the corresponding angle of elevation.',
  ],
  alike: [[0, 2]],
  standIn: [
    ['ऊँचाई के अंतर Δh और उन्नयन कोण से दृष्टि रेखा की लंबाई', 'Line of sight from height difference Δh and angle of elevation'],
    'Δh/sin θ',
  ],
  rows: [
    [
      [
        'ऊँचाई के अंतर Δh और उन्नयन कोण से क्षैतिज दूरी',
        'Horizontal distance from height difference Δh and angle of elevation',
      ],
      'Δh/tan θ',
      [
        'Δh = 16 मीटर और θ = 45° हों, तो tan θ = 1 है। क्षैतिज दूरी 16/1 = 16 मीटर है।',
        'If Δh = 16 metres and θ = 45°, then tan θ = 1. So the horizontal distance is 16/1 = 16 metres.',
      ],
      [
        'ऊँचाई का अंतर Δh = 16 मीटर और उन्नयन कोण 45° है। क्षैतिज दूरी कितने मीटर है?',
        'The height difference is Δh = 16 metres and the angle of elevation is 45°. How many metres is the horizontal distance?',
      ],
      '16',
    ],
    [
      ['दृष्टि रेखा की लंबाई L और उन्नयन कोण से ऊँचाई का अंतर', 'Elevation difference from L and angle of elevation'],
      'L sin θ',
      [
        'L = 20 मीटर और θ = 30° हों, तो sin θ = 1/2 है। ऊँचाई का अंतर 20 × 1/2 = 10 मीटर है।',
        'If L = 20 metres and θ = 30°, then sin θ = 1/2. So the height difference is 20 × 1/2 = 10 metres.',
      ],
      [
        'दृष्टि रेखा की लंबाई L = 20 मीटर और उन्नयन कोण θ = 30° है। ऊँचाई का अंतर कितने मीटर है?',
        'The line of sight is L = 20 metres long and the angle of elevation is θ = 30°. How many metres is the height difference?',
      ],
      '10',
    ],
    [
      ['दृष्टि रेखा की लंबाई L और उन्नयन कोण से क्षैतिज दूरी', 'Horizontal distance from L and elevation angle'],
      'L cos θ',
      [
        'L = 18 मीटर और θ = 60° हों, तो cos θ = 1/2 है। क्षैतिज दूरी 18 × 1/2 = 9 मीटर है।',
        'If L = 18 metres and θ = 60°, then cos θ = 1/2. So the horizontal distance is 18 × 1/2 = 9 metres.',
      ],
      [
        'दृष्टि रेखा की लंबाई L = 18 मीटर और उन्नयन कोण θ = 60° है। क्षैतिज दूरी कितने मीटर है?',
        'The line of sight is L = 18 metres long and the angle of elevation is θ = 60°. How many metres is the horizontal distance?',
      ],
      '9',
    ],
    [
      [
        'ऊपर से अवनमन कोण 35° हो, तो नीचे से संगत उन्नयन कोण',
        'Angle of elevation from below when the corresponding angle of depression is 35°',
      ],
      '35°',
      [
        'दृष्टि रेखा दो समांतर क्षैतिज रेखाओं को काटती है। एकांतर कोण बराबर होते हैं, इसलिए दोनों 35° के हैं।',
        'The line of sight cuts two parallel horizontals. Alternate angles are equal, so both are 35°.',
      ],
    ],
  ],
} as const satisfies Collection
