/*
 * Runs GraphQL queries and mutations against a sample household and checks the answers, mostly by
 * comparing them with the transaction list. The helpers build on each other: `answer` returns the
 * raw result, `ask` insists on success, `refusal` extracts an error code, and `listAll` collects
 * the pages of the list. Most tests share one database and run in the order in which they stand
 * here, so what a test leaves changed is still there for the tests after it.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { graphql } from 'graphql';
import type { ServiceContext } from '../context.ts';
import { linkBank } from '../domains/linking/bankLinks.ts';
import { sealPublicToken } from '../domains/linking/linkTokens.ts';
import { addDays, addMonths, startOfMonth } from '../support/days.ts';
import { openTestHousehold } from '../testHousehold.ts';

/**
 * The last day of a month, so the month that `startOfMonth` gives for it is complete.
 */
const TODAY = '2027-03-31';
const { db, schema, contextOf } = openTestHousehold(TODAY);

/**
 * The default context is created anew for each call. It also applies if `ask` or `refusal` passes
 * on an undefined context, so requests come from `sam` unless a test says otherwise.
 */
async function answer(source: string, variables: object = {}, context = contextOf('sam')) {
  return graphql({ schema, source, variableValues: { ...variables }, contextValue: context });
}

// oxlint-disable-next-line typescript/no-explicit-any -- the type depends on the query of each test
async function ask(source: string, variables?: object, context?: ServiceContext): Promise<any> {
  const { data, errors } = await answer(source, variables, context);
  // Comparing with an empty list, instead of checking a flag, makes a failing test print the
  // GraphQL errors.
  assert.deepEqual(errors ?? [], []);
  return data;
}

/**
 * Returns null if the request succeeds, so comparing the result with a code also fails when a
 * forbidden change goes through.
 */
async function refusal(source: string, variables?: object, context?: ServiceContext) {
  const { errors } = await answer(source, variables, context);
  return errors?.[0]?.extensions['code'] ?? null;
}

/**
 * One query serves the different filters: GraphQL treats an argument as absent if its variable is
 * not supplied, so a test passes just the filters that it needs.
 */
const LIST = `query List($after: String, $order: String, $meta: TransactionMetaCategory, $query: String,
    $gte: Date, $lt: Date, $min: Int, $type: TransactionFilterType) {
  viewer { transactions(first: 400, after: $after, order: $order, metaCategory: $meta, query: $query,
      gteDate: $gte, ltDate: $lt, gteAmount: $min, transactionFilterType: $type) {
    edges { node { id date amount shortName category { categoryType } } }
    pageInfo { hasNextPage endCursor } } } }`;

interface Listed {
  id: string;
  date: string;
  amount: number;
  shortName: string;
  category: { categoryType: string };
}

/**
 * Follows `endCursor` until a page reports that no further one exists. The first request has to be
 * sent before there is a cursor, hence the loop that checks at its end.
 */
async function listAll(variables: object, context?: ServiceContext): Promise<Listed[]> {
  const nodes: Listed[] = [];
  let after: string | null = null;
  do {
    const { viewer } = await ask(LIST, { ...variables, after }, context);
    nodes.push(...viewer.transactions.edges.map(({ node }: { node: Listed }) => node));
    after = viewer.transactions.pageInfo.hasNextPage
      ? viewer.transactions.pageInfo.endCursor
      : null;
  } while (after);
  return nodes;
}

/**
 * Keeps the signs: money spent is positive in the list and money earned is negative.
 */
const total = (nodes: Listed[]) => nodes.reduce((sum, { amount }) => sum + amount, 0);

test('the pages of the transaction list contain each transaction once, in the requested order', async () => {
  const { viewer } = await ask('{ viewer { transactionsCount } }');
  // Each function returns a key that must not grow from one transaction to the next. The order
  // `amount` is ascending, so its key is negated: amounts of -5 and 10 give the keys 5 and -10.
  const orders: Record<string, (node: Listed) => string | number> = {
    'reverse:date': ({ date }) => date,
    amount: ({ amount }) => -amount,
    'reverse:abs:amount_cents': ({ amount }) => Math.abs(amount),
  };
  for (const [order, key] of Object.entries(orders)) {
    const nodes = await listAll({ order });
    // The two counts work together. The number of distinct ids shows that no transaction is
    // missing, and the length of the list shows that none appears on two pages.
    assert.equal(new Set(nodes.map(({ id }) => id)).size, viewer.transactionsCount, order);
    assert.equal(nodes.length, viewer.transactionsCount, order);
    assert.ok(
      nodes.every((node, index) => index === 0 || key(nodes[index - 1]!) >= key(node)),
      order,
    );
  }
});

