/*
 * Lays out a parsed formula as boxes, each with a size and with marks, which are letters or
 * strokes placed from the box's left end. boxes takes a way to split text into font runs and a way
 * to measure them, and returns a function that turns a row of atoms into one Box. That function
 * and box call each other, so inner parts are laid out first, then scaled, shifted and joined by
 * the part around them. Nothing is drawn here, and moving or scaling a box makes new marks instead
 * of changing the old ones.
 */
import { type Atom, isTall, type Kind, type Row } from '../../formulas/atoms'
import type { FontRun } from './font-runs'

// How the parts of a formula stand on paper. All is measured in the size of the text around it, from its line: up and to
// the right.

export type Letters = FontRun & { x: number; y: number; size: number }
/** A line drawn through points, or in an arc where three of them are given. */
export type Stroke = { points: readonly (readonly [x: number, y: number])[]; isArc?: boolean }
/**
 * Both up and down are distances from the line, so down is positive below it, whereas the y of a
 * mark grows upwards. The foot of a box is therefore at y = -down.
 */
export type Box = { width: number; up: number; down: number; marks: readonly (Letters | Stroke)[] }

/** Measures text in the fonts that draw it. */
export type Measure = (run: FontRun) => number
type Runs = (text: string) => FontRun[]

/** The height of the signs "−" and "=", where the bars of fractions are too. */
const axis = 0.3
/**
 * Sizes multiply when parts are nested: a script on a script is 0.72 × 0.72, about 0.52 of the
 * text.
 */
const small = 0.72
const inFraction = 0.84
const gap = 0.09

/** A line from place to place, each given as "to the right" and "up". */
function through(...places: readonly number[]): Stroke {
  // Even positions are x, and each takes the number after it as y: 0.1, 0.3, 0.9, 0.3 gives the
  // points (0.1, 0.3) and (0.9, 0.3). The numbers must come in pairs.
  const points = places.flatMap((x, n) => (n % 2 ? [] : [[x, places[n + 1]] as const]))
  return { points }
}

const isStroke = (mark: Letters | Stroke): mark is Stroke => 'points' in mark

/** A box at another place and size. */
function at(box: Box, x: number, y: number, size = 1): Box['marks'] {
  // Scaling comes first, from the box's own origin, and the shift isn't scaled: a mark at 0.5,
  // with size 0.72 and x = 1, lands at 1.36.
  const moved = ([left, up]: readonly [number, number]) => [x + left * size, y + up * size] as const
  return box.marks.map(mark => {
    if (isStroke(mark)) return { ...mark, points: mark.points.map(moved) }
    const [left, up] = moved([mark.x, mark.y])
    return { ...mark, x: left, y: up, size: mark.size * size }
  })
}

const scaled = (box: Box, size: number): Box => ({
  width: box.width * size,
  up: box.up * size,
  down: box.down * size,
  marks: at(box, 0, 0, size),
})

/** Boxes beside each other. */
function beside(boxes: readonly Box[]): Box {
  const marks: (Letters | Stroke)[] = []
  let width = 0
  for (const box of boxes) {
    marks.push(...at(box, width, 0))
    width += box.width
  }
  // The 0 keeps an empty row at no height; Math.max of nothing would be -Infinity and spread into
  // the boxes around it.
  return {
    width,
    marks,
    up: Math.max(0, ...boxes.map(box => box.up)),
    down: Math.max(0, ...boxes.map(box => box.down)),
  }
}

