interface Dated {
  date: string;
}

/**
 * Sorts the oldest day first. Compares text, because days such as "2026-03-04" are then in the
 * right order.
 */
export const byDate = (a: Dated, b: Dated): number =>
  a.date < b.date ? -1 : a.date > b.date ? 1 : 0;
