// What the tasks on paper tell a child; their drawings show the same.

export const shells = (n: number): number => 6 * n
export const groups = (n: number): number => (n % 5) + 2
export const balloons = (n: number) => ({ red: n, blue: n + 3, yellow: n + 1 })
