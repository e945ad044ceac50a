/*
 * Recomputes the app's figures from plain rows of transactions and accounts, and asserts that the
 * GraphQL answers agree. `checkFigures` takes one snapshot of the rows, compares the paged lists
 * with it, and then sends one large query whose answer serves the remaining comparisons.
 * `countsAs` decides which rows are expected as spent or earned, so the expectation does not
 * depend on the queried sums. Parts of the answer and the snapshot also go to the checks for net
 * worth and charges. Nothing may change the world between the snapshot and the queries, or the two
 * sides would differ.
 */
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parse, print, visit } from 'graphql';
import { addDays, addMonths, startOfMonth } from '../support/days.ts';
import { checkHistories, checkWorth } from './balances.ts';
import { checkCharges } from './checkCharges.ts';
import { checkContracts } from './checkContracts.ts';
import { checkFees } from './checkFees.ts';
import { checkPromises } from './checkPromises.ts';
import { countsAs } from './countsAs.ts';
import { amountsOf, sum } from './sums.ts';
import type { Account, Transaction, World } from './World.ts';

interface Shown {
  id: string;
  category: string;
  available_balance: number;
}

interface ShownPlan extends Shown {
  displayedBalance: number;
  savingsPlan: { type: string };
}

/**
 * Sorting makes the comparison independent of order, but repeated ids stay, so an account that is
 * listed twice still fails.
 */
const idsOf = (rows: readonly { id: string }[]) => rows.map(({ id }) => id).sort();

