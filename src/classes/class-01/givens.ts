// What the tasks on paper tell a child; their drawings show the same.

export const mangoes = (n: number): number => (n % 9) + 1
export const marbles = (n: number): number => (n % 6) + 2
export const birds = (n: number): number => (n % 8) + 3
/** More than the ten that make a bundle. */
export const looseSticks = (n: number): number => (n % 9) + 1
export const children = (n: number): number => (n % 5) + 2
export const pickedMangoes = (n: number): number => (n % 5) + 2
