// What the tasks on paper tell a learner; their drawings show the same.

export const pupils = (n: number) => ({ a: { walk: n, bus: 3 * n }, b: { walk: 2 * n, bus: 2 * n } })
export const crossing = (n: number): number => 50 + n
export const equalSides = (n: number): number => n + 2

export const chord = (n: number) => ({ radius: 5 * n, distance: 3 * n })
export const triangle = (n: number) => ({ ab: n + 3, bc: n + 4, ca: n + 5 })
export const field = (n: number): readonly [number, number, number] => [13 * n, 14 * n, 15 * n]
export const segment = (n: number): number => 2 * n
export const angle = (n: number): number => 5 * n
/** The angle between the equal sides of an isosceles triangle. */
export const apex = (n: number): number => 4 * n
