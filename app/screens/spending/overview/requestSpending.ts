import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { getStore } from '~/state/store/getStore';
import { bringToToday } from '~/utilities/timePeriods/bringToToday';
import { getSpendingVariables } from './getSpendingVariables';
import { SpendingDocument } from './Spending.generated';

/** Asks for what the tab shows first. The tab finds the answer in the cache, or joins the wait. */
export function requestSpending(): void {
  const timePeriod = bringToToday(getStore().getState().reports.timePeriod);
  void executeGraphQLQuery(SpendingDocument, getSpendingVariables(timePeriod));
}
