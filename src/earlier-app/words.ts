import { counted, type Lang } from '../common/text'

declare const LANG: Lang
/** The language of this copy of the script; the build sets it. */
export const lang = LANG

export const words = (hi: string, en: string): string => (lang === 'en' ? en : hi)

export const gradeName = (grade: number): string => words(`कक्षा ${grade}`, `Class ${grade}`)

export const starCount = (stars: number): string =>
  words(counted(stars, 'सितारा', 'सितारे'), counted(stars, 'star', 'stars'))