test('the transaction list returns exactly the transactions that match its filter', async () => {
  const month = { gte: '2027-02-01', lt: '2027-03-01' };
  // Pairs the variables for the service's filter with a function that makes the same choice here.
  // The minimum ignores the sign, so an amount of -60,000 also passes 50,000.
  const cases: [object, (node: Listed) => boolean][] = [
    [month, ({ date }) => date.startsWith('2027-02')],
    [{ min: 50_000 }, ({ amount }) => Math.abs(amount) >= 50_000],
    [{ type: 'credit' }, ({ amount }) => amount < 0],
    [{ query: 'starb' }, ({ shortName }) => shortName === 'Starbucks'],
    [{ meta: 'earned' }, ({ category }) => category.categoryType === 'earning'],
  ];
  const all = await listAll({});
  for (const [filter, isWanted] of cases) {
    const nodes = await listAll(filter);
    // Without this check, a filter that finds nothing would pass if its function matched nothing
    // either.
    assert.ok(nodes.length > 0);
    // Compares the order as well, so a filter must leave the remaining transactions in the order
    // of the full list.
    assert.deepEqual(nodes, all.filter(isWanted), JSON.stringify(filter));
  }
  // `%` stands for any text in an SQL `LIKE` pattern. The search has to take it literally, or this
  // query would return the whole list.
  assert.deepEqual(await listAll({ query: '%' }), []);
});

test('spending sums, monthly history and category totals match the transaction list', async () => {
  // Gives 2027-01-01, so the range covers three calendar months. Its end is 2027-04-01, because
  // `ltDate` excludes the day that it names and today has to count.
  const from = addMonths(startOfMonth(TODAY), -2);
  const { viewer } = await ask(
    `query Sums($from: Date, $to: Date) { viewer {
      transactionAmountSum(gteDate: $from, ltDate: $to, type: spent)
      amountEarned(gteDate: $from, ltDate: $to)
      transactionHistory(interval: month, metaCategory: spent, gteDate: $from) { date amount }
      weeks: transactionHistory(interval: week, metaCategory: spent, gteDate: $from) { amount }
      spendingByCategories(gteDate: $from, ltDate: $to) { amount } } }`,
    { from, to: addDays(TODAY, 1) },
  );
  const spent = total(await listAll({ meta: 'spent', gte: from }));
  const sum = (rows: { amount: number }[]) => rows.reduce((all, { amount }) => all + amount, 0);
  assert.equal(viewer.transactionAmountSum, spent);
  assert.equal(sum(viewer.transactionHistory), spent);
  // 2027-01-01 is a Friday, so the calendar week around it begins in December. The weekly amounts
  // must still leave out what was spent before `from`.
  assert.equal(sum(viewer.weeks), spent);
  assert.equal(sum(viewer.spendingByCategories), spent);
  // Expects one row per month, oldest first, dated by the first day: 2027-01-01, 2027-02-01 and
  // 2027-03-01.
  assert.deepEqual(
    viewer.transactionHistory.map(({ date }: { date: string }) => date),
    [0, 1, 2].map((count) => addMonths(from, count)),
  );
  // `amountEarned` is positive although the list shows earnings as negative amounts, hence the
  // minus sign.
  assert.equal(viewer.amountEarned, -total(await listAll({ meta: 'earned', gte: from })));
});

