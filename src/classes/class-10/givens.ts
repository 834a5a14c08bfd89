// What the tasks on paper tell a learner; their drawings show the same.

/** Where a parallel to BC cuts the sides of a triangle. */
export const cutSides = (n: number) => ({ ad: 2 * n, db: 3 * n, ae: 4 * n })
export const shadows = (n: number) => ({ pole: n, ofPole: 2 * n, ofTree: 6 * n })
export const legs = (n: number): number => 2 * n
/** How far apart the two points are from which a tower is seen. */
export const between = (n: number): number => 2 * n
export const tangents = (n: number) => ({ op: 5 * n, radius: 3 * n })
export const quarterRing = (n: number) => ({ outer: 2 * n, inner: n })
