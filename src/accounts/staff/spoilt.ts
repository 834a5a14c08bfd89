// What spreadsheets do to a class list by themselves, seen in the file that they save.

const months = [
  'Jan|Feb|Mar|Apr|May|Jun|Jul|Aug|Sept?|Oct|Nov|Dec',
  '(जन(वरी)?|फ़?र(वरी)?|मार्च|अप्रैल|मई|जून|जुल(ाई)?|अग(स्त)?|(सित|नव|दिस)(ंबर|म्बर)?|अक्[टत]ू(बर)?)[॰.]?',
].join('|')
const day = '(0?[1-9]|[12]\\d|3[01])'
const year = '((19|20)\\d\\d)'

/** 5-1 becomes 05-Jan or 05/01/2026, 5-13 becomes May-13, and what is too wide for its column becomes ####. */
const date = new RegExp(
  `^(${day}-(${months})(-${year}|-\\d\\d)?|(${months})-\\d\\d|${day}/${day}/(${year}|\\d\\d)|##+)$`,
)
/** 123456789012 becomes 1.23457E+11, 12E5 becomes 1.20E+06, and 5E-05, which is class 5 E, 5.00E-05 or 0.00005. */
const number = /^(\d((\.\d+)?e\+|\.\d\de-)\d+|0\.00\d+)$/i

const fullDate = new RegExp(`^${day}-(0?[1-9]|1[0-2])-${year}$`)
const isPadded = (id: string) => /^\d\d-\d\d-\d{4}$/.test(id)

/**
 * What a spreadsheet made of each ID of a list, if anything. They must stand as in the file: capitals would hide it.
 * Where 5-1 becomes 05-01-2026, a school may also write class, roll number and year like that. Then others of the list
 * show it: 05-13-2026 is no date, and 5-1-2026 would have got its noughts.
 */
export function spoiltIds(ids: readonly string[]): ('idIsDate' | 'idIsNumber' | undefined)[] {
  const areMeant = ids.some(id => isPadded(id) !== fullDate.test(id))
  const isDate = (id: string) => date.test(id) || (!areMeant && fullDate.test(id))
  return ids.map(id => (number.test(id) ? 'idIsNumber' : isDate(id) ? 'idIsDate' : undefined))
}

const garbled = new RegExp(
  [
    // Opened as Windows-1252. Control signs stand for what it has no letters for.
    '[àÂÃØ][€ƒ¡-¿]|Ù[¾ˆ„†…]|[áê][¯±¹-»]|â€|ï»¿|[\\x80-\\x9f]',
    // On a Mac.
    '[‡√][¢-ß™-≥]|‚Ä|Ôªø',
    // As for DOS, which spreadsheets suggest when they import a text.
    'α[ª-ñ]|ΓÇ|Óñ|[│-▓]',
  ].join('|'),
)

/** राम reads à¤°à¤¾à¤®, ‡§∞‡§æ‡§Æ or αñ░αñ╛αñ« once a list was opened in an old encoding, and D’Mello reads Dâ€™Mello. */
export const isGarbled = (text: string): boolean => garbled.test(text)
