import { expect, test } from 'vitest'
import { csvFile } from '../../src/accounts/staff/csv'

test.each([
  ['A "good" day', '"A ""good"" day"'],
  ['5 - 3 = 2', '"5 - 3 = 2"'],
  ['=SUM(A1)', `"'=SUM(A1)"`],
  ['\0 \t-1', `"' \t-1"`],
  ['\u00a0@home', `"'\u00a0@home"`],
  ['+91 98765', `"'+91 98765"`],
  ['दो\nपंक्तियाँ', '"दो\nपंक्तियाँ"'],
  [0, '"0"'],
  ['\0', '""'],
  [null, '""'],
])('a spreadsheet shows %j as it is, and runs nothing', async (cell, written) => {
  const bytes = new Uint8Array(await csvFile([[cell, 'b'], ['c']]).arrayBuffer())
  expect(new TextDecoder('utf-8', { ignoreBOM: true }).decode(bytes)).toBe(`\uFEFF${written},"b"\r\n"c"\r\n`)
})
