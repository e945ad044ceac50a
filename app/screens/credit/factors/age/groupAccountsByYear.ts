import { isClosed } from '~/models/credit/accountCategories';
import type { CreditAccount } from '~/models/credit/CreditReport';
import { sortByDate } from '~/models/credit/sortByDate';
import { rememberByIdentity } from '~/utilities/values/rememberByIdentity';
import { groupByPeriod } from '../../kit/timelinePeriods';

/**
 * Returns which accounts were opened or closed in each year, earliest first. A closed account
 * appears twice: once as opened, and once as closed.
 */
export const groupAccountsByYear = rememberByIdentity((accounts: readonly CreditAccount[]) => {
  const changes = [
    ...accounts.map((account) => ({ account, kind: 'Opened', date: account.date_opened })),
    ...accounts
      .filter(isClosed)
      .map((account) => ({ account, kind: 'Closed', date: account.status_date })),
  ];
  return groupByPeriod(
    sortByDate(changes, ({ date }) => date, 'oldest'),
    ({ date }) => date,
    'year',
  );
});
