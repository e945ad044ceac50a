import type { CreditFulfillmentFailure } from './CreditReport';
import { sortByDate } from './sortByDate';

/**
 * Returns the newest failure that the user can fix by enrolling again and that has a message for
 * users.
 */
export const chooseCreditFulfillmentFailure = (
  failures: readonly CreditFulfillmentFailure[],
): CreditFulfillmentFailure | null =>
  sortByDate(failures, ({ date }) => date).find(
    ({ warrantsReenrollment, publicMessage }) => warrantsReenrollment && publicMessage !== null,
  ) ?? null;
