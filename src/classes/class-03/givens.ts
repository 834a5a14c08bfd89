// What the tasks on paper tell a child; their drawings show the same.

export const votes = (n: number): readonly [number, number, number] => [n, n + 2, n + 4]
export const dice = (n: number): number => (n % 3) + 1
export const firstMark = (n: number): number => 10 * n
export const seeds = (n: number): number => 20 + 3 * n
export const squareSide = (n: number): number => (n % 3) + 2
export const rectangles = (n: number): number => (n % 3) + 1
export const digits = (n: number): readonly [number, number, number] => [(n % 7) + 1, (n % 7) + 2, (n % 7) + 3]
export const prices = (n: number) => ({ notebook: 7 * n, book: 5 * n })
