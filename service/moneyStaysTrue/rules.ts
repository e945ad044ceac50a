/*
 * Checks, by assertions that throw at the first mismatch, that transactions, accounts and the
 * figures derived from them agree. One path compares the transactions before and after an act. The
 * other, checkFigures, reads the plain rows from the world, works out what each should count as,
 * and compares the result with the answers to GraphQL queries. openingBalances asserts nothing and
 * leaves the comparison to its caller. Amounts are positive for money going out and negative for
 * money coming in, and the signs in the sums rely on this.
 */
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parse, print, visit } from 'graphql';
import { addDays, addMonths, startOfMonth } from '../support/days.ts';
import type { Effect } from './actions.ts';
import type { Account, Transaction, World } from './World.ts';

/**
 * Must match the fields that checkFigures requests for `all` and `plans`, because nodesOf only
 * asserts the type and does not verify it.
 */
interface Shown {
  id: string;
  category: string;
  available_balance: number;
}

const sum = (amounts: readonly number[]) => amounts.reduce((total, amount) => total + amount, 0);

const amountsOf = (rows: readonly Transaction[]) => sum(rows.map(({ amount }) => amount));

const idsOf = (rows: readonly { id: string }[]) => rows.map(({ id }) => id).sort();

/** What belongs to the user: nobody else may change it. */
const OWN = [
  'account_id',
  'date',
  'amount',
  'custom_name',
  'note',
  'category_id',
  'ignored_from',
  'tax_deductible',
  'tags',
  'hidden',
] as const satisfies (keyof Transaction)[];

/** An act changes what it is meant to, and nothing else. */
export function checkEffect(
  before: readonly Transaction[],
  after: readonly Transaction[],
  { changes = () => false, brings = false }: Effect,
): void {
  // Each earlier row is taken out of this map in the loop, so whatever remains afterwards is new.
  const now = new Map(after.map((row) => [row.id, row]));
  // A vanished row gives undefined, which never equals the list of earlier values. A disappearance
  // therefore fails like a change, unless `changes` allows it.
  const own = (row: Transaction | undefined) => row && OWN.map((name) => [name, row[name]]);
  for (const row of before) {
    if (!changes(row)) assert.deepEqual(own(now.get(row.id)), own(row), `${row.bank_name} changed`);
    now.delete(row.id);
  }
  if (!brings) assert.deepEqual([...now.values()], [], 'new transactions');
}

/** The groups of the accounts card, as the app asks for them. */
const ACCOUNT_GROUPS = (() => {
  const file = join(
    import.meta.dirname,
    '../../app/screens/Dashboard/money/accounts/AccountsCard.graphql',
  );
  const groups: string[] = [];
  visit(parse(readFileSync(file, 'utf8')), {
    Field(node) {
      if (node.name.value !== 'accounts' || node.alias?.value === 'appleCardAccounts') return;
      // Drops the selection but keeps the alias and arguments, so each group comes back under the
      // key that checkFigures looks for.
      groups.push(print({ ...node, selectionSet: undefined }));
    },
  });
  return groups.map((group) => `${group} { edges { node { id } } }`).join('\n');
})();

const lineOf = (row: Transaction) =>
  [row.bank_date, row.bank_name, row.amount, row.category_id, row.account_id].join(' ');

const nodesOf = <Node>({ edges }: { edges: { node: Node }[] }): Node[] =>
  edges.map(({ node }) => node);

/**
 * Follows the cursor, 200 transactions at a time, and joins the ids in order. Repeated ids stay
 * in, because checkList counts them. The filter is pasted into the argument list, so it must be
 * valid GraphQL there.
 */
async function listAll(world: World, filter = '', after: string | null = null): Promise<string[]> {
  const { viewer } = await world.ask(
    `query ($after: String) { viewer { transactions(first: 200, after: $after ${filter}) {
      edges { node { id } } pageInfo { endCursor hasNextPage } } } }`,
    { after },
  );
  const { pageInfo, ...page } = viewer.transactions;
  const ids = nodesOf<{ id: string }>(page).map(({ id }) => id);
  return pageInfo.hasNextPage
    ? [...ids, ...(await listAll(world, filter, pageInfo.endCursor))]
    : ids;
}

const isLinked = ({ source }: Account) => source === 'plaid';

