/*
 * Builds the database from which the compared households start. `makeHousehold` opens an empty
 * twin, runs the steps one after another on it, and returns the finished database as bytes. Steps
 * pass nothing to each other directly: later ones look up in the database what earlier ones
 * created, so the order matters. Banks must be linked before their accounts and bills are used,
 * the custom category must exist before the rule and the budget item, and the payment method
 * before the negotiations. A lookup that finds nothing fails the whole setup.
 */
import { openOldBank } from '../banks/testOldBank.ts';
import { saveFacts } from '../domains/credit/creditFile.ts';
import { troubledFile } from '../domains/credit/sampleFiles.ts';
import { POLICY_SEAL } from '../domains/insurance/policies.ts';
import { accept, sharingOf } from '../domains/sharing/sharing.ts';
import { addDays } from '../support/days.ts';
import { seal } from '../support/seal.ts';
import { openTwin, type Twin } from './openTwin.ts';

const ADDRESS = { street: '12 Maple Street', city: 'Madison', state: 'WI', zip: '53703' };
/**
 * Sent as `billData` with both negotiations. The account number is text, because a number would
 * lose its leading zeros.
 */
const BILL = {
  accountHolder: 'Ada Byron',
  phone: '6085550134',
  accountNumber: '0012345',
  accountPin: '7731',
  address: ADDRESS,
};

/**
 * Shared with the everyday event that cancels credit monitoring and starts it again, so that the
 * second enrollment sends the same details as the first.
 */
export const CREDIT_DETAILS = {
  firstName: 'Ada',
  lastName: 'Byron',
  address1: ADDRESS.street,
  city: ADDRESS.city,
  state: ADDRESS.state,
  zip: ADDRESS.zip,
  ssnFourDigits: '1111',
  dob: '1990-12-10',
};

/**
 * Each step gets the same twin and takes from it the helpers it needs. The promise is awaited, but
 * its value is ignored.
 */
type Step = (twin: Twin) => Promise<unknown>;

/**
 * The steps that set up the household. Its data is spread over these simulated banks:
 * - Highland has the bills, a card and the mortgage.
 * - Lakeshore has the account from which the savings are transferred.
 * - Copperline has another card.
 * - Meridian has a bill whose cancellation never finishes.
 */
