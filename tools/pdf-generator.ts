import { readFile } from 'node:fs/promises'

// The generator that lays out PDFs, with what it lacks for our papers written into its code.

/** It asks for this while it loads; the oldest browsers don't have it yet. */
const hasOwn = 'Object.hasOwn ??= (object, key) => Object.prototype.hasOwnProperty.call(object, key);\n'

/**
 * The text of a word, where readers would take another one from its letters, as with much of Hindi: some are joined or
 * change places, and a sign that is moved above or below its letter looks to them like a word of its own.
 */
const markOf = `markOf(codes, places, text) {
    const told = codes.map(code => String.fromCodePoint(...this.unicode[parseInt(code, 16)])).join('');
    if (told === text && !places.some(({ xOffset, yOffset }) => xOffset || yOffset)) return '';
    const hex = Array.from({ length: text.length }, (_, n) => text.charCodeAt(n).toString(16).padStart(4, '0')).join('');
    return '/Span <</ActualText <feff' + hex + '>>> BDC';
  }`

/** Pieces of its code, each found there once, and what stands in their place; "$&" is the piece itself. */
const mends: readonly (readonly [piece: string, mended: string])[] = [
  // It passes over whatever has no width in a figure's label: the signs above and below Hindi letters.
  ['pos.hidden || isEqual(pos.width, 0)', 'pos.hidden'],
  // A formula comes as a font that measures and draws itself.
  ['provideFont(familyName, bold, italics) {', "$& if (typeof familyName !== 'string') return familyName;"],
  [
    'this.pdfDocument.text(inline.text, x + inline.x, shiftedY, options);',
    `if (inline.font.draw) {
      const place = { x: x + inline.x, y: shiftedY, size: inline.fontSize, color: inline.color };
      inline.font.draw(this.pdfDocument, place);
    } else $&`,
  ],
  // No printer places a word more finely than this, and the files are smaller.
  [
    `this.addContent('BT');
    this.addContent(\`1 0 0 1 \${pdfkit_browser_number(x)} \${pdfkit_browser_number(y)} Tm\`);`,
    `this.addContent('BT');
    this.addContent(\`1 0 0 1 \${Math.round(100 * x) / 100} \${Math.round(100 * y) / 100} Tm\`);`,
  ],
  // Its words say their text, so that they can be found and copied.
  ['encode(text, features) {', `${markOf}\n  $&`],
  [
    'const scale = this._fontSize / 1000;',
    '$& const mark = this._font.markOf(encoded, positions, text); if (mark) this.addContent(mark);',
  ],
  ["this.addContent('ET');", "if (mark) this.addContent('EMC'); $&"],
]

export async function pdfGenerator(): Promise<string> {
  let code = hasOwn + (await readFile('node_modules/pdfmake/build/pdfmake.js', 'utf8'))
  for (const [piece, mended] of mends) {
    const place = code.indexOf(piece)
    if (place < 0 || code.includes(piece, place + 1))
      throw new Error(`The PDF generator has changed. This must stand in its code once, and doesn’t:\n${piece}`)
    code = code.replace(piece, mended)
  }
  return code
}