/** The same account or transaction is never there twice. */
function checkOnce(accounts: readonly Account[], transactions: readonly Transaction[]): void {
  // The set keeps the first of each name in the same order, so a repeated name makes the two lists
  // differ.
  const names = accounts.filter(isLinked).map((row) => `${row.institution_id} ${row.number}`);
  assert.deepEqual(names, [...new Set(names)], 'an account is there twice');
  const linked = new Set(accounts.filter(isLinked).map(({ id }) => id));
  const lines = transactions
    .filter(
      (row) =>
        row.split_parent_id === null &&
        row.manual === 0 &&
        linked.has(row.account_id ?? '') &&
        row.type === 'deposit',
    )
    .map((row) => `${row.account_id} ${row.bank_date} ${row.bank_name} ${row.amount}`);
  assert.deepEqual(lines, [...new Set(lines)], 'pay is there twice');
}

/** What an account held before its first transaction never changes: balances move by transactions alone. */
export function openingBalances(
  accounts: readonly Account[],
  transactions: readonly Transaction[],
) {
  // Parts of a split are left out, because they would count in addition to their whole.
  const own = Map.groupBy(
    transactions.filter((row) => row.split_parent_id === null && row.manual === 0),
    (row) => row.account_id,
  );
  return new Map(
    accounts
      .filter(
        ({ source, category, since }) =>
          ['plaid', 'savings_plan'].includes(source) && category !== 'investment' && since,
      )
      .map((account) => {
        const moved = amountsOf(own.get(account.id) ?? []);
        const isDebt = ['credit', 'loan'].includes(account.category);
        // Undoes the transactions. A cash account that holds 100 after a purchase of 30 began with
        // 100 + 30 = 130. A debt grows with purchases, so a card that owes 30 after the same
        // purchase began with 30 - 30 = 0.
        return [account.id, account.balance + (isDebt ? -moved : moved)];
      }),
  );
}

/** A card's purchases are paid within so many days. */
const LONGEST_CREDIT = 52;

/** Whether the account of the card that a payment pays shows what was bought with it, or will once it is repaired. */
function isCardShown(
  payment: Transaction,
  accounts: readonly Account[],
  transactions: readonly Transaction[],
): boolean {
  const bank = payment.service_id?.replace('service_', 'institution_');
  // A name that ends in " AUTOPAY 1234" narrows the search to the card with that number. With any
  // other name, every credit card of the institution qualifies.
  const number = / AUTOPAY (\d{4})$/.exec(payment.bank_name)?.[1];
  // For a payment on 2028-03-01, purchases count from 2028-01-09 on, both days included.
  const from = addDays(payment.bank_date, -LONGEST_CREDIT);
  const cards = accounts.filter(
    (account) =>
      account.category === 'credit' &&
      account.institution_id === bank &&
      (number === undefined || account.number === number),
  );
  // One card is enough: either it is enabled and its `since` is not after the payment, or it has
  // at least one purchase in the window. If no card matches, the result is false, and countsAs may
  // count the payment itself.
  return cards.some(
    ({ id, enabled, since }) =>
      (enabled === 1 && since! <= payment.bank_date) ||
      transactions.some(
        (row) =>
          row.account_id === id &&
          row.hidden < 2 &&
          row.amount > 0 &&
          row.bank_date >= from &&
          row.bank_date <= payment.bank_date,
      ),
  );
}

/**
 * The first matching case wins, so the order matters. Rows that count as spent may be negative and
 * then lower the total: a purchase of 50 and a refund of -20 give 30.
 */
function countsAs(
  row: Transaction,
  accounts: readonly Account[],
  transactions: readonly Transaction[],
): 'spent' | 'earned' | null {
  if (row.ignored_from === 'everything') return null;
  if (row.category_type === 'earning') return row.amount < 0 ? 'earned' : null;
  if (row.category_id === 'category_other' && row.amount < 0)
    return row.type === 'refund' ? 'spent' : null;
  // If the card's purchases are shown, counting the payment as well would count the same money
  // twice. If they are not, the payment stands in for them.
  if (row.category_id === 'category_credit_card_payment')
    return row.amount > 0 && row.service_id && !isCardShown(row, accounts, transactions)
      ? 'spent'
      : null;
  return row.category_type === 'ignored' ? null : 'spent';
}

