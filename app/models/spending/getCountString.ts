/** Shortens a count so that it fits in a small circle, for example `7x` or `1.2k`. */
export const getCountString = (count: number): string =>
  count < 1000 ? `${count}x` : `${(Math.floor(count / 100) / 10).toFixed(1)}k`;
