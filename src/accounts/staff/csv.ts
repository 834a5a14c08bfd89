type Cell = string | number | null | undefined

/**
 * A CSV file that spreadsheets open with every letter right, and without running anything in it. Every row, and there is
 * one at least, names its cells by the headings.
 */
export function csvFile(rows: readonly Record<string, Cell>[]): Blob {
  const headings = Object.keys(rows[0])
  const lines = [headings, ...rows.map(row => headings.map(heading => row[heading]))]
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
