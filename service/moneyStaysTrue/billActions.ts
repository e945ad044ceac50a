/*
 * Simulates what a user does with bills and income, one action per phrase. Each action draws its
 * target from the current world and returns null, before it sends any change, if nothing fits.
 * Otherwise it sends one change to the app and returns an `Effect`, by which `checkEffect` decides
 * which transactions may differ afterwards. An empty `Effect` therefore claims that the user's own
 * fields stay the same on all transactions.
 */
import { addDays } from '../support/days.ts';
import { type Action, type Effect, pickTransactions, those, visible } from './Action.ts';
import type { World } from './World.ts';

interface Bill {
  id: number;
  account_id: string | null;
  visible: number;
}

interface Due {
  chargeDate: string;
  paymentStatus: string | null;
  subscription: { id: string; isIncome: boolean };
}

/**
 * Returns the bills that the app lists, or those that it does not list. Leaves out transfers,
 * because the actions would categorize them as spending or income.
 */
export const billsOf = ({ db, userId }: World, visible: 0 | 1): Bill[] =>
  db
    .prepare(
      `SELECT * FROM subscriptions WHERE user_id = ? AND visible = ? AND NOT suspended AND is_income = 0
         AND NOT EXISTS (SELECT 1 FROM transactions
           WHERE subscription_id = subscriptions.id AND paired_id IS NOT NULL)
         AND service_type <> 'credit_card_payment'`,
    )
    .all(userId, visible) as unknown as Bill[];

function pickBill(world: World, visible: 0 | 1): Bill | null {
  const bills = billsOf(world, visible);
  return bills.length > 0 ? world.random.pick(bills) : null;
}

/**
 * `checkEffect` calls this with the rows from before the action, so it covers the payments that
 * already belonged to the bill when it was drawn.
 */
const paymentsOf = ({ id }: Bill): Effect => ({ changes: (row) => row.subscription_id === id });

export const BILL_ACTIONS: Record<string, Action> = {
  'changes the category of a bill': async (world) => {
    const bill = pickBill(world, 1);
    if (!bill) return null;
    await world.send('setSubscriptionTransactionCategory', {
      subscriptionNodeId: `subscription_${bill.id}`,
      transactionCategoryNodeId: world.random.pick(['category_gift', 'category_bills_utilities']),
    });
    return paymentsOf(bill);
  },

  'takes a bill off the list': async (world) => {
    const bill = pickBill(world, 1);
    if (!bill) return null;
    await world.send('deleteSubscription', { subscriptionId: `subscription_${bill.id}` });
    return {};
  },

  'ends or continues a bill': async (world) => {
    const bill = pickBill(world, 1);
    if (!bill) return null;
    await world.send(world.random.pick(['userCancelled', 'markSubscriptionActive']), {
      subscriptionId: `subscription_${bill.id}`,
    });
    return {};
  },

  'adds a manual bill': async (world) => {
    const [paid] = pickTransactions(world, visible(world), 1);
    // Money out has a positive amount, so deposits are left out here, as are transfers and
    // payments that already belong to a bill.
    if (!paid || paid.amount <= 0 || paid.paired_id || paid.subscription_id) return null;
    await world.send('addManualSubscription', {
      service_name: paid.clean_name,
      amount: paid.amount,
      frequency: 12,
      next_expected_date: addDays(world.today(), world.random.between(1, 20)),
      service_type: 'bill',
      transactionNodeIds: [paid.id],
    });
    return those([paid]);
  },

  'puts a bill back on the list': async (world) => {
    const bill = pickBill(world, 0);
    if (!bill) return null;
    await world.send('changeSubscriptionCategory', {
      subscriptionId: `subscription_${bill.id}`,
      service_type: 'bill',
    });
    return {};
  },

  'names a payer as income': async (world) => {
    const came = visible(world).filter((row) => row.type === 'deposit' && row.amount < 0);
    if (came.length === 0) return null;
    const payer = world.random.pick(came).clean_name;
    // Takes all visible deposits of the drawn payer, not just the drawn one. If three deposits
    // share the `clean_name`, all three ids are sent and all three may change.
    const pay = came.filter((row) => row.clean_name === payer);
    await world.send('submitManualIncomeRules', {
      recurringIncomes: [],
      aperiodicIncomes: [{ name: payer, amount: 1, transactionIds: pay.map(({ id }) => id) }],
    });
    return those(pay);
  },

  'marks a bill as paid': async (world) => {
    const { viewer } =
      await world.ask(`{ viewer { upcomingSubscriptionCharges(isPaydayView: false) {
      visibleItems { chargeDate paymentStatus subscription { id isIncome } } } } }`);
    const { visibleItems } = viewer.upcomingSubscriptionCharges as { visibleItems: Due[] };
    // Keeps only charges without a payment status, so a charge that was marked before is not drawn
    // again once it has one.
    const due = visibleItems.filter(
      ({ paymentStatus, subscription }) => !paymentStatus && !subscription.isIncome,
    );
    if (due.length === 0) return null;
    const { chargeDate, subscription } = world.random.pick(due);
    // Unlike the row numbers from `billsOf`, this id already starts with `subscription_`, so it is
    // sent as it is. The day tells which of the bill's charges is meant.
    await world.send('markSubscriptionPaid', { subscriptionId: subscription.id, chargeDate });
    return {};
  },
};
