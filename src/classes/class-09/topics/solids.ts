/*
 * Builds mensuration questions on cones, cuboids, cylinders, spheres and hemispheres. Each make
 * picks dimensions that lead to a whole-number answer, then writes the same figures into the Hindi
 * and English texts. Where the true result contains π, the question asks for k in kπ, so the
 * answer stays an exact number instead of a rounded decimal. The cone volume topic draws its own
 * ranges from r and gives num a list of further values; the others start from fourNumbers and give
 * nearby only the answer and the texts.
 */
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import { num } from '../../kit/frames/senior'
import type { Topic } from '../../kit/topic'

export const cone: Topic = {
  id: 'g9-cone',
  name: ['शंकु का आयतन', 'volume of cone'],
  rule: 'V = πr²h/3',
  tip: [
    'शंकु का आयतन समान आधार और ऊँचाई वाले बेलन का एक तिहाई होता है।',
    'A cone fills one third of the cylinder with the same base and height.',
  ],
  // The dimensions are drawn directly from r here, because the height must be a multiple of 3
  // while the radius is free.
  make(r) {
    const radius = r(2, 8)
    // The factor 3 cancels the division in πr²h/3, so the volume coefficient is whole whenever r
    // yields whole numbers. Radius 4 and height 3 × 5 = 15 give 16 × 15 ÷ 3 = 80. Without the
    // factor, a radius of 4 and a height of 5 would leave 80/3.
    const height = 3 * r(2, 7)
    const volume = (radius * radius * height) / 3
    // The last argument lists values other than the worked result. 3 * volume is what comes out
    // when the division by 3 is forgotten, which is the volume of the matching cylinder.
    return num(
      [
        `एक शंकु की त्रिज्या ${radius} सेमी और ऊँचाई ${height} सेमी है। उसका आयतन kπ सेमी³ है। k का मान कितना है?`,
        `A cone has a radius of ${radius} cm and a height of ${height} cm. Its volume is kπ cm³. Find the value of k.`,
      ],
      volume,
      [
        `V = πr²h/3 = π × ${radius}² × ${height} ÷ 3 = π × ${radius * radius} × ${height} ÷ 3 = ${volume}π सेमी³। इसलिए k = ${volume}।`,
        `Its volume is V = πr²h/3 = π × ${radius}² × ${height} ÷ 3 = π × ${radius * radius} × ${height} ÷ 3 = ${volume}π cm³. So k = ${volume}.`,
      ],
      [3 * volume, radius * height, 2 * volume],
    )
  },
}

export const box: Topic = {
  id: 'n9-box',
  name: ['घनाभ और घन', 'cuboid and cube'],
  rule: [
    'घनाभ: V=lbh, कुल पृष्ठ=2(lb+bh+hl), पार्श्व पृष्ठ=2h(l+b)। घन: V=a³, कुल पृष्ठ=6a²।',
    'Cuboid V=lbh, TSA=2(lb+bh+hl), Side area =2h(l+b). Cube V=a³, TSA=6a².',
  ],
  tip: ['सामने-सामने के फलक जोड़ों में गिनें।', 'Count the faces in opposite pairs.'],
  make(r) {
    const { a, b, c } = fourNumbers(r)
    // Holds one face from each opposite pair, and the explanation prints all three separately. For
    // a = 2, b = 3 and c = 4 they are 6, 12 and 8.
    const [top, front, side] = [a * b, b * c, c * a]
    // Doubling the sum counts both faces of each pair: 2 × (6 + 12 + 8) = 52 for the 2 × 3 × 4
    // cuboid.
    const area = 2 * (top + front + side)
    return nearby({
      q: [
        `एक घनाभ ${a} सेमी लंबा, ${b} सेमी चौड़ा और ${c} सेमी ऊँचा है। उसका कुल पृष्ठीय क्षेत्रफल कितने वर्ग सेमी है?`,
        `A cuboid is ${a} cm long, ${b} cm wide and ${c} cm high. What is its total surface area in square cm?`,
      ],
      answer: area,
      why: [
        `फलकों के क्षेत्रफल ${top}, ${front} और ${side} वर्ग सेमी हैं और हर फलक दो बार आता है। कुल क्षेत्रफल 2 × (${top} + ${front} + ${side}) = ${area} वर्ग सेमी है।`,
        `The faces have areas of ${top}, ${front} and ${side} square cm, and there are two of each. So the total is 2 × (${top} + ${front} + ${side}) = ${area} square cm.`,
      ],
    })
  },
}

