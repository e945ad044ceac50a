const twoDigits = (part: number) => String(part).padStart(2, '0');

/** Returns the calendar day in UTC, not in the device’s time zone. */
export const dateToISODateString = (date: Date): string =>
  [date.getUTCFullYear(), twoDigits(date.getUTCMonth() + 1), twoDigits(date.getUTCDate())].join(
    '-',
  );
