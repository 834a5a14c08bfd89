// What the tasks on paper tell a learner; their drawings show the same.

/** The feasible region lies below x + y = sum, left of x = right and below y = top. */
export const region = (n: number) => ({ sum: 4 * n, right: 3 * n, top: 2 * n })
