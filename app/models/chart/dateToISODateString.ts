const twoDigits = (part: number) => String(part).padStart(2, '0');

/** The calendar day of an instant, read in UTC. */
export const dateToISODateString = (date: Date): string =>
  [date.getUTCFullYear(), twoDigits(date.getUTCMonth() + 1), twoDigits(date.getUTCDate())].join(
    '-',
  );
