// What the tasks on paper tell a learner; their drawings show the same.

export const diagonals = (n: number) => ({ short: (n % 4) + 4, long: (n % 4) + 6 })
export const ladder = (n: number) => ({ length: 5 * n, foot: 3 * n })
/** The top and the front of a cuboid, laid flat side by side. */
export const unfolded = (n: number) => ({ top: n + 2, front: n, width: n + 1 })
/** How many cubes stand on each place of a 2 × 2 base. */
export const stacks = (n: number) => {
  const low = (n % 3) + 1
  return { front: [low, low + 1], back: [low + 1, 1] } as const
}
export const trapezium = (n: number) => ({ short: n + 4, long: n + 8, height: n })
export const house = (n: number) => ({ width: 2 * n, walls: n + 2, roof: n })
export const cuboid = (n: number) => ({ length: n + 1, width: n + 2, height: n + 3 })
