import { escaped as esc } from '../common/markup'
import { asLine, heading } from '../common/text'
import { onPage } from '../formulas/show'
import { words } from './words'

// What the screens are drawn with: markup, in which every text was escaped.

export { esc }

/** A rule, a formula or a working as a book prints it, in one element. */
export function maths(text: string): string {
  const { typeset, withSigns } = onPage()
  return `<span>${typeset(withSigns(text))}</span>`
}

/** A question or one of its answers. */
export const line = (text: string): string => maths(asLine(text))

/** The name of a topic or formula as a heading, for where only text can stand. */
export const headingText = (text: string): string => onPage().withSigns(heading(text))
export const name = (text: string): string => esc(headingText(text))

const icons: Record<string, string> = {
  home: '<rect x="3.5" y="3.5" width="7" height="7" rx="2"/><rect x="13.5" y="3.5" width="7" height="7" rx="2"/><rect x="3.5" y="13.5" width="7" height="7" rx="2"/><rect x="13.5" y="13.5" width="7" height="7" rx="2"/>',
  library:
    '<path d="M12 6.5C9.8 5 6.8 4.5 3 4.5v13.5c3.8 0 6.8.5 9 2 2.2-1.5 5.2-2 9-2V4.5c-3.8 0-6.8.5-9 2Z"/><path d="M12 6.5V20"/>',
  progress: '<path d="M4 20.5h16"/><path d="M6.5 17v-5M12 17V5M17.5 17V9"/>',
  star: '<path d="m12 3.5 2.65 5.37 5.93.86-4.29 4.18 1.01 5.9L12 17.02l-5.3 2.79 1.01-5.9-4.29-4.18 5.93-.86Z"/>',
  arrow: '<path d="M4.5 12h15M13.5 6l6 6-6 6"/>',
  back: '<path d="M19.5 12h-15M10.5 6l-6 6 6 6"/>',
  down: '<path d="M12 4.5v15M6 13.5l6 6 6-6"/>',
  chev: '<path d="m9 5 7 7-7 7"/>',
  rocket:
    '<path d="M9 15c-1-1-1.5-1.5-2.5-2.5C8.5 7 13 3.5 20.5 3.5 20.5 11 17 15.5 11.5 17.5 10.5 16.5 10 16 9 15Z"/><circle cx="15" cy="9" r="1.7"/><path d="M7.5 11H4.5L3 14l3.7.3M13 16.5v3L10 21l-.3-3.7M5.5 16.5c-1.2.8-1.7 2.2-1.7 3.7 1.5 0 2.9-.5 3.7-1.7"/>',
  layers: '<path d="m12 3.5 8.5 4.5L12 12.5 3.5 8Z"/><path d="m3.5 12 8.5 4.5 8.5-4.5M3.5 16l8.5 4.5 8.5-4.5"/>',
  pairs:
    '<path d="M8 4.5h10.5a1.5 1.5 0 0 1 1.5 1.5v10.5"/><rect x="4" y="8" width="12" height="12" rx="1.5"/><path d="m7.5 14 2 2 3.5-4"/>',
}

export const ic = (icon: string, style = ''): string =>
  `<svg class="icon ${style}" viewBox="0 0 24 24" aria-hidden="true">${icons[icon] ?? ''}</svg>`

export const back = (route: string, label: string): string =>
  `<a class="back plain" href="#${esc(route)}">${ic('back')}${esc(label)}</a>`

/** A link to another screen that looks like the kind of button it is. */
export const btn = (route: string, title: string, kind = 'button', icon = 'arrow'): string =>
  `<a class="${kind}" href="#${esc(route)}">${esc(title)}${ic(icon)}</a>`

/** Gives a block the colours of a class; the style sheet has them. */
export const theme = (grade: number): string => `data-grade="${grade}"`

export function starset(stars: number): string {
  const label = words(`${stars} / 3 सितारे`, `${stars} / 3 stars`)
  return `<span class="starset" role="img" aria-label="${label}">${[1, 2, 3].map(place => ic('star', place <= stars ? 'lit' : '')).join('')}</span>`
}

const planets = [
  { turn: -18, ring: true },
  { turn: -27, ring: true },
  { turn: 17, ring: false },
  { turn: -17, ring: false },
]
const craters =
  '<g class="light" opacity=".7"><circle cx="32" cy="23" r="4"/><circle cx="21" cy="31" r="2.8"/><circle cx="32" cy="35" r="2"/></g>'
const stripes =
  '<path class="stroke" stroke-width="2.5" opacity=".75" d="M12 32c9 3.5 19 3.5 28 0M17 38c6 2 12 2 18 0"/>'

export function planet(grade: number): string {
  const { turn, ring } = planets[grade % 4]
  return `<svg class="planet" ${theme(grade)} viewBox="0 0 52 52" aria-hidden="true">
<g transform="rotate(${turn} 26 26)">
${ring ? '<ellipse class="ring" stroke-width="3" cx="26" cy="27" rx="23" ry="6"/>' : ''}
<circle cx="26" cy="26" r="16.5"/>
<path class="light" d="M9.7 23.5A16.5 16.5 0 0 1 31 10.3C25 17 18 21.5 9.7 23.5Z"/>
${grade % 4 === 2 ? craters : stripes}
${ring ? '<path class="stroke" stroke-width="3.5" d="M3 27a23 6 0 0 0 46 0"/>' : ''}
</g>
<path d="M45 2.5c.6 3.7 1.8 4.9 5.5 5.5-3.7.6-4.9 1.8-5.5 5.5-.6-3.7-1.8-4.9-5.5-5.5 3.7-.6 4.9-1.8 5.5-5.5Z"/>
</svg>`
}
