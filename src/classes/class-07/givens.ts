// What the tasks on paper tell a learner; their drawings show the same.

export const crossingAngle = (n: number): number => 30 + 5 * n
export const triangle = (n: number) => ({ ab: (n % 4) + 5, ac: (n % 4) + 4, bc: (n % 4) + 3 })
/** Into how many columns a rectangle is divided. */
export const columns = (n: number): number => (n % 5) + 3
export const segment = (n: number): number => (n % 5) + 4
export const cubeEdge = (n: number): number => (n % 3) + 1
