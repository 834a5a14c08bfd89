type Cell = string | number | null | undefined

/** A CSV file that spreadsheets open with every letter right, and without running anything in it. */
export const csvFile = (rows: readonly (readonly Cell[])[]): Blob =>
  new Blob([`\uFEFF${rows.map(row => `${row.map(csvCell).join(',')}\r\n`).join('')}`], {
    type: 'text/csv;charset=utf-8',
  })

/** An apostrophe keeps a spreadsheet from reading a text as a formula. */
function csvCell(cell: Cell): string {
  const text = String(cell ?? '').replaceAll('\0', '')
  // biome-ignore lint/suspicious/noControlCharactersInRegex: spreadsheets pass over these before a formula
  const isFormula = /^[\x01-\x1f\s]*[=+\-@]/.test(text)
  return `"${isFormula ? "'" : ''}${text.replaceAll('"', '""')}"`
}
