import type { CreditFulfillmentFailure } from './CreditReport';
import { sortByDate } from './sortByDate';

/** The newest failure that enrolling again would mend and that the user may be told of. */
export const chooseCreditFulfillmentFailure = (
  failures: readonly CreditFulfillmentFailure[],
): CreditFulfillmentFailure | null =>
  sortByDate(failures, ({ date }) => date).find(
    ({ warrantsReenrollment, publicMessage }) => warrantsReenrollment && publicMessage !== null,
  ) ?? null;
