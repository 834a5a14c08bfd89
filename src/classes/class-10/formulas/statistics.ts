/*
 * Contains a constant table on the mean, the mode and their empirical relation. Label, result and
 * reason come first in each row, and three of the rows add a question with its numeric answer. The
 * tip defines the symbols that the formulas share, so a renamed symbol has to be changed there
 * too.
 */
import type { Collection } from '../../kit/formulas'

/**
 * Counted from zero, the pairs in alike point to the two mean rows and the two mode rows, so
 * inserting or moving a row shifts what they refer to. Both mean formulas agree because dᵢ = huᵢ,
 * which is why the second puts h back in front: 30 + 5 × 8/10 = 34. In the mode formula the
 * denominator is (f₁−f₀) + (f₁−f₂), here 5 + 5 = 10, so equal neighbours put the mode in the
 * middle of the class 20–30, at 25. It has no value when all three frequencies are equal.
 */
export const statsMethods = {
  slug: 'stats-methods',
  chapter: 13,
  name: ['बहुलक और माध्य की विधियाँ', 'Mode and Mean Methods'],
  rule: ['बहुलक = l + [(f₁−f₀)/(2f₁−f₀−f₂)]h।', 'Mode = l + [(f₁−f₀)/(2f₁−f₀−f₂)]h.'],
  tip: [
    'f₁ बहुलक वर्ग की बारंबारता है, f₀ उससे ठीक पहले वाले वर्ग की और f₂ ठीक बाद वाले वर्ग की। h वर्ग माप, l बहुलक वर्ग की निम्न सीमा और N = Σfᵢ है।',
    'Here f₁ is the frequency of the modal class, f₀ that of the class before it and f₂ that of the class after it. The class width is h, the lower boundary of the modal class is l and N = Σfᵢ.',
  ],
  alike: [
    [1, 2],
    [3, 4],
  ],
  rows: [
    [
      ['वर्ग चिह्न (वर्ग का मध्य-बिंदु)', 'Class mark (class midpoint)'],
      ['(निम्न सीमा + उपरि सीमा)/2', '(Lower limit + Upper limit )/2'],
      ['10–20 का मध्य-बिंदु (10 + 20)/2 = 15 है।', 'The midpoint of 10–20 is (10 + 20)/2 = 15.'],
      ['वर्ग 10–20 का वर्ग चिह्न कितना है?', 'What is the class mark of 10–20?'],
      '15',
    ],
    [
      ['कल्पित माध्य a से माध्य, dᵢ=xᵢ−a', 'Mean from assumed mean a, d ᵢ =x ᵢ −a'],
      'a + Σ(fᵢdᵢ)/N',
      [
        'a = 40, Σfd = 30 और N = 10 हों, तो माध्य 40 + 30/10 = 43 है।',
        'With a = 40, Σfd = 30 and N = 10 the mean is 40 + 30/10 = 43.',
      ],
      [
        'कल्पित माध्य a = 40, Σfd = 30 और N = 10 है। माध्य कितना है?',
        'The assumed mean is a = 40, Σfd = 30 and N = 10. What is the mean?',
      ],
      '43',
    ],
    [
      ['पग-विचलन विधि से माध्य, जहाँ uᵢ=(xᵢ−a)/h', 'Mean by step deviation, where uᵢ=(xᵢ−a)/h'],
      'a + hΣ(fᵢuᵢ)/N',
      [
        'a = 30, h = 5, Σfu = 8 और N = 10 हों, तो माध्य 30 + 5 × 8/10 = 34 है।',
        'With a = 30, h = 5, Σfu = 8 and N = 10 the mean is 30 + 5 × 8/10 = 34.',
      ],
    ],
    [
      ['वर्गीकृत सतत बारंबारता बंटन का बहुलक', 'Mode of a grouped continuous frequency distribution'],
      'l+h(f₁−f₀)/(2f₁−f₀−f₂)',
      [
        'l = 20, h = 10, f₀ = 5, f₁ = 10 और f₂ = 5 हों, तो f₁−f₀ = 5 और 2f₁−f₀−f₂ = 10 है। बहुलक 20 + 10 × 5/10 = 25 है।',
        'With l = 20, h = 10, f₀ = 5, f₁ = 10 and f₂ = 5 we get f₁−f₀ = 5 and 2f₁−f₀−f₂ = 10. So the mode is 20 + 10 × 5/10 = 25.',
      ],
      [
        'वर्गीकृत आँकड़ों में l = 20, h = 10, f₀ = 5, f₁ = 10 और f₂ = 5 है। बहुलक कितना है?',
        'For some grouped data l = 20, h = 10, f₀ = 5, f₁ = 10 and f₂ = 5. What is the mode?',
      ],
      '25',
    ],
    [
      ['मध्यम रूप से असममित आँकड़ों के लिए आनुभविक संबंध', 'Empirical estimation in data with moderate skewness'],
      ['बहुलक ≈ 3 माध्यक − 2 माध्य', 'Mode ≈ 3 Median − 2 Mean'],
      [
        'माध्यक 20 और माध्य 19 हो, तो बहुलक लगभग 3 × 20 − 2 × 19 = 60 − 38 = 22 है। यह अनुमान है, सर्वसमिका नहीं।',
        'With the median 20 and the mean 19, the mode is about 3 × 20 − 2 × 19 = 60 − 38 = 22. This is an estimate, not an identity.',
      ],
    ],
  ],
} as const satisfies Collection