test('the sample data has charges, spending and income even on New Year or a leap day', async () => {
  for (const today of ['2027-01-01', '2027-01-31', '2028-02-29', '2027-03-14']) {
    // Opens a separate household for each day, so changes made by other tests do not matter here.
    // For 2028-02-29, the calendar runs from 2028-02-01 to 2028-02-29, because `end` is the day
    // before the next month starts.
    const { viewer } = await ask(
      `query Day($month: Date!, $end: Date!) { viewer {
        upcomingSubscriptionCharges(isPaydayView: true) {
          paycheck { chargeDate } recentItems { id } itemsBeforePaycheck { id } visibleItems { id chargeDate } }
        subscriptionCalendarItems(startDate: $month, endDate: $end) { id }
        transactionAmountSum(gteDate: $month, type: spent) amountEarned(gteDate: $month)
        badgeItems { accounts { id } } } }`,
      { month: startOfMonth(today), end: addDays(addMonths(startOfMonth(today), 1), -1) },
      openTestHousehold(today).contextOf('sam'),
    );
    const { upcomingSubscriptionCharges: upcoming, subscriptionCalendarItems: items } = viewer;
    assert.ok(upcoming.paycheck.chargeDate >= today);
    assert.ok(upcoming.visibleItems.length > 5 && upcoming.recentItems.length > 0);
    assert.ok(items.length > 25);
    for (const list of [upcoming.visibleItems, items]) {
      const ids = list.map(({ id }: { id: string }) => id);
      assert.equal(new Set(ids).size, ids.length);
    }
    // On 2027-01-01 the range begins with today itself, so spending and income from December
    // cannot satisfy this check.
    assert.ok(viewer.transactionAmountSum > 0 && viewer.amountEarned > 0);
    // The sample data contains one broken connection. The test that repairs a connection relies on
    // it too.
    assert.equal(viewer.badgeItems.accounts.length, 1);
  }
});

/**
 * Reads the fields that the bulk changes below can alter, so that two results can be compared to
 * see whether an undo restored everything. A field altered by a new kind of change has to be added
 * here.
 */
const read = async (id: string) =>
  (
    await ask(
      `query Read($id: ID!) { node(id: $id) { ... on Transaction {
        shortName date ignoredFrom taxDeductible note amount category { id }
        transactionTags { tagName } splitTransactions { amount } } } }`,
      { id },
    )
  ).node;

test('a change of several transactions at once can be undone, even if its request was sent twice', async () => {
  const ids = (await listAll({ query: 'Trader' })).slice(0, 3).map(({ id }) => id);
  const before = await Promise.all(ids.map(read));
  const undo = (overrides: string[]) =>
    ask(
      `mutation Undo($ids: [ID!]!) {
        undoRecentBulkTransactionOverrides(input: { transactionOverrideIds: $ids }) { transactions { id } } }`,
      { ids: overrides },
    );
  const changes = [
    'renameTransactions(input: { transactionNodeIds: $ids, customName: "Food" })',
    'changeTransactionDates(input: { transactionNodeIds: $ids, date: "2027-03-02" })',
    'setTransactionsIgnored(input: { transactionNodeIds: $ids, setIgnored: everything })',
    'setTransactionsCategory(input: { transactionNodeIds: $ids, transactionCategoryNodeId: "category_gift" })',
    'setTransactionTagsForTransactions(input: { transactionIds: $ids, transactionTagIds: ["tag_sam_kids", "tag_standard_tax_deductible"] })',
  ];
  // Each round has to end with the transactions as they were, because the next one compares with
  // the same `before`.
  for (const change of changes) {
    // Replaces just the first brace, the one that opens `input`. The mutation's own name, such as
    // `renameTransactions`, becomes its `clientMutationId`, so both requests of a round carry the
    // same id and different rounds do not.
    const keyed = change.replace('{', `{ clientMutationId: "${change.split('(')[0]}",`);
    const send = () =>
      ask(
        `mutation Change($ids: [ID!]!) { result: ${keyed} { transactions { id } transactionOverrideIds } }`,
        { ids },
      );
    await send();
    // The ids for the undo come from the second answer. A repeated request must therefore still
    // name the overrides that lead back to the state before the first one.
    const { result } = await send();
    // Shows that the change had an effect. Otherwise the comparison after the undo would prove
    // nothing.
    assert.notDeepEqual(await Promise.all(ids.map(read)), before, change);
    await undo(result.transactionOverrideIds);
    assert.deepEqual(await Promise.all(ids.map(read)), before, change);
  }
});

