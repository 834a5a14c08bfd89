/*
 * Collects the measures of spread, from range to standard deviation, in one bilingual collection.
 * The formulas are written for frequencies fᵢ with total N, and the tip reduces them to plain
 * lists.
 */
import type { Collection } from '../../kit/formulas'

/**
 * Rows 3 and 4, counted from zero, both give the standard deviation, directly and through coded
 * values, and alike names them by position, so it must follow any reordering. The short variance
 * comes from expanding the square: the middle term −2x̄² and the +x̄² leave −x̄². Coding drops a
 * and scales by h: x = 10 and 20 with a = 15 and h = 5 give u = −1 and 1, so σ = 5 × 1 = 5.
 */
export const dispersion = {
  slug: 'dispersion',
  chapter: 13,
  name: ['परिसर, माध्य विचलन और मानक विचलन', 'Range, Mean Deviation and Standard Deviation'],
  alike: [[3, 4]],
  rule: ['प्रसरण σ²=Σfᵢ(xᵢ−x̄)²/N, मानक विचलन σ=√σ²।', 'Variance σ²=Σf ᵢ (x ᵢ −x ̄ )²/N, Standard Deviation σ=√σ² .'],
  tip: [
    'अवर्गीकृत आँकड़ों में fᵢ=1 लें। वर्गीकृत आँकड़ों में xᵢ वर्ग चिह्न है। कुल बारंबारता N=Σfᵢ है।',
    'Take fᵢ=1 for ungrouped data. In grouped data xᵢ is the class mark. The total frequency is N=Σfᵢ.',
  ],
  rows: [
    [
      ['परिसर', 'range'],
      ['अधिकतम−न्यूनतम', 'max − min'],
      ['4, 6, 9 का परिसर 9 − 4 = 5 है।', 'The range of 4, 6, 9 is 9 − 4 = 5.'],
    ],
    [
      ['A के सापेक्ष माध्य विचलन (A माध्य या माध्यक)', 'Mean deviation from center A (A mean or median)'],
      'Σfᵢ|xᵢ−A|/N',
      [
        '2, 4, 6 का माध्य 4 है। उसके सापेक्ष माध्य विचलन (2 + 0 + 2)/3 = 4/3 है।',
        'The mean of 2, 4, 6 is 4. The mean deviation about it is (2 + 0 + 2)/3 = 4/3.',
      ],
    ],
    [
      ['प्रसरण का संक्षिप्त रूप', 'short form of variance'],
      'Σfᵢxᵢ²/N−x̄²',
      [
        '2 और 4 के वर्गों का माध्य (4 + 16)/2 = 10 है। उनके माध्य का वर्ग 3² = 9 है। इसलिए प्रसरण 10 − 9 = 1 है।',
        'For 2 and 4 the mean of the squares is (4 + 16)/2 = 10. The square of the mean is 3² = 9. So the variance is 10 − 9 = 1.',
      ],
    ],
    [['मानक विचलन', 'standard deviation'], '√σ²', ['प्रसरण 9 हो, तो σ = √9 = 3।', 'A variance of 9 gives σ = √9 = 3.']],
    [
      ['uᵢ=(xᵢ−a)/h, h>0 के पदों में मानक विचलन', 'Standard deviation using coded values uᵢ=(xᵢ−a)/h, h>0'],
      'h√[Σfᵢuᵢ²/N−(Σfᵢuᵢ/N)²]',
      [
        'u के मान −1 और 1 हों, तो उनके वर्गों का माध्य 1 और उनका माध्य 0 है। इसलिए उनका मानक विचलन √(1 − 0) = 1 है। h = 5 हो, तो x का मानक विचलन 5 × 1 = 5 है।',
        'The squares of the coded values −1 and 1 have the mean 1, the values themselves the mean 0. So their standard deviation is √(1 − 0) = 1. With h = 5 the standard deviation of x is 5 × 1 = 5.',
      ],
    ],
  ],
} as const satisfies Collection
