interface Dated {
  date: string;
}

/** Oldest first. Calendar days are in order when their texts are. */
export const byDate = (a: Dated, b: Dated): number =>
  a.date < b.date ? -1 : a.date > b.date ? 1 : 0;
