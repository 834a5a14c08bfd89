/** The first four different candidates. The answer leads the list, so no wrong choice repeats it. */
export function firstFour<T>(candidates: readonly T[]): T[] {
  const four: T[] = []
  for (const candidate of candidates) {
    if (four.includes(candidate)) continue
    if (four.push(candidate) === 4) break
  }
  return four
}
