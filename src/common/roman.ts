const pieces: readonly (readonly [value: number, letters: string])[] = [
  [1000, 'M'],
  [900, 'CM'],
  [500, 'D'],
  [400, 'CD'],
  [100, 'C'],
  [90, 'XC'],
  [50, 'L'],
  [40, 'XL'],
  [10, 'X'],
  [9, 'IX'],
  [5, 'V'],
  [4, 'IV'],
  [1, 'I'],
]

/** The groups of letters that a numeral is read in, each with its value: X and IV for 14. */
export function romanParts(n: number): (readonly [value: number, letters: string])[] {
  const parts = []
  let rest = n
  for (const piece of pieces) for (; rest >= piece[0]; rest -= piece[0]) parts.push(piece)
  return parts
}

export const roman = (n: number): string =>
  romanParts(n)
    .map(([, letters]) => letters)
    .join('')

/** The value of a numeral in its usual form, or 0. */
export function readRoman(text: string): number {
  let value = 0
  let rest = text
  for (const [worth, letters] of pieces)
    for (; rest.startsWith(letters); rest = rest.slice(letters.length)) value += worth
  return !rest && value < 4000 && roman(value) === text ? value : 0
}
