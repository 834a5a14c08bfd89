import { h, motion } from '../common/dom'
import type { Text } from '../common/text'
import { goOnFrom, holdStill } from './focus'

type Page<Row> = { rows: Row[]; cursor: unknown }

/** A list that the service hands out page by page. */
export function pagedList<Row, Filters>({
  ask,
  place,
  card,
  empty,
  drawn,
  more,
}: {
  /** Once `signal` has ended it, it must fail as a cancelled request does: nothing is told of that. */
  ask: (filters: Filters, signal: AbortSignal, cursor?: string) => Promise<Page<Row>>
  /** Where the cards stand. */
  place: HTMLElement
  card: (row: Row) => HTMLElement
  /** What stands there when nothing was found. */
  empty: Text
  /** The list has changed, and holds so many rows. */
  drawn: (count: number) => void
  /** The button for the next page, there while there is one. */
  more: HTMLButtonElement
}) {
  const nothing = () => ({ count: 0, cursor: '', pages: 0, filters: undefined as Filters | undefined })
  let list = nothing()
  /** The page on its way, if any. A first page takes the place of whatever is. */
  let coming: { ending: AbortController; isOutdated: boolean } | undefined

  function stop() {
    coming?.ending.abort()
    coming = undefined
    more.disabled = false
  }

  async function load(filters: Filters, next = false) {
    stop()
    const own = { ending: new AbortController(), isOutdated: false }
    coming = own
    more.disabled = true
    try {
      let page: Page<Row>
      do {
        own.isOutdated = false
        page = await ask(filters, own.ending.signal, next ? list.cursor : undefined)
      } while (own.isOutdated)
      const cards = page.rows.map(card)
      list = {
        count: (next ? list.count : 0) + cards.length,
        cursor: typeof page.cursor === 'string' ? page.cursor : '',
        pages: next ? list.pages + 1 : 1,
        filters,
      }
      const shown = next || cards.length ? cards : [h('li', {}, empty)]
      const inUse = document.activeElement
      const isInList = place.contains(inUse)
      // What was opened below the list meanwhile stays in sight.
      holdStill(isInList || inUse === more ? null : inUse, () => {
        more.hidden = !list.cursor
        if (next) place.append(...shown)
        else place.replaceChildren(...shown)
        drawn(list.count)
      })
      if (next || isInList) goOnFrom(shown[0])
    } finally {
      if (coming === own) stop()
    }
  }

  return {
    /** The first page for these filters, in place of what is there. */
    load: (filters: Filters) => load(filters),
    /** The next page for the filters of the list on show. */
    next: async () => list.filters && load(list.filters, true),
    /** A row has changed: a page on its way may not know of it, and is asked for again. */
    outdate() {
      if (coming) coming.isOutdated = true
    },
    /** Takes in what has come to its top; all else stays where it is, however far it was opened. */
    async renew(signal: AbortSignal) {
      if (coming) coming.isOutdated = true
      if (!list.filters) return
      const { rows, cursor } = await ask(list.filters, signal)
      const fresh = rows.map(card).filter(({ id }) => !document.getElementById(id))
      if (cursor && fresh.length === rows.length) return load(list.filters) // more have come than one page holds
      const inUse = document.activeElement
      holdStill(inUse === document.body ? null : inUse, () => {
        if (list.count) place.prepend(...fresh)
        else place.replaceChildren(...fresh)
        list.count += fresh.length
        drawn(list.count)
      })
    },
    clear() {
      stop()
      list = nothing()
      more.hidden = true
    },
    now: () => ({ ...list, busy: coming !== undefined }),
  }
}

/**
 * A form that searches a list, and the button that empties it and shows everything again. What was found comes into
 * view from `note` on, the line above it; `search` tells whether it is there.
 */
export function searchForm(
  form: HTMLFormElement,
  clear: HTMLButtonElement,
  note: HTMLElement,
  search: () => Promise<boolean>,
): void {
  form.addEventListener('submit', async event => {
    event.preventDefault()
    if (await search()) note.scrollIntoView({ block: 'start', behavior: motion() })
  })
  clear.addEventListener('click', () => {
    form.reset()
    search()
  })
}