test('the parts of a split transaction replace it in the list, until they are joined again', async () => {
  // The minimum of 1000 leaves something for the second part: with an amount of 1000, the splits
  // below are 400 and 600, then 700 and 300.
  const [{ id, amount }] = (await listAll({ query: 'Costco', min: 1000 })) as [Listed];
  const sum = async () =>
    (await ask('{ viewer { transactionAmountSum } }')).viewer.transactionAmountSum;
  const before = await sum();
  const split = `mutation Split($id: ID!, $splits: [TransactionSplitInput!]!) {
    splitTransaction(input: { transactionNodeId: $id, splits: $splits, splitStatus: child }) {
      transaction { splitTransactions { id splitParentTransaction { id } } } } }`;
  const parts = (first: number, second: number) => ({
    id,
    splits: [
      { amount: first, customName: 'Groceries' },
      { amount: second, transactionCategoryNodeId: 'category_gift' },
    ],
  });
  // These parts add up to one more than the transaction, so the split must be refused.
  assert.equal(await refusal(split, parts(amount, 1)), 'VALIDATION_FAILED');
  // The second round splits a transaction that is already split. Its new parts must replace the
  // old ones: there are still two, and the spending sum stays the same.
  for (const first of [400, 700]) {
    const { splitTransaction } = await ask(split, parts(first, amount - first));
    assert.equal(splitTransaction.transaction.splitTransactions.length, 2);
    assert.equal(await sum(), before);
  }
  // Looks for the id and not for an empty list, because the search may still find other purchases
  // or a part that kept its name.
  assert.ok(!(await listAll({ query: 'Costco' })).some((node) => node.id === id));
  await ask(
    'mutation Join($id: ID!) { unsplitTransaction(input: { transactionNodeId: $id }) { deletedIds } }',
    { id },
  );
  assert.equal(await sum(), before);
  assert.ok((await listAll({ query: 'Costco' })).some((node) => node.id === id));
});

test('a rule changes the transactions that it matches, and deleting the rule undoes these changes', async () => {
  // Collects the ids before the rule exists, because the rule renames these transactions and a
  // search for the old name could then miss them. The rule spells the name in lower case, so its
  // match must ignore case.
  const ids = (await listAll({ query: 'Venmo' })).map(({ id }) => id);
  const { saveTransactionRule } = await ask(`mutation Save { saveTransactionRule(input: {
    matchRules: { v1: { transactionNameContains: "venmo" } }, customName: "Friends",
    transactionCategoryId: "category_gift", transactionTagIds: ["tag_sam_kids"] }) {
      transactionRule { id numberMatchingTransactions operation { customName { value } } } } }`);
  const rule = saveTransactionRule.transactionRule;
  assert.equal(rule.numberMatchingTransactions, ids.length);
  const changed = await read(ids[0]!);
  assert.deepEqual(
    [changed.shortName, changed.category.id, changed.transactionTags[0].tagName],
    ['Friends', 'category_gift', 'Kids'],
  );
  await ask(
    'mutation Remove($id: ID!) { destroyTransactionRule(input: { id: $id }) { deletedId } }',
    {
      id: rule.id,
    },
  );
  // The old name has to return without an undo request, as the rule's changes last only as long as
  // the rule.
  assert.equal((await read(ids[0]!)).shortName, 'Venmo');
});

// The category stays deleted in the shared household, so later tests cannot use
// `category_sam_sports`.
test('a deleted category leaves its transactions uncategorized', async () => {
  const [{ id }] = (await listAll({ query: 'Soccer' })) as [Listed];
  await ask(`mutation Delete { deleteCustomTransactionCategory(
    input: { transactionCategoryNodeId: "category_sam_sports" }) { deletedId } }`);
  assert.equal((await read(id)).category.id, 'category_other');
});

test('a user can neither read nor change the data of another user', async () => {
  const other = contextOf('thousand');
  const [{ id }] = (await listAll({})) as [Listed];
  const node = 'query Node($id: ID!) { node(id: $id) { id } }';
  for (const foreign of [
    id,
    'account_sam_checking',
    'connection_sam_harborview',
    'tag_sam_kids',
    'subscription_3',
  ]) {
    // A foreign id gives a null node and no error, since `ask` would fail on an error.
    assert.equal((await ask(node, { id: foreign }, other)).node, null, foreign);
  }
  // The last change differs from the others: it names a transaction id of the `thousand` household
  // but a category of `sam`. Ids that a request refers to must be checked as well as the object
  // that it changes.
  const changes = [
    `renameTransaction(input: { transactionNodeId: "${id}", customName: "x" }) { transaction { id } }`,
    'updateAccount(input: { accountId: "account_sam_checking", customName: "x" }) { account { id } }',
    'unlinkMasterAccount(input: { id: "connection_sam_harborview" }) { deletedId }',
    'userCancelled(input: { subscriptionId: "subscription_3" }) { subscription { id } }',
    'deleteTransactionTag(input: { transactionTagId: "tag_sam_kids" }) { deletedId }',
    'setTransactionCategory(input: { transactionNodeId: "transaction_thousand_900", transactionCategoryNodeId: "category_sam_none" }) { updatedTransactions { id } }',
  ];
  for (const change of changes) {
    assert.equal(
      await refusal(`mutation Change { ${change} }`, {}, other),
      'VALIDATION_FAILED',
      change,
    );
  }
  // Without a user, the same query is refused with an error instead of answering with a null node.
  const stranger = contextOf(null);
  assert.equal(await refusal(node, { id }, stranger), 'GRAPHQL_REQUIRES_AUTHENTICATION');
});