export function boxes(runs: Runs, measure: Measure) {
  function text(letters: string): Box {
    let width = 0
    const marks = runs(letters).map(run => {
      const mark = { ...run, x: width, y: 0, size: 1 }
      width += measure(run)
      return mark
    })
    // The height is the same for any letters, so neighbouring parts line up whatever they say.
    // Empty text has it too.
    return { width, up: 0.76, down: 0.22, marks }
  }

  const row = (atoms: Row): Box => beside(atoms.map(box))

  function fraction({ above, below }: Kind<'fraction'>): Box {
    const [top, bottom] = [above, below].map(each => scaled(row(each), inFraction))
    const width = Math.max(top.width, bottom.width) + 0.3
    // The lines on which top and bottom stand, each box kept one gap from the bar. For 1 over 2,
    // top.down is 0.22 × 0.84 = 0.185 and bottom.up is 0.76 × 0.84 = 0.638, so high is 0.575 and
    // low is -0.428.
    const [high, low] = [axis + gap + top.down, axis - gap - bottom.up]
    const bar = through(0.1, axis, width - 0.1, axis)
    const centred = (each: Box, y: number) => at(each, (width - each.width) / 2, y)
    return {
      width,
      up: high + top.up,
      down: bottom.down - low,
      marks: [...centred(top, high), bar, ...centred(bottom, low)],
    }
  }

  function root({ inside }: Kind<'root'>): Box {
    const held = row(inside)
    // The overbar runs 0.1 above the contents, and sign is the width kept for the hook before
    // them. Around plain text, top is 0.86 and foot is -0.132.
    const [top, foot, sign] = [held.up + 0.1, -held.down * 0.6, 0.5]
    const line = through(0.03, axis, 0.14, axis + 0.05, 0.28, foot, sign, top, sign + held.width + 0.06, top)
    return {
      width: sign + held.width + 0.1,
      up: top + 0.05,
      down: held.down,
      marks: [line, ...at(held, sign + 0.02, 0)],
    }
  }

  /** What is raised and lowered behind a base, or behind nothing. */
  function scripts(base: Box, raised: Row, lowered: Row, isHigh: boolean): Box {
    const [high, low] = [raised, lowered].map(each => scaled(row(each), small))
    // Behind a tall base, scripts follow its top and foot instead of fixed places: with base.up at
    // 1.2, the raised part stands at 0.75, not 0.36.
    const up = isHigh ? base.up - 0.45 : 0.36
    const down = isHigh ? base.down - 0.1 : 0.16
    // Both scripts start at the same x, one above the other, so the wider sets the width. An empty
    // one must not add to the height, hence the length checks.
    return {
      width: base.width + Math.max(high.width, low.width) + 0.03,
      up: Math.max(base.up, raised.length ? up + high.up : 0),
      down: Math.max(base.down, lowered.length ? down + low.down : 0),
      marks: [...base.marks, ...at(high, base.width + 0.02, up), ...at(low, base.width + 0.02, -down)],
    }
  }

  /** Brackets as high as what they hold; the closing one is a mirror image. */
  function fence(open: string, held: Box, close: string): Box {
    const [top, foot, middle] = [held.up + 0.02, -held.down - 0.02, (held.up - held.down) / 2]
    const width = held.width + 0.6
    // Each shape is drawn as an opening bracket, whichever sign is given, since the closing one is
    // flipped afterwards. What isn't round, square or a bar becomes a curly brace with its point
    // at the middle.
    const side = (sign: string): Stroke => {
      if ('()'.includes(sign)) return { ...through(0.24, top, 0.02, middle, 0.24, foot), isArc: true }
      if ('[]'.includes(sign)) return through(0.24, top, 0.1, top, 0.1, foot, 0.24, foot)
      if (sign === '|') return through(0.16, top, 0.16, foot)
      const upper = [0.24, top, 0.16, top - 0.1, 0.16, middle + 0.12]
      return through(...upper, 0.06, middle, 0.16, middle - 0.12, 0.16, foot + 0.1, 0.24, foot)
    }
    const closing = side(close)
    // Flipping x within the full width puts a point at 0.24 the same distance from the right end.
    const mirrored = { ...closing, points: closing.points.map(([x, y]) => [width - x, y] as const) }
    return { width, up: top + 0.03, down: 0.03 - foot, marks: [side(open), ...at(held, 0.3, 0), mirrored] }
  }

  function matrix({ lines }: Kind<'matrix'>): Box {
    const cells = lines.map(line => line.map(row))
    // All lines share the height of the tallest cell, plus 0.2 between them.
    const height = Math.max(...cells.flat().map(cell => cell.up + cell.down)) + 0.2
    // The first line sets the number of columns, so there must be one and no other may be longer.
    // A shorter line counts as having no width in the columns it lacks.
    const columns = lines[0].map((_, place) => Math.max(...cells.map(line => line[place]?.width ?? 0)) + 0.7)
    // Centres the matrix on the axis. Two lines of plain text are 1.18 high each, so top is 0.3 +
    // 1.18 = 1.48, and 0.88 lies below the line.
    const top = axis + (height * cells.length) / 2
    const marks = cells.flatMap((line, down) =>
      line.flatMap((cell, place) => {
        const left = columns.slice(0, place).reduce((sum, width) => sum + width, 0)
        // Centres each cell in its column and line. With up 0.76 and down 0.22 in that example,
        // the first line of text stands at 1.48 - 0.86 = 0.62 and the second at -0.56.
        return at(
          cell,
          left + (columns[place] - cell.width) / 2,
          top - height * down - (height + cell.up - cell.down) / 2,
        )
      }),
    )
    const width = columns.reduce((sum, each) => sum + each, 0)
    return fence('[', { width, up: top, down: height * cells.length - top, marks }, ']')
  }

  function limits({ sign, raised, lowered }: Kind<'limits'>): Box {
    // What belongs under "lim" is centred below it rather than set behind it, and the wider of the
    // two sets the width. A raised part isn't used here.
    if (sign === 'lim') {
      const [name, below] = [text('lim'), scaled(row(lowered), small)]
      const width = Math.max(name.width, below.width)
      const marks = [...at(name, (width - name.width) / 2, 0), ...at(below, (width - below.width) / 2, -0.62)]
      return { width: width + 0.08, up: name.up, down: 0.62 + below.down, marks }
    }
    const plain = text(sign)
    if (sign === 'Σ') return scripts(plain, raised, lowered, false)
    const great = scaled(plain, 1.3)
    // The enlarged sign gets a set height and depth in place of the measured ones, which puts its
    // scripts at 1.1 - 0.45 = 0.65 and -(0.4 - 0.1) = -0.3.
    return scripts({ ...great, up: 1.1, down: 0.4, marks: at(great, 0, -0.08) }, raised, lowered, true)
  }

  function marked({ letters, mark }: Kind<'marked'>): Box {
    const own = text(letters)
    // The line sits lower over short letters: 0.66 for "x", but 0.84 for "h" or "AB".
    const y = /[a-z]/.test(letters) && !/[bdfhklt]/.test(letters) ? 0.66 : 0.84
    const [from, to] = [0.05, own.width - 0.04]
    const line = through(from, y, to, y)
    const head = through(to - 0.14, y + 0.08, to, y, to - 0.14, y - 0.08)
    return { ...own, up: y + 0.12, marks: [...own.marks, line, ...(mark === 'arrow' ? [head] : [])] }
  }

  // Each kind of atom needs a case: one that fell through would give undefined, and beside would
  // fail on it.
  function box(atom: Atom): Box {
    switch (atom.kind) {
      case 'signs':
        return text(atom.text)
      case 'fraction':
        return fraction(atom)
      case 'root':
        return root(atom)
      case 'script':
        // A script without a base stands behind empty text, which has no width but the usual
        // height, so it sits where it would behind a letter.
        return scripts(
          atom.base ? box(atom.base) : text(''),
          atom.raised,
          atom.lowered,
          Boolean(atom.base && isTall(atom.base)),
        )
      case 'bracket': {
        const held = row(atom.inside)
        // Brackets are drawn as strokes only around something tall; otherwise the font's own signs
        // are high enough and are set as text.
        if (atom.inside.some(isTall)) return fence(atom.open, held, atom.close)
        return beside([text(atom.open), held, text(atom.close)])
      }
      case 'matrix':
        return matrix(atom)
      case 'limits':
        return limits(atom)
      case 'marked':
        return marked(atom)
    }
  }

  return row
}
