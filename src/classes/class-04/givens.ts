// What the tasks on paper tell a child; their drawings show the same.

export const radius = (n: number): number => (n % 4) + 2
/** How many squares a point lies to the left of the mirror line. */
export const fromMirror = (n: number): number => (n % 4) + 1
