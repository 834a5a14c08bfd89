/** A term multiplied by a number: 3 times "−sin x" is "−3sin x", and 3 times "1/x" is "3/x". */
export const times = (k: number, term: string): string => term.replace(/^(−?)(?:1(?=\/))?/, `$1${k}`)