test('a broken connection is repaired by signing in to its bank', async () => {
  const masterAccountId = 'connection_sam_crestline';
  // Uses `answer` below instead of `ask`, because the first attempt is expected to fail.
  const repair = (publicToken: string) =>
    answer(
      `mutation Repair($id: ID!, $token: String) { plaidLinkUpdate(
         input: { masterAccountId: $id, publicToken: $token }) { masterAccount { metaStatus } } }`,
      { id: masterAccountId, token: publicToken },
    );
  assert.ok((await repair('made up')).errors);
  const login = { userId: 'user_sam', institutionId: 'institution_crestline' };
  // The sealed token names the user, the bank and the connection to repair. A null
  // `masterAccountId`, as in the next test, goes with linking a bank for the first time.
  const { data } = await repair(sealPublicToken(db, { ...login, masterAccountId }));
  // GraphQL creates its result objects without a prototype, which the strict `deepEqual` treats as
  // a difference from object literals. The round trip through JSON turns them into plain objects.
  assert.deepEqual(JSON.parse(JSON.stringify(data)), {
    plaidLinkUpdate: { masterAccount: { metaStatus: 'ok' } },
  });
  const { viewer } = await ask('{ viewer { badgeItems { accounts { id } } } }');
  assert.equal(viewer.badgeItems.accounts.length, 0);

  const reconnect = `mutation Again($id: ID!) { createUpdateLinkToken(
    input: { masterAccountId: $id, updateInstitutionConnectPurpose: reconnect }) {
      updateTokenResponse { linkToken } } }`;
  // Once the connection works again, a request for a token to reconnect it is refused with a code
  // of its own.
  assert.equal(await refusal(reconnect, { id: masterAccountId }), 'ITEM_ACCESS_RESTORED');
});

test('a user is asked to link another bank only if none of their checking accounts works', async () => {
  const context = contextOf('new');
  const news =
    '{ viewer { shouldEncourageToLinkChecking institutionMessaging { title severity } } }';
  for (const name of ['pinecrest', 'redwood', 'ironbridge']) {
    const login = { userId: 'user_new', institutionId: `institution_${name}` };
    linkBank(db, { ...login, masterAccountId: null }, context.now());
  }
  const { viewer } = await ask(news, {}, context);
  assert.equal(viewer.shouldEncourageToLinkChecking, false);
  // Three banks are linked but two messages are expected, so one of the banks has none. The order
  // of the messages counts too.
  assert.deepEqual(
    viewer.institutionMessaging.map(({ severity }: { severity: string }) => severity),
    ['info', 'warning'],
  );
  // Changes the tables directly and then asks with a new context, so the answer cannot come from
  // anything that an earlier context holds.
  const isUrged = async (change: string) => {
    db.exec(change);
    return (await ask(news, {}, contextOf('new'))).viewer.shouldEncourageToLinkChecking;
  };
  // The connection to Pinecrest still works, so the user is not asked to link another bank until
  // Pinecrest's accounts are hidden.
  const ofPinecrest = "(institution_id = 'institution_pinecrest')";
  assert.equal(
    await isUrged(`UPDATE master_accounts SET status = 'disconnected'
      WHERE user_id = 'user_new' AND NOT ${ofPinecrest}`),
    false,
  );
  // Builds on the update before it: the other two banks are already disconnected, so hiding these
  // accounts leaves the user without a working one.
  assert.equal(
    await isUrged(`UPDATE accounts SET enabled = 0 WHERE user_id = 'user_new'
      AND master_account_id IN (SELECT id FROM master_accounts WHERE ${ofPinecrest})`),
    true,
  );
});
