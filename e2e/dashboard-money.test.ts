/*
 * Compares the amounts on the dashboard with figures worked out from the service's own data, and
 * checks how the screen behaves when syncing or loading fails. The first three tests and the
 * spending test share one app, one signed-in page and its data, so each has to leave the page
 * usable for the next. The income test opens a page of its own on the same app. Expected values
 * come from `ask`, are added up here and are then looked for as text on the page. Failures are
 * arranged through `control` before the gesture that triggers the request.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { DateTime } from 'luxon';
import { startApp } from './support/app.ts';
import { card, openDashboard, pressOnCard, pullDown } from './support/dashboard.ts';
import { sumOf, wholeDollars } from './support/money.ts';
import { sendAs } from './support/service.ts';
import { button, deviceOf } from './support/signIn.ts';

const app = await startApp({ after });

interface List<Node> {
  edges: { node: Node }[];
}
interface Account {
  name: string;
  category: string;
  customType: string;
  displayedBalance: number;
}
/**
 * The sync test asks for `id` alone, so the other two fields are missing from its rows at run
 * time, whatever the type says.
 */
interface Purchase {
  id: string;
  amount: number;
  ignoredFrom: string | null;
}

const nodes = <Node>({ edges }: List<Node>) => edges.map(({ node }) => node);

const { page, ask, control } = await openDashboard(app, { after }, 'sam');

test('a failed sync is reported, and the next one adds no duplicate transactions', async () => {
  const rows = async () =>
    nodes(
      (
        await ask<{ transactions: List<Purchase> }>(
          'transactions(first: 100) { edges { node { id } } }',
        )
      ).transactions,
    );
  const before = await rows();
  // Must match nothing before the sync. Otherwise the wait for the same text after the second pull
  // would prove nothing.
  const fresh = page.getByTestId('sync_row').getByText('less than a minute ago');
  assert.equal(await fresh.count(), 0);

  // Has to be set before the pull that it should spoil. The second pull is expected to succeed
  // without the failure being lifted first.
  await control({ operation: 'SyncAccounts', code: 'INTERNAL_SERVER_ERROR' });
  await pullDown(page);
  await page.getByText('Sync failed', { exact: true }).waitFor();
  await pullDown(page);
  await page.getByText('Accounts Synced', { exact: true }).waitFor();
  await fresh.waitFor();
  // Compares ids and their order, so a transaction that was added twice under a new id would show
  // up here.
  assert.deepEqual(await rows(), before);
});

test('the dashboard’s totals match the balances of the user’s accounts', async () => {
  const fields = 'edges { node { name category customType displayedBalance } }';
  const viewer = await ask<Record<'accounts' | 'savingsPlanAccounts', List<Account>>>(
    `accounts(enabled: true) { ${fields} } savingsPlanAccounts { ${fields} }`,
  );
  // Looks through the ordinary accounts only. Savings plan accounts come in a list of their own
  // and are added to the savings total separately.
  const where = (field: keyof Account, value: string) =>
    nodes(viewer.accounts).filter((account) => account[field] === value);
  const total = (accounts: Account[]) => sumOf(accounts.map((account) => account.displayedBalance));
  // The dashboard's total for "Checking" also includes other cash accounts, such as prepaid cards.
  const checking = where('category', 'cash').filter(
    ({ customType }) => !['saving', 'investment'].includes(customType),
  );
  // Credit balances count as positive debt. With 500,000 cents in checking and 120,000 owed, the
  // card button shows the amount for -120,000 and net cash the amount for 380,000.
  const cards = total(where('category', 'credit'));
  const savings = total([...where('customType', 'saving'), ...nodes(viewer.savingsPlanAccounts)]);

  await button(page, `Credit Cards, ${wholeDollars(-cards)}`).waitFor();
  await button(page, `Savings, ${wholeDollars(savings)}`).waitFor();
  await button(
    page,
    `Investments, ${wholeDollars(total(where('category', 'investment')))}`,
  ).waitFor();
  await page
    .getByTestId('net_cash')
    .getByText(wholeDollars(total(checking) - cards), { exact: true })
    .waitFor();

  // Goes into the connection page and back again, because the next button to be pressed is on the
  // dashboard.
  await button(page, 'An account requires attention').click();
  await button(page, 'Fix Connection').waitFor();
  await button(page, 'Back button').click();

  // Needs at least one checking account, since the steps below open `checking[0]` and look for its
  // balance.
  await button(page, `Checking, ${wholeDollars(total(checking))}`).click();
  await button(page, new RegExp(`account name ${checking[0]!.name} with`)).click();
  await page
    .getByText(wholeDollars(checking[0]!.displayedBalance))
    .filter({ visible: true })
    .first()
    .waitFor();
  await button(page, 'Back button').click();
});

