type Cell = string | number | null | undefined

/**
 * A CSV file that spreadsheets open with every letter right, and without running anything in it. Every row, and there is
 * one at least, names its cells by the headings. `passwords` names the column in which every character counts.
 */
export function csvFile(rows: readonly Record<string, Cell>[], passwords?: string): Blob {
  const headings = Object.keys(rows[0])
  const cellsOf = (row: Record<string, Cell>) =>
    headings.map(heading => (heading === passwords ? row[heading] : unchanged(row[heading])))
  const lines = [headings, ...rows.map(cellsOf)]
  return new Blob([`\uFEFF${lines.map(line => `${line.map(csvCell).join(',')}\r\n`).join('')}`], {
    type: 'text/csv;charset=utf-8',
  })
}

/** An apostrophe keeps a spreadsheet from reading a text as a formula. */
function csvCell(cell: Cell): string {
  const text = String(cell ?? '').replaceAll('\0', '')
  // biome-ignore lint/suspicious/noControlCharactersInRegex: spreadsheets pass over these before a formula
  const isFormula = /^[\x01-\x1f\s]*[=+\-@]/.test(text)
  return `"${isFormula ? "'" : ''}${text.replaceAll('"', '""')}"`
}

const months =
  'jan(uary)?|feb(ruary)?|mar(ch)?|apr(il)?|may|june?|july?|aug(ust)?|sept?(ember)?|oct(ober)?|nov(ember)?|dec(ember)?'
const signs = '[\\d\\s.,:/()%$₹+-]*'
/** What spreadsheets take for a number, a date or a time; what begins as a formula is kept already. */
const looksNumeric = new RegExp(`^(?!\\s*[+-])(?=\\D*\\d)${signs}((e|[ap]m|\\s[ap]|${months})${signs})?$`, 'i')
/** Longer ones are shown rounded. */
const staysNumber = /^(0|[1-9]\d{0,10})(\.\d*[1-9])?$/

/** A sign that nobody sees, and that is trimmed away wherever people copy it to, keeps 3/7 from becoming a day in July. */
const unchanged = (cell: Cell): Cell =>
  typeof cell === 'string' && looksNumeric.test(cell) && !staysNumber.test(cell) ? `${cell}\uFEFF` : cell
