import { readFile } from 'node:fs/promises'
import type { Plugin } from 'esbuild'
import subset from 'subset-font'
import { codesOf, fontTools, within } from './fonts'
import { kept } from './kept'

// The fonts that travel with the pages, each cut down to what it is there for.

type Face = {
  family: string
  weight: string
  file: string
  /** The characters that it draws, as ranges of code points. */
  ranges: string
  /** How its characters join and change each other; forms for other languages and for typesetters weigh much. */
  features: string
}

/** Headings and buttons; its files have all weights. */
const baloo = (part: string, ranges: string, features: string): Face => ({
  family: 'Baloo 2',
  weight: '700',
  file: `@fontsource-variable/baloo-2/files/baloo-2-${part}-wght-normal.woff2`,
  ranges,
  features,
})

/** The licence of that font; the others are cut out of fonts that papers have too. */
export const headingFontLicence = (): Promise<string> =>
  readFile('node_modules/@fontsource-variable/baloo-2/LICENSE', 'utf8')

const isHeadingFont = ({ family }: Face) => family === 'Baloo 2'

/** Signs of formulas: cheap phones lack many, or draw each in another size. Letters stay in the font of the device. */
const noto = (family: string, weight: string, file: string, ranges: string): Face => ({
  family,
  weight,
  file: `@expo-google-fonts/${file}.ttf`,
  ranges,
  features: 'mark mkmk',
})
/** Formulas draw these themselves, but menus can't: "10ⁿ" names a topic. */
const raised =
  'b2-b3 b9 2b3 2b8 2e3 1d40 1d43 1d47 1d4f-1d50 1d58 1d5b 1d62-1d63 1d67 2070-208e 2090-209a 2153-2154 2c7c'
const signs =
  '2032-2033 2124 211d 2190-2192 21d2 2205 2208 2213 2216 2218 221a-221b 221e 2220 2223 2225 2229-222b 223c 2245 2248 2260 2264-2265 22a5 22c5 22ef 230a-230b 27c2 1d4b8'
const faces: Record<string, Face> = {
  // What Hindi and Marathi names are written with: the rest is left to the device.
  hindi: baloo(
    'devanagari',
    '901-903 905-90b 90d 90f-911 913-928 92a-933 935-939 93c 93e-943 945 947-949 94b-94d 958-95f 964 970 972 200c-200d 20b9',
    'abvm abvs akhn blwf blwm blws cjct half nukt pres psts rkrf rphf vatu',
  ),
  // A letter with an accent is rare in a name, and the device has it.
  latin: baloo('latin', '20-7e a0 b0-b1 b7 d7 f7 2013-2014 2018-201d 2022 2026 2212', 'kern tnum'),
  raised: noto('Raised', '400', 'noto-sans/400Regular/NotoSans_400Regular', raised),
  signs: noto('Signs', '400', 'noto-sans-math/400Regular/NotoSansMath_400Regular', signs),
  // A sign above a letter joins it only in the same font, so this one stands last and has the letters too.
  arrows: noto('Arrows', '400', 'noto-sans-math/400Regular/NotoSansMath_400Regular', '4f-51 20d7'),
}

const rule = ([name, { family, weight, ranges }]: [string, Face]) => `@font-face {
  font-family: "${family}";
  font-weight: ${weight};
  font-display: swap;
  src: url("web-fonts/${name}.woff2") format("woff2");
  unicode-range: ${ranges.replace(/\S+/g, range => `U+${range}`).replaceAll(' ', ', ')};
}`

async function read({ file, ranges }: Face) {
  const whole = await readFile(`node_modules/${file}`)
  return { whole, codes: codesOf(whole).filter(within(ranges)) }
}

/** A font with its characters and its weight alone. */
const cutDown = async (face: Face) =>
  kept([JSON.stringify(face), ...(await fontTools())], async () => {
    const { whole, codes } = await read(face)
    const cut = isHeadingFont(face)
      ? { variationAxes: { wght: Number(face.weight) } }
      : { noHinting: true, dropTables: ['MATH'] } // hints weigh as much as the signs, which are read without them
    const joined = { keepFeatures: face.features.split(' ') }
    return subset(whole, String.fromCodePoint(...codes), { targetFormat: 'woff2', ...joined, ...cut })
  })

/** The code points that running text finds in these fonts, whatever the device has. */
export const signsOfText = async (): Promise<number[]> => {
  const found = await Promise.all(
    Object.values(faces)
      .filter(({ family }) => family !== 'Baloo 2')
      .map(read),
  )
  return found.flatMap(({ codes }) => codes)
}

/** Lets a style sheet import "web-fonts": the rules and files of all these fonts. */
export const webFonts: Plugin = {
  name: 'web fonts',
  setup(build) {
    build.onResolve({ filter: /^web-fonts\b/ }, ({ path }) => ({ path, namespace: 'web-fonts' }))
    build.onLoad({ filter: /^web-fonts$/, namespace: 'web-fonts' }, () => ({
      contents: Object.entries(faces).map(rule).join('\n'),
      loader: 'css',
    }))
    build.onLoad({ filter: /\.woff2$/, namespace: 'web-fonts' }, async ({ path }) => ({
      contents: await cutDown(faces[path.replace(/^web-fonts\/|\.woff2$/g, '')]),
      loader: 'file',
    }))
  },
}