export const cylinder: Topic = {
  id: 'n9-cylinder',
  name: ['बेलन की सतह और आयतन', 'Surface and volume of cylinder'],
  rule: [
    'बेलन: वक्र पृष्ठ = 2πrh। एक सिरा बंद हो, तो πr(2h+r)। दोनों सिरे बंद हों, तो 2πr(h+r)। आयतन = πr²h।',
    'Cylinder: curved area = 2πrh. Area with one end covered = πr(2h+r). Total with both ends = 2πr(h+r). Volume = πr²h.',
  ],
  tip: ['वक्र पृष्ठ को खोलने पर 2πr लंबा और h चौड़ा आयत मिलता है।', 'The unrolled curved surface is a rectangle of 2πr by h.'],
  // Asks about a cylinder closed at one end only, so a single base is added to the curved surface.
  // cylCurved covers the version with both ends closed.
  make(r) {
    const { a, b } = fourNumbers(r)
    // Both values are coefficients of π, kept apart because the explanation shows them before
    // adding. With a = 3 and b = 5 they are 30 and 9, so k is 39; a second lid would make it 48.
    const [curved, base] = [2 * a * b, a * a]
    return nearby({
      q: [
        `एक बेलन की त्रिज्या ${a} इकाई और ऊँचाई ${b} इकाई है। वह एक ही सिरे पर बंद है। उसे बनाने में kπ वर्ग इकाई चादर लगती है। k का मान क्या है?`,
        `A cylinder has a radius of ${a} units and a height of ${b} units. It is closed at one end only. Making it takes kπ square units of sheet. What is k?`,
      ],
      answer: curved + base,
      why: [
        `वक्र पृष्ठ 2π × ${a} × ${b} = ${curved}π और एक आधार π × ${a} × ${a} = ${base}π है। इसलिए k = ${curved} + ${base} = ${curved + base}।`,
        `The curved surface is 2π × ${a} × ${b} = ${curved}π and the one base is π × ${a} × ${a} = ${base}π. So k = ${curved} + ${base} = ${curved + base}.`,
      ],
    })
  },
}

export const coneArea: Topic = {
  id: 'n9-cone-area',
  name: ['शंकु की सतह', 'surface of cone'],
  rule: [
    'तिर्यक ऊँचाई l=√(r²+h²), वक्र पृष्ठ πrl, कुल पृष्ठ πr(l+r)।',
    'Slant Height l=√(r²+h²), Curved Area πrl, Total Area πr(l+r).',
  ],
  tip: ['वक्र पृष्ठ में ऊँचाई नहीं, तिर्यक ऊँचाई लगती है।', 'The curved surface uses the slant height, not the height.'],
  make(r) {
    const { a } = fourNumbers(r)
    // Scaling the 3-4-5 right triangle by a keeps the slant height whole, so no square root is
    // computed. With a = 2 the sides are 6, 8 and 10, and √(36 + 64) = 10. Changing one multiplier
    // alone would break the √ step printed in the explanation.
    const [radius, height, slant] = [3 * a, 4 * a, 5 * a]
    // Covers the slanted surface and the base together, since πrl + πr² = πr(l + r). For 6, 8 and
    // 10 this gives 6 × (10 + 6) = 96.
    const k = radius * (slant + radius)
    return nearby({
      q: [
        `एक लंब वृत्तीय शंकु की त्रिज्या ${radius} इकाई और ऊँचाई ${height} इकाई है। उसका कुल पृष्ठीय क्षेत्रफल kπ वर्ग इकाई है। k का मान क्या है?`,
        `A right circular cone has a radius of ${radius} units and a height of ${height} units. Its total surface area is kπ square units. What is k?`,
      ],
      answer: k,
      why: [
        `तिर्यक ऊँचाई √(${radius * radius} + ${height * height}) = ${slant} है। कुल पृष्ठ πr(l+r) है, इसलिए k = ${radius} × (${slant} + ${radius}) = ${k}।`,
        `The slant height is √(${radius * radius} + ${height * height}) = ${slant}. The total surface is πr(l+r), so k = ${radius} × (${slant} + ${radius}) = ${k}.`,
      ],
    })
  },
}

export const sphere: Topic = {
  id: 'n9-sphere',
  name: ['गोला', 'Sphere'],
  rule: ['पृष्ठीय क्षेत्रफल =4πr², आयतन =4πr³/3।', 'Surface area =4πr², Volume =4πr³/3.'],
  tip: ['पहले देखें कि बाहरी सतह पूछी है या अंदर की जगह।', 'Decide whether the surface or the enclosed space is wanted.'],
  make(r) {
    const { a } = fourNumbers(r)
    // A radius divisible by 3 makes its cube divisible by 3, so 4πr³/3 has a whole coefficient.
    const radius = 3 * a
    // Follows from 4 × (3a)³ ÷ 3 = 4 × 27a³ ÷ 3 = 36a³, so the 36 depends on the radius being 3 *
    // a. With a = 2 the radius is 6, and both 4 × 216 ÷ 3 and 36 × 8 give 288.
    const k = 36 * a ** 3
    return nearby({
      q: [
        `${radius} सेमी त्रिज्या वाले गोले का आयतन kπ घन सेमी है। k का मान क्या है?`,
        `A sphere with a radius of ${radius} cm has a volume of kπ cubic cm. What is k?`,
      ],
      answer: k,
      why: [
        `आयतन 4πr³/3 है और ${radius}³ = ${radius ** 3} है। इसलिए k = 4 × ${radius ** 3} ÷ 3 = ${k}।`,
        `The volume is 4πr³/3, and ${radius}³ = ${radius ** 3}. So k = 4 × ${radius ** 3} ÷ 3 = ${k}.`,
      ],
    })
  },
}

