/*
 * Turns a figure, whose shapes are tuples, into the text of one SVG image. The first item of a
 * tuple picks the function that writes its element. Coordinates pass one check and rounding;
 * labels are put into the chosen language, then escaped. A bad coordinate or unknown shape throws,
 * so no partial image is returned.
 */
import type { Figure, FigureShape } from '../common/figure'
import { type Lang, say, type Text } from '../common/text'

const ink = 'stroke="#243c65" stroke-width="2"'
const fill = (filled?: boolean) => `fill="${filled ? '#95c8f0' : 'none'}"`
const furthest = 10_000

const escapes: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&apos;' }
/**
 * One pass, so the ampersand of an entity just written is not escaped again.
 */
const escaped = (text: string) => text.replace(/[&<>"']/g, character => escapes[character])

function written(value: number): string {
  // The negated comparison refuses NaN too, which a plain "greater than" would let through.
  if (typeof value !== 'number' || !(Math.abs(value) <= furthest)) throw new Error('Invalid figure coordinate')
  // Number drops trailing zeros: 33.333 becomes "33.33", but 12.5 stays "12.5".
  return String(Number(value.toFixed(2)) + 0)
}

const inLang = (text: Text | number | undefined, lang: Lang) =>
  String((typeof text === 'number' ? text : text && say(text, lang)) ?? '')

const markup: { [Shape in FigureShape as Shape[0]]: (shape: Shape, lang: Lang) => string } = {
  line: ([, x1, y1, x2, y2]) =>
    `<line x1="${written(x1)}" y1="${written(y1)}" x2="${written(x2)}" y2="${written(y2)}" ${ink}/>`,
  circle: ([, cx, cy, r, filled]) =>
    `<circle cx="${written(cx)}" cy="${written(cy)}" r="${written(r)}" ${fill(filled)} ${ink}/>`,
  polygon: ([, points, filled]) =>
    `<polygon points="${points.map(([x, y]) => `${written(x)},${written(y)}`).join(' ')}" ${fill(filled)} ${ink}/>`,
  text([, x, y, label], lang) {
    const text = inLang(label, lang)
    // A single Devanagari character sets the whole label in this font, whatever the language asked
    // for.
    const font = /[\u0900-\u097f]/.test(text) ? 'Hindi' : 'Sans'
    const place = `x="${written(x)}" y="${written(y)}"`
    return `<text ${place} fill="#243c65" font-family="${font}" font-size="11">${escaped(text)}</text>`
  },
}

/** A figure as the markup of one image; nothing without one. */
export function svg(figure: Figure | null | undefined, lang?: string): string {
  if (!figure || !Array.isArray(figure.shapes)) return ''
  const language = lang === 'hi' ? 'hi' : 'en'
  const shapes = figure.shapes.map(shape => {
    const [name] = shape as FigureShape
    // Looks at own keys only, so an inherited name such as "toString" is refused as well.
    if (!Object.keys(markup).includes(name)) throw new Error(`Unsupported maths figure primitive ${name}`)
    return (markup[name] as (shape: FigureShape, lang: Lang) => string)(shape, language)
  })
  const size = 'width="300" height="130" viewBox="0 0 300 130"'
  const label = escaped(inLang(figure.alt, language))
  return `<svg xmlns="http://www.w3.org/2000/svg" ${size} role="img" aria-label="${label}">${shapes.join('')}</svg>`
}
