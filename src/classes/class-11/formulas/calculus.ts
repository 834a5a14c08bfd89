/*
 * Supplies two formula collections for calculus as constant data, one on limits and one on
 * derivatives. Each row gives a prompt, its formula and a worked example, with Hindi before
 * English wherever the text is a pair. The derivative rules build on the limits, since a
 * derivative is itself defined as a limit.
 */
import type { Collection } from '../../kit/formulas'

/**
 * The laws assume finite limits, and the quotient also needs M≠0. In the power row, putting x=a
 * gives 0/0, so the factor x−a is cancelled first: (x³−8)/(x−2)=x²+2x+4, which tends to 12 at x=2.
 * Radians are essential for the sine row, because with x in degrees the limit would be π/180
 * instead of 1.
 */
export const limitLaws = {
  slug: 'limit-laws',
  chapter: 12,
  name: ['सीमाओं के नियम', 'Laws of limits'],
  rule: [
    'जब बाएँ पक्ष और दाएँ पक्ष की सीमाएँ परिमित और बराबर हों, तब फलन की सीमा का अस्तित्व होता है।',
    'A two-sided limit exists when the finite left-hand and right-hand limits exist and are equal.',
  ],
  tip: [
    'lim f=L और lim g=M परिमित हों, तो योग, अंतर और गुणनफल की सीमा इन्हीं दो सीमाओं से निकाली जा सकती है।',
    'When lim f=L and lim g=M are finite, the limits of sums, differences and products may be taken term by term.',
  ],
  rows: [
    [
      ['lim(f+g), जब lim f=L और lim g=M', 'lim(f+g), when lim f=L and lim g=M'],
      'L+M',
      [
        'f की सीमा L = 2 और g की सीमा M = 3 हों, तो f+g की सीमा 2 + 3 = 5 है।',
        'If f tends to L = 2 and g to M = 3, then f+g tends to 2 + 3 = 5.',
      ],
    ],
    [
      ['lim(fg), जब lim f=L और lim g=M', 'lim(fg), when lim f=L and lim g=M'],
      'LM',
      [
        'f की सीमा L = 2 और g की सीमा M = 3 हों, तो fg की सीमा 2 × 3 = 6 है।',
        'If f tends to L = 2 and g to M = 3, then fg tends to 2 × 3 = 6.',
      ],
    ],
    [
      ['lim(f/g), जब lim f=L और lim g=M≠0', 'lim(f/g), when lim f=L and lim g=M≠0'],
      'L/M',
      [
        'f की सीमा L = 2 और g की सीमा M = 3 हों, तो f/g की सीमा 2/3 है।',
        'If f tends to L = 2 and g to M = 3, then f/g tends to 2/3.',
      ],
    ],
    [
      ['limₓ→ₐ (xⁿ−aⁿ)/(x−a), n धनात्मक पूर्णांक', 'limₓ→ₐ (xⁿ−aⁿ)/(x−a), n positive integer'],
      'naⁿ⁻¹',
      [
        'n = 3 और a = 2 हों, तो x→2 पर (x³−2³)/(x−2) की सीमा 3 × 2² = 12 है।',
        'With n = 3 and a = 2 the limit of (x³−2³)/(x−2) for x→2 is 3 × 2² = 12.',
      ],
    ],
    [
      ['limₓ→₀ sin x/x, x रेडियन में', 'limₓ→₀ sin x/x, x in radians'],
      '1',
      [
        'x→0 पर sin(3x)/x = 3 × sin(3x)/(3x) की सीमा 3 × 1 = 3 है।',
        'For x→0 the limit of sin(3x)/x = 3 × sin(3x)/(3x) is 3 × 1 = 3.',
      ],
    ],
    [
      ['limₓ→₀ (1−cos x)/x, x रेडियन में', 'limₓ→₀ (1−cos x)/x, x in radians'],
      '0',
      [
        '1−cos x = 2sin²(x/2) है, इसलिए (1−cos x)/x = sin(x/2) × [sin(x/2)/(x/2)]। x→0 पर पहले गुणनखंड की सीमा 0 और दूसरे की 1 है, इसलिए गुणनफल की सीमा 0 है।',
        'Because 1−cos x = 2sin²(x/2), we get (1−cos x)/x = sin(x/2) × [sin(x/2)/(x/2)]. For x→0 the first factor tends to 0 and the second to 1, so the product tends to 0.',
      ],
    ],
  ],
} as const satisfies Collection

/**
 * Order matters in the quotient rule: swapping u′v and uv′ flips the sign. For x/(x+1) the
 * numerator is 1×(x+1)−x×1=1, so the slope at x=1 is 1/4. The sine and cosine rows depend on the
 * limits of sin x/x and (1−cos x)/x above, and therefore hold only in radians.
 */
export const derivativeRules = {
  slug: 'derivative-rules',
  chapter: 12,
  name: ['अवकलज की परिभाषा और नियम', 'Definition and rules of derivative'],
  rule: [
    'f′(a)=limₕ→₀ [f(a+h)−f(a)]/h, जब इस सीमा का अस्तित्व हो।',
    'f′(a)=limₕ→₀ [f(a+h)−f(a)]/h, when this limit is present.',
  ],
  tip: [
    'u और v अवकलनीय हैं। त्रिकोणमितीय अवकलजों में x रेडियन में है।',
    'Here u and v are differentiable. In the trigonometric derivatives, x is in radians.',
  ],
  rows: [
    ['(u+v)′', 'u′+v′', '(x²+x)′ = 2x+1'],
    ['(u−v)′', 'u′−v′', '(x³−x²)′ = 3x²−2x'],
    [
      '(uv)′',
      'u′v+uv′',
      [
        'x⋅sin x का अवकलज 1⋅sin x+x⋅cos x = sin x+x cos x है।',
        'The derivative of x⋅sin x is 1⋅sin x+x⋅cos x = sin x+x cos x.',
      ],
    ],
    [
      '(u/v)′, v≠0',
      '(u′v−uv′)/v²',
      ['x/(x+1) का अवकलज [(x+1)−x]/(x+1)² = 1/(x+1)² है।', 'The derivative of x/(x+1) is [(x+1)−x]/(x+1)² = 1/(x+1)².'],
    ],
    ['(sin x)′', 'cos x', ['x = 0 पर sin x की ढाल cos 0 = 1 है।', 'At x = 0 the slope of sin x is cos 0 = 1.']],
    [
      '(cos x)′',
      '−sin x',
      ['x = π/2 पर cos x की ढाल −sin(π/2) = −1 है।', 'At x = π/2 the slope of cos x is −sin(π/2) = −1.'],
    ],
  ],
} as const satisfies Collection
