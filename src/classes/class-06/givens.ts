// What the tasks on paper tell a learner; their drawings show the same.

export const dotsAlong = (n: number): number => (n % 5) + 2
export const angle = (n: number): number => 20 + 5 * n
/** A rectangle that loses a square of 2 cm at one corner. */
export const cutRectangle = (n: number) => ({ length: (n % 5) + 7, width: (n % 5) + 4 })
export const rectangle = (n: number) => ({ length: (n % 4) + 4, width: (n % 2) + 2 })
export const sideAndDiagonal = (n: number) => ({ side: (n % 3) + 3, diagonal: (n % 3) + 5 })
export const radius = (n: number): number => (n % 4) + 2
/** How many squares P lies to the left of the mirror line. */
export const fromMirror = (n: number): number => (n % 4) + 2
export const card = (n: number) => ({ length: n + 3, width: n + 1 })