/** The account groups that the app queries for its accounts card. */
const ACCOUNT_GROUPS = (() => {
  // Reads the app's own query, so a changed group there is checked without an edit here. Each
  // group keeps its alias and arguments, while its selection is replaced by the ids alone.
  const file = join(
    import.meta.dirname,
    '../../app/screens/dashboard/money/accounts/AccountsCard.graphql',
  );
  const groups: string[] = [];
  visit(parse(readFileSync(file, 'utf8')), {
    Field(node) {
      if (node.name.value !== 'accounts' || node.alias?.value === 'appleCardAccounts') return;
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
 * Follows `endCursor` until there is no next page, so 450 rows take three requests. Ids that occur
 * on two pages are kept twice, which `checkList` relies on to notice repetitions.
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

/** Checks that no account, no paycheck and no imported transaction exists twice. */
function checkOnce(accounts: readonly Account[], transactions: readonly Transaction[]): void {
  // A `Set` keeps the first of equal entries in their order, so the two lists are equal only if
  // nothing repeats.
  const names = accounts.filter(isLinked).map((row) => `${row.institution_id} ${row.number}`);
  assert.deepEqual(names, [...new Set(names)], 'an account exists twice');
  const linked = new Set(accounts.filter(isLinked).map(({ id }) => id));
  // Two deposits count as the same paycheck if account, bank date, bank name and amount all agree.
  // Split parts and manual entries are left out.
  const lines = transactions
    .filter(
      (row) =>
        row.split_parent_id === null &&
        row.manual === 0 &&
        linked.has(row.account_id ?? '') &&
        row.type === 'deposit',
    )
    .map((row) => `${row.account_id} ${row.bank_date} ${row.bank_name} ${row.amount}`);
  assert.deepEqual(lines, [...new Set(lines)], 'a paycheck exists twice');
  // Compares the bank date alone, so two imported rows on one day fail even if their names or
  // amounts differ.
  const imported = transactions
    .filter((row) => row.split_parent_id === null && row.import_id !== null)
    .map((row) => row.bank_date);
  assert.deepEqual(imported, [...new Set(imported)], 'an imported transaction exists twice');
}

/** Checks that a category or merchant has the same sum on its page and on the watchlist. */
async function checkPages(world: World, seen: readonly Transaction[]): Promise<void> {
  // Picks from the world's random source, so that the seed also determines which pages are
  // checked. A month without visible transactions is skipped, because there is nothing to pick.
  const month = startOfMonth(world.today());
  const ofMonth = seen.filter(({ date }) => date >= month && date < addMonths(month, 1));
  if (ofMonth.length === 0) return;
  const { category_id: category, service_id: service } = world.random.pick(ofMonth);
  const period = `gteDate: "${month}", ltDate: "${addMonths(month, 1)}"`;
  const pages = [
    ['transactionCategoryIds', 'transactionCategoryId', 'category_id', category],
    ['serviceIds', 'serviceId', 'service_id', service],
  ] as const;
  // Skips the merchant's page if the picked transaction has no `service_id`.
  for (const [filter, watched, column, id] of pages.filter((page) => page[3])) {
    const { viewer } = await world.ask(`{ viewer {
      transactionAmountSum(${filter}: ["${id}"], type: all, ${period})
      watchListItemsPreview(watchListItemsToPreview: [{ ${watched}: "${id}" }]) { currentMonthSpend }
    } }`);
    const rows = ofMonth.filter((row) => row[column] === id && row.ignored_from !== 'everything');
    const amount = amountsOf(rows);
    assert.deepEqual(
      [viewer.transactionAmountSum, viewer.watchListItemsPreview[0].currentMonthSpend],
      [amount, amount],
      `the page of ${id}`,
    );
  }
}

/**
 * Compares the figures that the screens query with sums of the plain lists of transactions and
 * accounts.
 */
export async function checkFigures(world: World, edited: ReadonlySet<string>): Promise<void> {
  const [accounts, all, today] = [world.accounts(), world.transactions(), world.today()];
  // Only rows with `hidden` 0 may appear in lists and sums. `countsAs` still gets all rows,
  // because it also looks for split parents and card purchases among the hidden ones.
  const seen = all.filter(({ hidden }) => hidden === 0);
  checkOnce(accounts, all);
  checkHistories(world, accounts, all);
  await checkPages(world, seen);
  const lines = new Map(all.map((row) => [row.id, lineOf(row)]));
  // Finds ids that are on only one side. With a and b expected but b and c listed, it reports a as
  // missing and c as unexpected.
  const checkList = async (filter: string, expected: readonly Transaction[], message: string) => {
    const list = await listAll(world, filter);
    const listed = new Set(list);
    const ids = new Set(expected.map(({ id }) => id));
    const isWrong = (id: string) => !(ids.has(id) && listed.has(id));
    const wrong = [...new Set([...ids, ...listed])].filter(isWrong);
    assert.deepEqual(
      wrong.map((id) => `${ids.has(id) ? 'missing' : 'unexpected'}: ${lines.get(id)}`),
      [],
      message,
    );
    // Both sides hold the same ids here, so a longer list means that an id was listed more than
    // once.
    assert.equal(list.length, ids.size, `${message}, each once`);
  };
  await checkList('', seen, 'the list');

  // Covers this month and the two before it. On 17 May the period runs from 1 March up to, but not
  // including, 18 May, so today's transactions count.
  const from = startOfMonth(addMonths(today, -2));
  const until = addDays(today, 1);
  const period = `gteDate: "${from}", ltDate: "${until}"`;
  const within = seen.filter(({ date }) => date >= from && date < until);
  const counted = Map.groupBy(within, (row) => countsAs(row, accounts, all));
  for (const name of ['spent', 'earned'] as const) {
    const filter = `, metaCategory: ${name}, ${period}`;
    await checkList(filter, counted.get(name) ?? [], `the list of what was ${name}`);
  }
  // A row whose `paired_id` names a visible transaction has both sides on the user's list, so it
  // must be neither spent nor earned. The partner may lie outside the period. Rows that the user
  // edited or a rule changed are exempt, because their category may differ on purpose.
  const shownIds = new Set(seen.map(({ id }) => id));
  const isRuled = world.db.prepare('SELECT 1 FROM rule_effects WHERE transaction_id = ?');
  const transfers = [...(counted.get('spent') ?? []), ...(counted.get('earned') ?? [])].filter(
    (row) => shownIds.has(row.paired_id ?? '') && !edited.has(row.id) && !isRuled.get(row.id),
  );
  assert.deepEqual(
    transfers.map(lineOf),
    [],
    'transfers between own accounts that count as spent or earned',
  );

  const spent = amountsOf(counted.get('spent') ?? []);
  // Incoming money is negative, so -150000 becomes 150000. Subtracting from 0 matters if nothing
  // was earned: a plain minus would give -0, which the strict `deepEqual` does not accept as 0.
  const earned = 0 - amountsOf(counted.get('earned') ?? []);

  // The aliases matter: `savingsPlanAccounts` under its own name would be taken for a group of the
  // accounts card below.
  const { viewer } = await world.ask(`{ viewer {
    spent: transactionAmountSum(${period}, type: spent)
    earned: amountEarned(${period})
    byCategory: spendingByCategories(${period}) { amount }
    byMonth: transactionHistory(interval: month, metaCategory: spent, ${period}) { amount }
    all: accounts(first: 100, enabled: true) { edges { node { id category available_balance } } }
    plans: savingsPlanAccounts {
      edges { node { id category available_balance displayedBalance savingsPlan { type } } }
    }
    savingsPlanBalance
    netWorth {
      assets { valueCents includeInNetWorth id ... on AccountNetWorthAsset { accountNodeId } }
      debts { balanceCents includeInNetWorth accountNodeId }
      netWorthHistory(interval: day) { netWorth }
    }
    group: transactionMetaCategory(metaCategoryName: spent) {
      spendingSummary(${period}) { totalAmount totalNumTransactions }
    }
    spendLimit { spendProjection { actualSpend { amount } } }
    budgetPlan(month: "${today}") {
      amountSpent(includeRecurring: true)
      budgetItems { amountSpent }
      billsAndUtilitiesBudgetItem { actualAmount }
      everythingElseBudgetItem { actualAmount }
    }
    upcomingSubscriptionCharges(isPaydayView: true) {
      visibleItems { chargeDate paymentStatus subscription { id } }
      itemsBeforePaycheck { subscription { id } }
    }
    ${ACCOUNT_GROUPS}
  } }`);
  const total = (list: { amount: number }[]) => sum(list.map(({ amount }) => amount));
  assert.deepEqual(
    [viewer.spent, total(viewer.byCategory), total(viewer.byMonth), viewer.earned],
    [spent, spent, spent, earned],
    'spent in all, by category and by month, and earned',
  );

  // The count catches errors that cancel out in the sum, such as two wrong rows of 500 and -500.
  const { totalAmount, totalNumTransactions } = viewer.group.spendingSummary;
  assert.deepEqual(
    [totalAmount, totalNumTransactions],
    [spent, counted.get('spent')?.length ?? 0],
    'weekly review',
  );
  const thisMonth = (counted.get('spent') ?? []).filter(({ date }) => date >= startOfMonth(today));
  // Rows ignored from the budget still count as spent. With 1200 spent, 200 of it ignored, the
  // budget shows 1000. The spend limit follows the budget if there is a plan, and otherwise shows
  // the full 1200.
  const budgeted = amountsOf(thisMonth.filter((row) => row.ignored_from !== 'budget'));
  const plan = viewer.budgetPlan;
  assert.equal(
    total(viewer.spendLimit.spendProjection.actualSpend),
    plan ? budgeted : amountsOf(thisMonth),
    'spend limit',
  );
  // The parts must add up to the whole, so a transaction that falls into no budget item, or into
  // two, is noticed.
  if (plan) {
    const parts =
      sum(plan.budgetItems.map((item: { amountSpent: number }) => item.amountSpent)) +
      plan.billsAndUtilitiesBudgetItem.actualAmount +
      plan.everythingElseBudgetItem.actualAmount;
    assert.deepEqual([plan.amountSpent, parts], [budgeted, budgeted], 'budget');
  }
  checkWorth(accounts, viewer.netWorth);
  checkCharges(world, accounts, all, viewer.upcomingSubscriptionCharges);
  checkContracts(world);
  checkPromises(world);
  checkFees(world);

  // Assets without an account id yield an empty array, which `flatMap` drops.
  const worth: string[] = viewer.netWorth.assets.flatMap(
    ({ accountNodeId: id }: { accountNodeId?: string }) => id ?? [],
  );
  const shown = nodesOf<Shown>(viewer.all);
  // Picks the card's groups out of the answer by their aliases. A new group whose alias does not
  // fit this pattern would be left out of the comparison.
  const groups = Object.entries(viewer)
    .filter(([name]) => /Accounts$|^investedCash$/.test(name))
    .flatMap(([, group]) => nodesOf(group as { edges: { node: { id: string } }[] }));
  // Credit accounts are debts in the net worth, so they are removed from the groups before these
  // are compared with the assets.
  const debts = new Set(shown.filter(({ category }) => category === 'credit').map(({ id }) => id));
  assert.deepEqual(
    idsOf(groups.filter(({ id }) => !debts.has(id))),
    worth.sort(),
    'the accounts card shows each account of the net worth once',
  );

  // Assets that are not among the shown accounts are compared with themselves, and so pass.
  const available = new Map(shown.map((account) => [account.id, account.available_balance]));
  for (const { accountNodeId: id, valueCents } of viewer.netWorth.assets)
    assert.equal(valueCents, available.get(id) ?? valueCents, `${id} in the net worth`);

  const balances = new Map(accounts.map(({ id, balance }) => [id, balance]));
  const plans = nodesOf<ShownPlan>(viewer.plans);
  const rows = plans.map((row) =>
    row.savingsPlan.type === 'high_yield' ? row.available_balance : row.displayedBalance,
  );
  assert.equal(viewer.savingsPlanBalance, sum(rows), 'savings are the sum of their rows');
  // Incoming transfers that are still pending must not be available yet. With a balance of 50000
  // and a pending -8000, at most 42000 may be shown. An account missing from `balances` gives
  // `NaN`, which fails the check.
  for (const account of [...plans, ...shown.filter(({ category }) => category === 'cash')]) {
    const arriving = seen.filter(
      (row) =>
        row.account_id === account.id &&
        row.type === 'transfer' &&
        row.pending === 1 &&
        row.amount < 0,
    );
    const there = balances.get(account.id)! + amountsOf(arriving);
    assert.ok(account.available_balance <= there, `available balance is too high: ${account.id}`);
  }
}
