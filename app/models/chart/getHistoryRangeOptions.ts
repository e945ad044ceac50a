/**
 * Lists the time ranges that a history chart offers. The four fixed ranges are included even if
 * the history is shorter than they are, and a history of more than 12 months adds one that covers
 * it in full, rounded up to half a year. Each call returns a new array, but the fixed options in
 * it are shared objects, so callers must not change them.
 */
export interface HistoryRangeOption {
  label: string;
  /** In months. */
  value: number;
  accessibilityLabel: string;
  accessibilityHint: string;
}

const OPTIONS: readonly HistoryRangeOption[] = [
  {
    label: '1M',
    value: 1,
    accessibilityLabel: '1 Month',
    accessibilityHint: 'Press to display the past 1 month',
  },
  {
    label: '3M',
    value: 3,
    accessibilityLabel: '3 Months',
    accessibilityHint: 'Press to display the past 3 months',
  },
  {
    label: '6M',
    value: 6,
    accessibilityLabel: '6 Months',
    accessibilityHint: 'Press to display the past 6 months',
  },
  {
    label: '1Y',
    value: 12,
    accessibilityLabel: '1 Year',
    accessibilityHint: 'Press to display the past year',
  },
];

/** Returns the time ranges that the user can choose if the history covers this many months. */
export const getHistoryRangeOptions = (months: number): HistoryRangeOption[] =>
  months > 12
    ? [
        ...OPTIONS,
        {
          label: 'ALL',
          value: Math.ceil(months / 6) * 6,
          accessibilityLabel: 'All Time',
          accessibilityHint: 'Press to display the full history',
        },
      ]
    : [...OPTIONS];