/** Compares what the screens ask for with the plain lists of transactions and accounts. */
export async function checkFigures(world: World, edited: ReadonlySet<string>): Promise<void> {
  const [accounts, all, today] = [world.accounts(), world.transactions(), world.today()];
  const seen = all.filter(({ hidden }) => hidden === 0);
  checkOnce(accounts, all);
  // Covers hidden transactions too, so that the message can describe one that a list shows by
  // mistake.
  const lines = new Map(all.map((row) => [row.id, lineOf(row)]));
  const checkList = async (filter: string, expected: readonly Transaction[], message: string) => {
    const list = await listAll(world, filter);
    const listed = new Set(list);
    const ids = new Set(expected.map(({ id }) => id));
    const isWrong = (id: string) => !(ids.has(id) && listed.has(id));
    const wrong = [...new Set([...ids, ...listed])].filter(isWrong);
    assert.deepEqual(
      wrong.map((id) => `${ids.has(id) ? 'missing' : 'too much'}: ${lines.get(id)}`),
      [],
      message,
    );
    // The sets above hide repetitions, so only this comparison of lengths notices a transaction
    // that is listed twice.
    assert.equal(list.length, ids.size, `${message}, each once`);
  };
  await checkList('', seen, 'the list');

  // Two full months and the current one up to today. On 2028-03-15, the period runs from
  // 2028-01-01 to before 2028-03-16.
  const from = startOfMonth(addMonths(today, -2));
  const until = addDays(today, 1);
  const period = `gteDate: "${from}", ltDate: "${until}"`;
  const within = seen.filter(({ date }) => date >= from && date < until);
  // Passes all transactions rather than the seen ones, because isCardShown also accepts purchases
  // whose `hidden` is 1.
  const counted = Map.groupBy(within, (row) => countsAs(row, accounts, all));
  for (const name of ['spent', 'earned'] as const) {
    const filter = `, metaCategory: ${name}, ${period}`;
    await checkList(filter, counted.get(name) ?? [], `the list of what was ${name}`);
  }
  const shownIds = new Set(seen.map(({ id }) => id));
  // If the other half of a pair is visible too, neither half may count as spent or earned.
  // Transactions in `edited` are exempt.
  const transfers = [...(counted.get('spent') ?? []), ...(counted.get('earned') ?? [])].filter(
    (row) => shownIds.has(row.paired_id ?? '') && !edited.has(row.id),
  );
  assert.deepEqual(transfers.map(lineOf), [], 'transfers between own accounts');

  const spent = amountsOf(counted.get('spent') ?? []);
  // Subtracting from 0 turns -500 into 500 and leaves an empty sum at 0. A plain minus sign would
  // give -0, which the strict deepEqual below distinguishes from 0.
  const earned = 0 - amountsOf(counted.get('earned') ?? []);

  const { viewer } = await world.ask(`{ viewer {
    spent: transactionAmountSum(${period}, type: spent)
    earned: amountEarned(${period})
    byCategory: spendingByCategories(${period}) { amount }
    byMonth: transactionHistory(interval: month, metaCategory: spent, ${period}) { amount }
    all: accounts(first: 100, enabled: true) { edges { node { id category available_balance } } }
    plans: savingsPlanAccounts { edges { node { id category available_balance } } }
    netWorth { assets { ... on AccountNetWorthAsset { accountNodeId } } }
    ${ACCOUNT_GROUPS}
  } }`);
  const total = (list: { amount: number }[]) => sum(list.map(({ amount }) => amount));
  assert.deepEqual(
    [viewer.spent, total(viewer.byCategory), total(viewer.byMonth), viewer.earned],
    [spent, spent, spent, earned],
    'spent in all, by category and by month, and earned',
  );

  // Assets of other types come back without an id and drop out here.
  const worth: string[] = viewer.netWorth.assets.flatMap(
    ({ accountNodeId: id }: { accountNodeId?: string }) => id ?? [],
  );
  const shown = nodesOf<Shown>(viewer.all);
  // The aliases `all` and `plans` do not match this pattern, so their accounts do not mix with the
  // groups of the card.
  const groups = Object.entries(viewer)
    .filter(([name]) => /Accounts$|^investedCash$/.test(name))
    .flatMap(([, group]) => nodesOf(group as { edges: { node: { id: string } }[] }));
  const debts = new Set(shown.filter(({ category }) => category === 'credit').map(({ id }) => id));
  // Sorting makes the order irrelevant, but repeated ids remain, so an account in two groups
  // fails.
  assert.deepEqual(
    idsOf(groups.filter(({ id }) => !debts.has(id))),
    worth.sort(),
    'the groups of the accounts card hold each account of the net worth once',
  );

  const balances = new Map(accounts.map(({ id, balance }) => [id, balance]));
  const plans = nodesOf<Shown>(viewer.plans);
  for (const account of [...plans, ...shown.filter(({ category }) => category === 'cash')]) {
    const arriving = seen.filter(
      (row) =>
        row.account_id === account.id &&
        row.type === 'transfer' &&
        row.pending === 1 &&
        row.amount < 0,
    );
    // Arriving amounts are negative and lower the limit: with a balance of 1000 and a pending
    // transfer of -300, at most 700 may be available. An account without a known balance gives NaN
    // and fails.
    const there = balances.get(account.id)! + amountsOf(arriving);
    assert.ok(account.available_balance <= there, `more is available than is there: ${account.id}`);
  }
}
