import { formatFrequency } from '~/utilities/dates/formatFrequency';

export const MONTHLY_FREQUENCY = 12;

/** The schedules that a user can choose from, in charges per year. */
export const SUBSCRIPTION_FREQUENCIES = [52, 26, 24, MONTHLY_FREQUENCY, 6, 4, 2, 1].map(
  (value) => ({
    value,
    label: formatFrequency(value),
  }),
);