test('a failed refresh leaves the dashboard visible, and a failed first load offers a retry', async () => {
  // Refuses every request, because the screen tries again if the request at startup has failed.
  await control({ operation: 'DashboardQuery', code: 'INTERNAL_SERVER_ERROR', times: 'always' });
  await pullDown(page);
  await page.getByText('We couldn’t refresh your dashboard.').waitFor();
  await page.getByTestId('net_cash').waitFor();
  // Up to here the dashboard had data to keep showing. The reload makes the app load it from the
  // start while requests are still refused, which should lead to the retry button instead.
  await page.reload();
  await button(page, /try again|retry/i).waitFor();
  // Ends the lasting refusal for this page's device. It has to happen before the button is
  // pressed, or the retry would be refused too.
  await app.service('DELETE', `/test?device=${await deviceOf(page)}`);
  await button(page, /try again|retry/i).click();
  await page.getByTestId('net_cash').waitFor();
});

test('current spend is the spending of this month, and falls if a purchase is ignored', async () => {
  const now = DateTime.local();
  // Makes sure that the dashboard lists a purchase. Otherwise, its recent transactions could all be
  // transfers into savings.
  const [name, price] = ['Hardware store', 4321];
  // Adds the purchase through the service and not through the page, so the page has to be pulled
  // down before it can show the purchase.
  const send = await sendAs(app);
  await send(
    `mutation { addManualTransaction(input: { name: "${name}", amount: ${price}, date: "${now.toISODate()}" }) { transaction { id } } }`,
  );
  await pullDown(page);

  // The range includes its first day and leaves out its last, so the end is tomorrow in order to
  // count today. On 31 May it runs from 1 May up to, but not including, 1 June.
  const month = `gteDate: "${now.startOf('month').toISODate()}", ltDate: "${now.plus({ days: 1 }).toISODate()}"`;
  const viewer = await ask<{ transactions: List<Purchase> }>(
    `transactions(first: 500, metaCategory: spent, ${month}) { edges { node { id amount ignoredFrom } } }`,
  );
  // Purchases with another value in `ignoredFrom`, or with null, still count as spending here.
  const counted = nodes(viewer.transactions).filter(
    ({ ignoredFrom }) => ignoredFrom !== 'everything',
  );
  const spent = sumOf(counted.map(({ amount }) => amount));
  const chart = page.getByTestId('chart_card_current_spend').first();
  await chart.getByText(wholeDollars(spent), { exact: true }).waitFor();

  const row = card(page, 'recentTransactions').getByTestId('recent_transaction_row');
  await row.filter({ hasText: name }).click();
  await button(page, /^Ignore/).click();
  await button(page, 'Ignore from Everything').click();
  // Asks only that the new amount exists in the page, because what the row's click opened has not
  // been closed and may cover the chart. If 100,000 cents were spent before, 95,679 remain.
  await chart
    .getByText(wholeDollars(spent - price), { exact: true })
    .waitFor({ state: 'attached' });
});

test('without a budget, spending is compared with the income that the user has entered', async (t) => {
  const { page, ask } = await openDashboard(app, t, 'payday', {
    'income-limit-on-dashboard-spending-card': 'on',
  });
  const { attributes, spent } = await ask<{ attributes: object; spent: number }>(
    `attributes { customEarningsCents } spent: transactionAmountSum(type: spent, gteDate: "${DateTime.local().startOf('month').toISODate()}")`,
  );
  // The test needs a user without an income of their own, because the chart should begin with an
  // average income.
  assert.deepEqual(attributes, { customEarningsCents: null });
  const chart = page.getByTestId('chart_card_current_spend').first();
  await chart.getByText(/average income/).waitFor();
  await pressOnCard(chart.getByRole('button').first());
  await button(page, 'Set monthly income').click();
  const amount = page.getByRole('textbox').filter({ visible: true });
  await amount.fill('98765');
  await button(page, 'Save').click();
  await page.getByText('Entered by you').waitFor();
  // The income is typed in dollars but calculated in cents, so 98765 becomes 9,876,500. With
  // 123,400 cents spent, 9,753,100 are left.
  const left = wholeDollars(9_876_500 - spent);
  await button(page, 'Back button').click();
  await chart.getByText(`${left} under average income`).waitFor();
});
