/** "5, 10, 15" */
export const list = (values: readonly (string | number)[]): string => values.join(', ')

/** The wrong answers at some distances from the right one, in this order. */
export const around = (n: number, offsets: readonly number[], format: (n: number) => string = String): string[] =>
  offsets.map(offset => format(n + offset))

export const nearby = (n: number): string[] => around(n, [-1, 1, 2])

/** The list in wrong orders: each time, two neighbours have changed places. The numbers name the first of the two. */
export const swapped = <Value>(values: readonly Value[], places: readonly number[] = [0, 1, 2]): Value[][] =>
  places.map(place => [...values.slice(0, place), values[place + 1], values[place], ...values.slice(place + 2)])