export const hemi: Topic = {
  id: 'n9-hemi',
  name: ['अर्धगोला', 'hemisphere'],
  rule: [
    'वक्र पृष्ठ =2πr², आधार सहित कुल पृष्ठ =3πr², आयतन =2πr³/3।',
    'Curved area =2πr², Total area including base =3πr², Volume =2πr³/3.',
  ],
  tip: ['कुल पृष्ठ में समतल वृत्ताकार आधार भी जोड़ें।', 'Add the flat circular base to the total surface.'],
  // The solid has a flat base as well as its curved half, so the answer is 2a² + a² = 3a². With a
  // = 5 that is 50 + 25 = 75. No division occurs, so a can serve as the radius directly.
  make(r) {
    const { a } = fourNumbers(r)
    const base = a * a
    return nearby({
      q: [
        `एक ठोस अर्धगोले की त्रिज्या ${a} इकाई है। उसका कुल पृष्ठीय क्षेत्रफल kπ वर्ग इकाई है। k का मान क्या है?`,
        `A solid hemisphere has a radius of ${a} units. Its total surface area is kπ square units. What is k?`,
      ],
      answer: 3 * base,
      why: [
        `वक्र पृष्ठ 2π × ${a} × ${a} = ${2 * base}π और आधार π × ${a} × ${a} = ${base}π है। इसलिए k = ${2 * base} + ${base} = ${3 * base}।`,
        `The curved surface is 2π × ${a} × ${a} = ${2 * base}π and the base is π × ${a} × ${a} = ${base}π. So k = ${2 * base} + ${base} = ${3 * base}.`,
      ],
    })
  },
}

export const boxvolume: Topic = {
  id: 'n9-boxvolume',
  name: ['घनाभ का आयतन', 'volume of cuboid'],
  rule: [
    'V=lbh। घन की तीनों लंबाइयाँ बराबर होती हैं, इसलिए V=s³।',
    'V=lbh. For a cube, when all three lengths are equal, V=s³.',
  ],
  tip: ['पहले एक परत के घन गिनें, फिर परतें।', 'Count one layer first, then the layers.'],
  make(r) {
    const { a, b, c } = fourNumbers(r)
    // Counting one layer before multiplying follows the order given in the tip, and the
    // explanation prints this step. With a = 2, b = 3 and c = 4 a layer has 6 cubes and the box
    // 24.
    const layer = a * b
    return nearby({
      q: [
        `एक डिब्बा इकाई घनों की ${c} परतों से पूरा भर जाता है। हर परत में ${a} × ${b} घन हैं। डिब्बे का आयतन कितनी घन इकाई है?`,
        `A box is filled with ${c} layers of unit cubes. Each layer has ${a} × ${b} cubes. What is the volume of the box in cubic units?`,
      ],
      answer: layer * c,
      why: [
        `एक परत में ${a} × ${b} = ${layer} घन हैं। ${c} परतों में ${layer} × ${c} = ${layer * c} घन हैं।`,
        `One layer has ${a} × ${b} = ${layer} cubes. The ${c} layers have ${layer} × ${c} = ${layer * c} cubes.`,
      ],
    })
  },
}

export const cylVolume: Topic = {
  id: 'n9-cyl-volume',
  name: ['बेलन का आयतन', 'volume of cylinder'],
  rule: ['V=πr²h।', 'V=πr²h.'],
  tip: ['हर ऊँचाई पर बेलन की काट आधार जैसी ही होती है।', 'At every height the cross-section is the same as the base.'],
  // Only the radius is squared, so swapping a and b changes the answer: radius 3 and height 5 give
  // 45, while radius 5 and height 3 give 75.
  make(r) {
    const { a, b } = fourNumbers(r)
    return nearby({
      q: [
        `एक बेलन की त्रिज्या ${a} इकाई और ऊँचाई ${b} इकाई है। उसका आयतन kπ घन इकाई है। k का मान क्या है?`,
        `A cylinder has a radius of ${a} units and a height of ${b} units. Its volume is kπ cubic units. What is k?`,
      ],
      answer: a * a * b,
      why: [
        `आयतन πr²h है। इसलिए k = ${a} × ${a} × ${b} = ${a * a * b}।`,
        `The volume is πr²h. So k = ${a} × ${a} × ${b} = ${a * a * b}.`,
      ],
    })
  },
}