const STEPS: Step[] = [
  async (twin) => {
    // These are the two banks whose bills later steps look up. They are opened before any bank is
    // linked.
    for (const bank of ['highland', 'meridian'])
      openOldBank(twin.db, 'user_ada', bank, twin.today());
    // Links one bank at a time, so that ids are handed out in the same order on each run. Each
    // link also waits 3 minutes, which makes 12 here and 15 with the wait between the
    // negotiations. A twin opened from the finished image starts at minute 30, so the waits in all
    // steps together must stay below that.
    for (const bank of ['highland', 'lakeshore', 'copperline', 'meridian']) await twin.link(bank);
  },
  ({ send }) => send('createAppleCardAccount'),
  async ({ send, db, contextOf }) => {
    await send('inviteToOrganization', { name: 'Bea', email: 'bea@example.com' });
    // Accepts the invitation directly instead of through a mutation, in a context without a user.
    // `sharingOf` must already find the sharing, so this has to follow the invitation.
    accept(contextOf(null), sharingOf(db, 'user_ada')!, 'user_bea');
  },

  // Accounts
  ({ send, account }) =>
    send('updateAccount', {
      accountId: account('highland', 'checking'),
      customName: 'Household',
      includeInNetWorth: false,
    }),
  ({ send, account }) =>
    send('addBalanceAlert', {
      accountId: account('highland', 'card'),
      direction: 'above',
      amount: 60_000,
      active: true,
    }),
  ({ send, account, today }) =>
    send('createDebtPaydownPlan', {
      effectiveFrom: `${today()}T12:00:00Z`,
      accounts: [
        account('highland', 'card'),
        account('copperline', 'card'),
        account('apple_card', 'card'),
      ].map((accountNodeId, priorityOrder) => ({
        accountNodeId,
        monthlyAmount: 10_000,
        priorityOrder,
      })),
    }),
  ({ send, account }) =>
    send('createManualAssetBackedDebt', {
      name: 'Home',
      type: 'mortgage',
      currentBalanceCents: 0,
      assetValueCents: 40_000_000,
      existingDebtId: account('highland', 'mortgage'),
    }),

  // Credit
  async ({ send, contextOf, today }) => {
    // The credit facts are saved before enrollment. The next two steps need entries in the credit
    // report: one that belongs to the Highland card, and one that belongs to no account.
    saveFacts(contextOf('ada'), troubledFile(today()));
    await send('enrollVelmorExperianUser', CREDIT_DETAILS);
  },
  ({ send, find, account }) =>
    send('setExperianAccountAlias', {
      accountHash: find(
        'SELECT hash FROM credit_report_entries WHERE account_id = ?',
        account('highland', 'card'),
      ),
      alias: 'Groceries',
    }),
  ({ send, find }) =>
    send('createManualDebt', {
      name: 'Old Loan',
      type: 'other',
      currentBalanceCents: 900_000,
      creditAccountUid: find('SELECT hash FROM credit_report_entries WHERE account_id IS NULL'),
    }),

  // Categories, tags and rules
  ({ send }) =>
    send('createCustomTransactionCategoryWithCategoryTypes', {
      label: 'Fun',
      iconKey: 'ship',
      color: '#3560D0',
      categoryType: 'expense',
    }),
  ({ send, bill, find }) =>
    send('saveTransactionRule', {
      matchRules: { v1: { transactionNameContains: 'Netflix' } },
      subscriptionId: bill('highland', 'yoga'),
      transactionCategoryId: find("SELECT id FROM categories WHERE user_id = 'user_ada'"),
    }),

  // Bills
  ({ send, bill, today }) =>
    send('updateSubscription', {
      id: bill('highland', 'netflix'),
      service_name: 'Films',
      next_expected_date: addDays(today(), 9),
      frequency: 12,
    }),
  ({ send, bill, find }) =>
    send('setSubscriptionTransactionCategory', {
      subscriptionNodeId: bill('highland', 'badger-power'),
      transactionCategoryNodeId: find("SELECT id FROM categories WHERE user_id = 'user_ada'"),
    }),
  ({ send, bill }) =>
    send('markSubscriptionPaid', { subscriptionId: bill('highland', 'badger-power') }),
  ({ send, bill }) => send('deleteSubscription', { subscriptionId: bill('highland', 'spotify') }),
  async ({ send, bill }) => {
    // Unlike the bill deleted in the step before, this one is ended and then continued under the
    // same id, so the household also has a bill with that history.
    const subscriptionId = bill('highland', 'dropbox');
    await send('userCancelled', { subscriptionId });
    await send('markSubscriptionActive', { subscriptionId });
  },
  ({ send, find, today, connection }) =>
    send('addManualSubscription', {
      service_name: 'Market',
      amount: 5000,
      frequency: 12,
      next_expected_date: addDays(today(), 5),
      transactionNodeIds: [
        find(
          `SELECT transactions.id FROM transactions JOIN accounts ON accounts.id = account_id
           WHERE master_account_id = ? AND type = 'purchase' ORDER BY sequence DESC`,
          connection('highland'),
        ),
      ],
    }),
  ({ send, today }) =>
    send('addTrial', {
      service_name: 'Trial',
      amount: 999,
      frequency: 12,
      reminder_date: addDays(today(), 10),
    }),
  ({ send, find, connection }) =>
    send('submitManualIncomeRules', {
      recurringIncomes: [],
      aperiodicIncomes: [
        {
          name: 'Pay',
          amount: 1,
          transactionIds: JSON.parse(
            find(
              `SELECT json_group_array(transactions.id) FROM transactions
               JOIN accounts ON accounts.id = account_id
               WHERE master_account_id = ? AND type = 'deposit'`,
              connection('highland'),
            ),
          ) as string[],
        },
      ],
    }),
  ({ send, bill }) =>
    send('dismissOffer', {
      serviceOfferId: 'offer_meadow-wireless',
      subscriptionId: Number(bill('highland', 'verizon').split('_')[1]),
      placement: 'inline',
    }),

  // Payment method, negotiations, cancellations and insurance
  ({ send }) =>
    send('addStripePaymentMethod', { stripeSourceId: 'tok_visa_4242_1240_x', makeDefault: true }),
  async ({ send, find, wait }) => {
    // Takes the first stored payment method, which the step above adds. Without that step, the
    // lookup would fail here.
    const paymentMethodId = find('SELECT id FROM payment_methods');
    // Both negotiations are handed in with the same terms, payment method and bill data, and
    // differ only in the service.
    const handIn = (nodeId: string) =>
      send('submitBillNegotiation', { nodeId, cutPercent: 40, paymentMethodId, billData: BILL });
    await handIn('service_verizon');
    wait();
    // Starts a negotiation that ends early, because the user cancels the bill.
    await handIn('service_att');
    // The lookup takes the first active ticket without naming a service. It therefore relies on
    // the wait above to let the first negotiation finish, and on there being no wait after the
    // second one. If both were active, it could cancel the wrong bill.
    await send('userCancelled', {
      subscriptionId: find(
        `SELECT 'subscription_' || subscription_id FROM negotiation_tickets WHERE is_active`,
      ),
    });
  },
  ({ send }) =>
    send('submitBillCredentials', {
      nodeId: 'service_xfinity',
      purpose: 'bill_negotiation',
      credentials: { login: 'ada', password: 'x' },
    }),
  ({ send, bill }) =>
    send('requestCancelV3', {
      nodeId: bill('meridian', 'netflix'),
      details: { name: 'Ada', email: 'ada@example.com', terms: true },
      subscriptionCredentials: { login: 'hang', password: 'x' },
      handleMFA: true,
    }),
  ({ send, db }) =>
    send('getSearchResultsForTrellisAccount', { accountReference: seal(db, POLICY_SEAL, 'usual') }),

  // Budget, watchlist and savings goal
  ({ send, today, bill }) =>
    send('saveBudgetPlanAndUpdateSubscriptionCategories', {
      month: today(),
      custom_income: 600_000,
      custom_bills: 100_000,
      subscriptionIdsBillsAndUtilities: [bill('highland', 'verizon')],
      subscriptionIdsUncategorized: [],
    }),
  ({ send, find }) =>
    send('addBudgetItemForBudgetPlan', {
      budgetPlanId: find('SELECT id FROM budget_plans'),
      transactionCategoryId: find("SELECT id FROM categories WHERE user_id = 'user_ada'"),
      amount: 5000,
    }),
  ({ send, find }) =>
    send('addWatchListItem', {
      transactionCategoryId: find("SELECT id FROM categories WHERE user_id = 'user_ada'"),
    }),
  ({ send, account }) =>
    send('createSavingsGoal', {
      goalName: 'Trip',
      totalCentsToSave: 100_000,
      config: { customSaving: { monthlySavingsCents: 10_000, transferCadence: 'weekly' } },
      minimumSourceBalanceCents: 20_000,
      sourceAccountNodeId: account('lakeshore', 'checking'),
    }),
];

/**
 * Returns the household as a copy of the database, from which any number of households can be
 * opened.
 */
export async function makeHousehold(): Promise<Uint8Array> {
  const twin = openTwin();
  for (const [index, step] of STEPS.entries()) {
    // Step 1 starts its ids at 1000, step 2 at 2000, and so on. Inserting a step moves the ids of
    // all later steps up by 1000, while adding one at the end leaves the others as they are.
    twin.begin(index + 1);
    // Steps must not run at the same time. They read each other's results, and `begin` restarts a
    // single sequence of ids, so their ranges would mix.
    await step(twin);
  }
  // The bytes hold the data but not the simulated clock, which is why `openTwin` moves the clock
  // forward itself when it gets an image.
  return twin.db.serialize();
}
