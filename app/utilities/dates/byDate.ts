interface Dated {
  date: string;
}

/**
 * Sorts the oldest day first. Comparing the text is enough, because days have the form
 * "2026-03-04".
 */
export const byDate = (a: Dated, b: Dated): number =>
  a.date < b.date ? -1 : a.date > b.date ? 1 : 0;
