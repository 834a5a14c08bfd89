/** The files of an NCERT textbook on the publisher's site: the code of each part, with its number of chapters. */
export type Files = Readonly<Record<string, number>>

const site = 'https://ncert.nic.in'
const pdf = (code: string, section: string) => `${site}/textbook/pdf/${code}${section}.pdf`

export const frontMatter = (code: string) => pdf(code, 'ps')

export const bookPage = (code: string, chapters: number) => `${site}/textbook.php?${code}=0-${chapters}`

/** The chapters with links to their files, which count from 1 in each part. */
export function linked<Item>(files: Files, chapters: Item[]): (Item & { source: string })[] {
  const links = Object.entries(files).flatMap(([code, count]) =>
    Array.from({ length: count }, (_, place) => pdf(code, String(place + 1).padStart(2, '0'))),
  )
  return chapters.map((chapter, place) => ({ ...chapter, source: links[place] }))
}
