/*
 * Simulates a user who sets up a budget: files a few deposits, then saves the plan with some bills
 * ticked and others unticked. It saves the plan even if there are no deposits or bills, so it
 * never returns null. The `Effect` covers both the filed deposits and the payments of the touched
 * bills.
 */
import { type Action, pickTransactions, visible } from './Action.ts';
import { billsOf } from './billActions.ts';

export const BUDGET_ACTIONS: Record<string, Action> = {
  'sets up a budget': async (world) => {
    const { random } = world;
    // When the app saves a budget, it categorizes the selected deposits as income. This test also
    // changes some deposits to "other".
    const pay = visible(world).filter(({ amount, paired_id: paired }) => amount < 0 && !paired);
    const filed = pickTransactions(world, pay, 4);
    const file = async (category: string, isChosen: boolean) => {
      // Splits the deposits by position: of four, those at 1 and 3 become income, and those at 0
      // and 2 become "other". A single deposit only goes to "other".
      const ids = filed.filter((_, index) => index % 2 === Number(isChosen)).map(({ id }) => id);
      if (ids.length === 0) return;
      await world.send('setTransactionsCategory', {
        transactionNodeIds: ids,
        transactionCategoryNodeId: `category_${category}`,
      });
    };
    await file('income', true);
    await file('other', false);

    const bills = billsOf(world, 1).map(({ id }) => id);
    const ticked = bills.filter(() => random.next() < 0.3);
    // A ticked bill can't be unticked too, so no bill is sent in both lists.
    const unticked = bills.filter((id) => !ticked.includes(id) && random.next() < 0.2);
    await world.send('saveBudgetPlanAndUpdateSubscriptionCategories', {
      month: world.today(),
      custom_income: 500_000,
      custom_bills: 100_000,
      subscriptionIdsBillsAndUtilities: ticked.map((id) => `subscription_${id}`),
      subscriptionIdsUncategorized: unticked.map((id) => `subscription_${id}`),
      ...(random.next() < 0.5 && { savings_target: 50_000 }),
    });
    const touched = new Set([...ticked, ...unticked]);
    const ids = new Set(filed.map(({ id }) => id));
    return { changes: (row) => ids.has(row.id) || touched.has(row.subscription_id ?? -1) };
  },
};
