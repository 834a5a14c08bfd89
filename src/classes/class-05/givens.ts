// What the tasks on paper tell a child; their drawings show the same.

export const tilesAlong = (n: number): number => (n % 5) + 3
export const squareSide = (n: number): number => (n % 3) + 2
export const quiltLength = (n: number): number => (n % 5) + 4
export const stars = (n: number) => ({ monday: n, tuesday: n + 2 })
export const cubeEdge = (n: number): number => (n % 3) + 1
export const boxLength = (n: number): number => (n % 4) + 2
