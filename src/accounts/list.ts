import { h } from '../common/dom'
import type { Text } from '../common/text'

type Page<Row> = { rows: Row[]; cursor: unknown }

/** A list that the service hands out page by page. */
export function pagedList<Row, Filters>({
  ask,
  place,
  card,
  empty,
  drawn,
  more,
  controls,
}: {
  ask: (filters: Filters, cursor?: string) => Promise<Page<Row>>
  /** Where the cards stand. */
  place: HTMLElement
  card: (row: Row) => HTMLElement
  /** What stands there when nothing was found. */
  empty: Text
  /** The list has changed, and holds so many rows. */
  drawn: (count: number) => void
  /** The button for the next page, there while there is one. */
  more: HTMLButtonElement
  /** Buttons that wait while a page is on its way. */
  controls: readonly HTMLButtonElement[]
}) {
  const nothing = () => ({
    count: 0,
    cursor: '',
    pages: 0,
    busy: false,
    filters: undefined as Filters | undefined,
  })
  let list = nothing()

  function wait(busy: boolean) {
    list.busy = busy
    for (const button of [more, ...controls]) button.disabled = busy
  }

  async function load(filters: Filters, next = false) {
    if (list.busy) return
    const asked = list // once cleared, the list is another one, and a late answer changes nothing on show
    wait(true)
    try {
      const page = await ask(filters, next && list.cursor ? list.cursor : undefined)
      if (asked !== list) return
      const cards = page.rows.map(card)
      list.count = (next ? list.count : 0) + cards.length
      list.cursor = typeof page.cursor === 'string' ? page.cursor : ''
      list.pages = next ? list.pages + 1 : 1
      list.filters = filters
      more.hidden = !list.cursor
      if (next) place.append(...cards)
      else place.replaceChildren(...(cards.length ? cards : [h('li', {}, empty)]))
      drawn(list.count)
      if (next) goOnFrom(cards[0])
    } finally {
      if (asked === list) wait(false)
    }
  }

  return {
    /** The first page for these filters, in place of what is there. */
    load: (filters: Filters) => load(filters),
    /** The next page for the filters of the list on show. */
    next: async () => list.filters && load(list.filters, true),
    clear() {
      list = nothing()
      wait(false)
      more.hidden = true
    },
    now: (): Readonly<typeof list> => list,
  }
}

/** The keyboard goes on with what has just come, not at the top of the page. */
function goOnFrom(card?: HTMLElement) {
  if (!card) return
  card.tabIndex = -1
  card.focus({ preventScroll: true })
}

/** A form that searches a list, and the button that empties it and shows everything again. */
export function searchForm(form: HTMLFormElement, clear: HTMLButtonElement, search: () => unknown): void {
  form.addEventListener('submit', event => {
    event.preventDefault()
    search()
  })
  clear.addEventListener('click', () => {
    form.reset()
    search()
  })
}
