import { type Lang, say, type Text } from './text'

// A page speaks the language in its document's data: the document's own "lang" is what a translator overwrites. A text
// written here in both languages stays on its element, so that the whole page can change its language at any time,
// whatever it shows.

/** The page's elements by id; a missing one, or one of another kind, fails at once. */
export function elements<Kinds extends Record<string, new () => HTMLElement>>(kinds: Kinds) {
  const found = Object.entries(kinds).map(([id, kind]) => {
    const element = document.getElementById(id)
    if (!(element instanceof kind)) throw new Error(`The page lacks its element "${id}".`)
    return [id, element]
  })
  return Object.fromEntries(found) as { [Id in keyof Kinds]: InstanceType<Kinds[Id]> }
}

export const pageLang = (): Lang => (document.documentElement.dataset.lang === 'en' ? 'en' : 'hi')

/** Writes a text that follows the page's language. */
export function write(element: HTMLElement, text: Text): void {
  if (typeof text === 'string') {
    delete element.dataset.hi
    delete element.dataset.en
  } else {
    ;[element.dataset.hi, element.dataset.en] = text
  }
  put(element, say(text, pageLang()))
}

function put(element: HTMLElement, text: string) {
  if (element instanceof HTMLOptGroupElement) element.label = text
  else element.textContent = text
}

/** Changes the language of everything on the page, and of the links that carry it. */
export function speak(lang: Lang): void {
  const page = document.documentElement
  page.lang = page.dataset.lang = lang
  for (const element of document.querySelectorAll<HTMLElement>('[data-en]')) put(element, element.dataset[lang] ?? '')
  for (const link of document.querySelectorAll<HTMLAnchorElement>('a[href*="lang="]'))
    link.href = link.href.replace(/([?&]lang=)\w+/, `$1${lang}`)
  // An icon on the home screen opens what it names, and knows nothing of what was chosen here.
  const manifest = document.querySelector<HTMLLinkElement>('link[rel="manifest"]')
  const name = lang === 'en' ? 'manifest-en.' : 'manifest.'
  if (manifest && !manifest.href.includes(name)) manifest.href = `/${name}webmanifest`
}

type Child = Node | Text

/** A new element with its properties and what is in it; texts stay texts, whatever they hold. */
export function h<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  properties: Partial<HTMLElementTagNameMap[Tag]> = {},
  ...children: Child[]
): HTMLElementTagNameMap[Tag] {
  const element = Object.assign(document.createElement(tag), properties)
  const [only] = children
  if (children.length === 1 && !(only instanceof Node)) write(element, only)
  else element.append(...children.map(child => (child instanceof Node ? child : h('span', {}, child))))
  return element
}

type Option = readonly [value: string, text: Text, group?: Text]

/** Fills a select; its choice stays when it is still offered, else the first one is taken. */
export function fillSelect(select: HTMLSelectElement, options: readonly Option[]): void {
  const chosen = select.value
  select.replaceChildren()
  let group: Text | undefined
  let place: HTMLElement = select
  for (const [value, text, under] of options) {
    if (String(under) !== String(group)) {
      group = under
      place = under ? select.appendChild(h('optgroup', {}, under)) : select
    }
    place.append(h('option', { value }, text))
  }
  if (options.some(([value]) => value === chosen)) select.value = chosen
}

/** Names a group by all that it says: a reader that comes to it stops at the first formula or the end of a line. */
export const nameByText = (group: HTMLElement): void => group.setAttribute('aria-label', group.textContent ?? '')

/**
 * What a live part is to tell at once. A reader hears of every element that comes in, and may begin anew for each: in a
 * "section" they come as one, while a "span" or a "div" counts for nothing.
 */
export const told = (className: string, ...children: Child[]): HTMLElement => h('section', { className }, ...children)

/** Has a reader say what a live part holds that has just opened: it notices only what comes in later. */
export const sayOpened = (part: HTMLElement): unknown => setTimeout(() => part.replaceChildren(...part.children), 100)

/** How the page scrolls by itself: at once for those who want it calm. */
export const motion = (): ScrollBehavior => (matchMedia('(prefers-reduced-motion: reduce)').matches ? 'auto' : 'smooth')

/** Brings into view what has just opened; what is longer than its room shows its beginning. */
export function reveal(element: Element): void {
  const { scrollPaddingTop, scrollPaddingBottom } = getComputedStyle(document.documentElement)
  const room = innerHeight - Number.parseFloat(scrollPaddingTop) - Number.parseFloat(scrollPaddingBottom)
  // The nearest edge is the lower one of what only the window could hold.
  const block = element.getBoundingClientRect().height > room ? 'start' : 'nearest'
  element.scrollIntoView({ block, behavior: motion() })
}