export const cylCurved: Topic = {
  id: 'n9-cyl-curved',
  name: ['बेलन की वक्र और बंद सतह', 'Curved and closed surface of a cylinder'],
  rule: [
    'वक्र पृष्ठ = 2πrh। दोनों सिरे बंद हों, तो कुल पृष्ठ = 2πr(h+r)।',
    'Curve area = 2πrh. If both ends are closed then total = 2πr(h+r).',
  ],
  tip: ['हर ढक्कन के लिए πr² जोड़ें।', 'Each lid adds πr².'],
  make(r) {
    const { a, b } = fourNumbers(r)
    // Factors the curved part 2ab and the two lids 2a² into one product. With a = 3 and b = 5 it
    // is 2 × 3 × 8 = 48, the same as 30 + 18.
    const k = 2 * a * (a + b)
    return nearby({
      q: [
        `दोनों सिरों पर बंद बेलन की त्रिज्या ${a} इकाई और ऊँचाई ${b} इकाई है। उसका कुल पृष्ठीय क्षेत्रफल kπ वर्ग इकाई है। k का मान क्या है?`,
        `A cylinder closed at both ends has a radius of ${a} units and a height of ${b} units. Its total surface area is kπ square units. What is k?`,
      ],
      answer: k,
      why: [
        `कुल पृष्ठ 2πr(h+r) है। इसलिए k = 2 × ${a} × (${b} + ${a}) = ${k}।`,
        `The total surface is 2πr(h+r). So k = 2 × ${a} × (${b} + ${a}) = ${k}.`,
      ],
    })
  },
}

export const spherearea: Topic = {
  id: 'n9-spherearea',
  name: ['गोले का पृष्ठ', 'surface of sphere'],
  rule: [
    'A=4πr²। यह उसी त्रिज्या वाले वृत्त के क्षेत्रफल का चार गुना है।',
    'A=4πr². This is four times the area of a circle of the same radius.',
  ],
  tip: ['व्यास दिया हो, तो पहले उसका आधा लें।', 'If the diameter is given, halve it first.'],
  // The question states the diameter 2 * a, so halving it returns exactly a. A diameter of 8 gives
  // radius 4 and k = 4 × 16 = 64; using the diameter as the radius would give 256.
  make(r) {
    const { a } = fourNumbers(r)
    return nearby({
      q: [
        `एक गोले का व्यास ${2 * a} सेमी है। उसका पृष्ठीय क्षेत्रफल kπ वर्ग सेमी है। k का मान क्या है?`,
        `A sphere has a diameter of ${2 * a} cm. Its surface area is kπ square cm. What is k?`,
      ],
      answer: 4 * a * a,
      why: [
        `त्रिज्या ${2 * a} ÷ 2 = ${a} सेमी है। पृष्ठ 4πr² है, इसलिए k = 4 × ${a} × ${a} = ${4 * a * a}।`,
        `The radius is ${2 * a} ÷ 2 = ${a} cm. The surface is 4πr², so k = 4 × ${a} × ${a} = ${4 * a * a}.`,
      ],
    })
  },
}

export const hemivol: Topic = {
  id: 'n9-hemivol',
  name: ['अर्धगोले का आयतन', 'volume of hemisphere'],
  rule: ['V=2πr³/3। यह गोले के आयतन का आधा है।', 'V=2πr³/3. Half the volume of the sphere.'],
  tip: ['आयतन त्रिज्या के घन के साथ बढ़ता है।', 'The volume grows with the cube of the radius.'],
  make(r) {
    const { a } = fourNumbers(r)
    // As in the sphere topic, the factor 3 lets the division by 3 in the volume formula come out
    // even.
    const radius = 3 * a
    // Comes from 2 × (3a)³ ÷ 3 = 18a³, half the sphere's 36a³ for the same a. With a = 2 the
    // radius is 6 and k is 2 × 216 ÷ 3 = 144. A different radius factor needs a different constant
    // here.
    const k = 18 * a ** 3
    return nearby({
      q: [
        `${radius} सेमी त्रिज्या वाले अर्धगोले का आयतन kπ घन सेमी है। k का मान क्या है?`,
        `A hemisphere with a radius of ${radius} cm has a volume of kπ cubic cm. What is k?`,
      ],
      answer: k,
      why: [
        `आयतन 2πr³/3 है और ${radius}³ = ${radius ** 3} है। इसलिए k = 2 × ${radius ** 3} ÷ 3 = ${k}।`,
        `The volume is 2πr³/3, and ${radius}³ = ${radius ** 3}. So k = 2 × ${radius ** 3} ÷ 3 = ${k}.`,
      ],
    })
  },
}
