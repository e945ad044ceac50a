/*
 * Tests the import of statement files through the API of a running test service. Each import
 * follows the path of the app: ask for a signed upload form, post the CSV text to it, create the
 * account, then import the file by its name. All tests share one service, one user and one card
 * account, so transactions from earlier tests remain. The order of the tests therefore matters:
 * the test of balances expects a history entry for months that the tests before it have imported.
 * Dates in a new test must not overlap those of other tests, unless the overlap is what it checks.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { startTestService } from '../../testing.ts';

/**
 * Runs before any test is registered. The user created below also exists only once, so no test
 * starts with an empty account list.
 */
const { post, call, graphql } = await startTestService();

const user = { email: 'ada@example.com', name: 'Ada Byron', password: 'engine-1843' };
await post('/test/users', user);
const { session } = (await post('/client-api/login', user)).json;
const headers = { 'x-carvolin-session': session as string };

/**
 * Gives each upload its own file name. An import identifies its file by that name, so two uploads
 * of the same text count as two files.
 */
let files = 0;

/**
 * Uploads a CSV text in two steps, as a browser does with S3, and returns the file name, which
 * importFile passes on as fileId. The signed fields come from the first response and must be sent
 * unchanged.
 */
async function upload(text: string): Promise<string> {
  const fileName = `1700000000000-${(files += 1)}.csv`;
  const path = `/client-api/api/sign-s3?prefix=applecard&filename=${fileName}`;
  const { url, fields } = (await call(path, { headers })).json;
  const body = new FormData();
  for (const [name, value] of Object.entries<string>(fields)) body.append(name, value);
  // The file is added after the signed fields, because S3 ignores form fields that follow the
  // file.
  body.append('file', new Blob([text]), 'sheet.csv');
  assert.equal((await call(url, { method: 'POST', body })).status, 204);
  return fileName;
}

/**
 * Returns the data of the response together with the code of its first error. The code is
 * undefined if the request succeeded. If data is null, spreading it adds nothing, so callers find
 * undefined instead of getting an exception here.
 */
async function ask(query: string, variables: object = {}) {
  const { json } = await graphql(query, headers, { variables });
  return { ...json.data, code: json.errors?.[0]?.extensions.code };
}

const ACCOUNT = 'account { id }';
/**
 * Both mutations use the alias "created", so importFile can read the new account in the same way
 * for either kind.
 */
const CREATE = {
  card: `mutation { created: createAppleCardAccount(input: {}) { ${ACCOUNT} } }`,
  savings: `mutation {
    created: createAppleAccount(input: { appleAccountType: appleSavings }) { ${ACCOUNT} } }`,
};

/**
 * Creates the account before the import, every time it is called. The tests rely on the second
 * creation returning the account that exists already: the test of the hidden card finds a single
 * account after several calls.
 */
async function importFile(kind: keyof typeof CREATE, fileId: string, overwriteExisting = false) {
  const { created } = await ask(CREATE[kind]);
  const input = { accountId: created.account.id, fileId, overwriteExisting };
  const { done, code } = await ask(
    `mutation ($input: ImportAppleCardTransactionsInput!) {
      done: importAppleCardTransactions(input: $input) { importId statementMonth } }`,
    { input },
  );
  // Gives the error code as a string if the import was refused, and otherwise the object with
  // importId and statementMonth. Tests can compare the result with either.
  return code ?? done;
}

/**
 * Lists transactions by date, oldest first. With an importId, the list holds those of that import
 * only. Without one, it also holds what other tests have added.
 */
async function list(importId?: string) {
  const { viewer } = await ask(
    `query ($importId: String) { viewer { transactions(importId: $importId, order: "date") {
      edges { node { shortName amount date category { label } } } } } }`,
    { importId },
  );
  return viewer.transactions.edges.map(({ node }: { node: Record<string, unknown> }) => node);
}

const HEADER =
  'Transaction Date,Clearing Date,Description,Merchant,Category,Type,Amount (USD),Purchased By';
/**
 * Without rows, the result is only the header, which the test of refused files uses as a statement
 * without transactions.
 */
const card = (...rows: string[]) => [HEADER, ...rows].join('\r\n');
/**
 * The first row has commas and doubled quotes inside quoted fields, and a comma in its amount, so
 * splitting lines at commas would break it.
 */
const february = card(
  // This purchase was made in January but booked in February, so it belongs to the statement of
  // February.
  '01/31/2026,02/01/2026,"BOOKS, INC ""NORTH""","Books, Inc ""North""",Shopping,Purchase,"1,012.30",Ada',
  '02/14/2026,02/15/2026,PAYMENT,Payment,Payment,Payment,-500.00,Ada',
  // The amount lacks its last zero, as in a file that a spreadsheet has saved.
  '02/16/2026,02/17/2026,SHOES,Shoes,Shopping,Credit,-12.5,Ada',
);

test('transactions from an imported statement get the app’s categories that match those in the file', async () => {
  const { importId, statementMonth } = await importFile('card', await upload(february));
  assert.equal(statementMonth, '2026-02-01');
  // Names come from the Merchant column, and dates from Transaction Date rather than Clearing
  // Date. Amounts are in cents, positive for money spent: "1,012.30" becomes 101,230 and "-12.5"
  // becomes -1250.
  assert.deepEqual(await list(importId), [
    {
      shortName: 'Books, Inc "North"',
      amount: 101_230,
      date: '2026-01-31',
      category: { label: 'Shopping' },
    },
    {
      shortName: 'Payment',
      amount: -50_000,
      date: '2026-02-14',
      category: { label: 'Credit Card Payment' },
    },
    { shortName: 'Shoes', amount: -1250, date: '2026-02-16', category: { label: 'Shopping' } },
  ]);

  // Pairs the category in the file with the label expected in the app. "pets" shows that upper and
  // lower case don't matter. "Income" on a card statement stays uncategorized, although the app
  // has a category with that label, which the savings test expects.
  const categories = [
    ['Grocery', 'Groceries'],
    ['Restaurants', 'Dining & Drinks'],
    ['Airlines', 'Travel & Vacation'],
    ['pets', 'Pets'],
    ['Income', 'Uncategorized'],
    ['Other', 'Uncategorized'],
  ];
  // Here, day is the index in categories, so the rows are dated March 10 to March 15. As list
  // sorts by date, they come back in the order of categories. The clearing date is left empty, and
  // the import must accept that.
  const rows = categories.map(([name], day) => `03/1${day}/2026,,A,A,${name},Purchase,1.00,Ada`);
  // The user's rules also apply to imported transactions.
  await ask(`mutation { saveTransactionRule(input: {
    customName: "Mine", matchRules: { v1: { transactionNameIs: "A" } } }) { __typename } }`);
  const march = await importFile('card', await upload(card(...rows)));
  // The rule changes the name only, so each transaction must keep the category that the file gave
  // it.
  assert.deepEqual(
    (await list(march.importId)).map(
      ({ shortName, category }: { shortName: string; category: { label: string } }) => [
        shortName,
        category.label,
      ],
    ),
    categories.map(([, label]) => ['Mine', label]),
  );
});

/** Creates a statement with one purchase for each day, booked on the same day. */
const bought = (...days: string[]) =>
  card(...days.map((day) => `${day}/2025,${day}/2025,SHOP,Shop of ${day},,Purchase,10.00,Ada`));

// An import covers all days from the first to the last one in its file. If some of these days have
// been imported before, it is refused unless overwriteExisting is set, and then it replaces the
// transactions of those days.
test('importing statements with overlapping dates adds no transaction twice', async () => {
  const known = 'APPLE_CARD_TRANSACTIONS_ALREADY_EXIST';
  // Returns the days in the names that bought has made up, such as "05/02". Other transactions
  // don't match the pattern and yield an empty array, which flatMap drops.
  const of2025 = async () => {
    const rows: { shortName: string }[] = await list();
    return rows.flatMap(({ shortName }) => /^Shop of (.*)/.exec(shortName)?.[1] ?? []);
  };
  // Each entry has a file, whether its days overlap earlier imports, and the days expected
  // afterwards. The entries build on one another, so their order matters. June 4 occurs twice in
  // one file: two equal purchases in the same file are both real and must both be kept.
  const files: [string, isKnown: boolean, string][] = [
    [bought('05/02', '05/10'), false, '05/02 05/10'],
    [bought('05/02', '05/10'), true, '05/02 05/10'],
    [bought('05/20', '05/30'), false, '05/02 05/10 05/20 05/30'],
    // This file covers May 15 to June 3. It does not contain the purchase of May 20, so that
    // purchase is deleted.
    [bought('05/15', '05/30', '06/03'), true, '05/02 05/10 05/15 05/30 06/03'],
    [bought('06/04', '06/04', '08/01'), false, '05/02 05/10 05/15 05/30 06/03 06/04 06/04 08/01'],
    [bought('06/04', '06/04', '08/01'), true, '05/02 05/10 05/15 05/30 06/03 06/04 06/04 08/01'],
  ];
  for (const [text, isKnown, expected] of files) {
    const before = (await of2025()).join(' ');
    const file = await upload(text);
    const answer = await importFile('card', file);
    if (isKnown) {
      assert.equal(answer, known);
      // The refused import must not have changed anything, so the list is compared with the one
      // from before it.
      assert.equal((await of2025()).join(' '), before);
      const { statementMonth } = await importFile('card', file, true);
      // The month is that of the last day in the file, which is also the last day in expected. For
      // "… 05/30 06/03", slice(-5, -3) takes "06", so the month is 2025-06-01, although the file
      // begins in May.
      assert.equal(statementMonth, `2025-${expected.slice(-5, -3)}-01`);
    } else {
      // Imports the file again, as the app does if it has not received the response.
      assert.deepEqual(await importFile('card', file), answer);
    }
    // In both branches the file has been sent twice by now, so a transaction added by the
    // repetition would show up here.
    assert.equal((await of2025()).join(' '), expected);
  }
});

// The file has two identical purchases at the cafe, and only one of them is edited. The changes
// must stay with that one and not spread to its twin.
test('replacing a statement keeps what the user has changed about its transactions', async () => {
  const text = card(
    '10/01/2025,10/02/2025,CAFE,Cafe,,Purchase,4.00,Ada',
    '10/01/2025,10/02/2025,CAFE,Cafe,,Purchase,4.00,Ada',
    '10/03/2025,10/04/2025,MARKET,Market,,Purchase,9.00,Ada',
  );
  // Sorts by amount, so the two purchases of 400 cents come before the one of 900, and the market
  // can be picked by its position.
  const nodes = async (importId: string) => {
    const { viewer } = await ask(
      `query ($importId: String) { viewer { transactions(importId: $importId, order: "amount") {
        edges { node { id shortName amount date note ignoredFrom category { id }
          transactionTags { __typename } } } } } }`,
      { importId },
    );
    return viewer.transactions.edges.map(({ node }: { node: object }) => node);
  };
  const { importId } = await importFile('card', await upload(text));
  const [cafe, , market] = await nodes(importId);
  const { tag } = await ask(
    'mutation { tag: createTransactionTag(input: { tagName: "Trip" }) { transactionTag { id } } }',
  );
  // The parts add up to the 900 cents of the purchase at the market.
  const splits = [{ amount: 500 }, { amount: 400 }];
  // Afterwards, the name and the date of the cafe purchase differ from those in the file.
  // September 30 even lies before the first day of the file, so the import can't recognize the
  // purchase by what the list now shows.
  await ask(
    `mutation ($cafe: ID!, $market: ID!, $tag: ID!, $splits: [TransactionSplitInput!]!) {
      renameTransaction(input: { transactionNodeId: $cafe, customName: "Tea" }) { __typename }
      setTransactionNote(input: { transactionNodeId: $cafe, note: "with Charles" }) { __typename }
      setTransactionCategory(
        input: { transactionNodeId: $cafe, transactionCategoryNodeId: "category_pets" }
      ) { __typename }
      setTransactionIgnored(input: { transactionNodeId: $cafe, ignored: budget }) { __typename }
      changeTransactionDate(input: { transactionNodeId: $cafe, date: "2025-09-30" }) { __typename }
      setTransactionTagsForTransaction(
        input: { transactionId: $cafe, transactionTagIds: [$tag] }
      ) { __typename }
      splitTransaction(input: { transactionNodeId: $market, splits: $splits }) { __typename }
    }`,
    { cafe: cafe.id, market: market.id, tag: tag.transactionTag.id, splits },
  );

  // Replaces the statement twice, because the second replacement starts from transactions that the
  // first one has written. What the user changed must survive that step too.
  await importFile('card', await upload(text), true);
  const { importId: secondId } = await importFile('card', await upload(text), true);
  const after = await nodes(secondId);
  // The two cafe purchases and the two parts of the split are left. A lost split would give 400,
  // 400, 900 instead.
  assert.deepEqual(
    after.map(({ amount }: { amount: number }) => amount),
    [400, 400, 400, 500],
  );
  // Looks for the old id, because a replaced transaction must keep it along with the changes.
  assert.deepEqual(
    after.find(({ id }: { id: string }) => id === cafe.id),
    {
      id: cafe.id,
      shortName: 'Tea',
      amount: 400,
      date: '2025-09-30',
      note: 'with Charles',
      ignoredFrom: 'budget',
      category: { id: 'category_pets' },
      transactionTags: [{ __typename: 'TransactionTag' }],
    },
  );
});

// The card is hidden together with its history, and then the same statement is imported again. The
// import has to bring back the account itself, with the same id, and not create a second one.
test('importing a statement shows a hidden card again', async () => {
  const text = card('12/01/2025,12/02/2025,NETFLIX.COM,NETFLIX,,Purchase,40.00,Ada');
  const { created } = await ask(CREATE.card);
  await importFile('card', await upload(text));
  await ask(
    `mutation ($id: ID!) { requestDisableAccount(input: { accountId: $id, deleteHistory: true }) {
       __typename } }`,
    { id: created.account.id },
  );
  const { importId } = await importFile('card', await upload(text), true);
  assert.equal((await list(importId)).length, 1);
  const { viewer } = await ask(`{ viewer { accounts(enabled: true) { edges { node { id } } }
    ofMerchant: transactionsCount(serviceIds: ["service_netflix"]) } }`);
  // The purchase has been imported twice, but must count once for its merchant.
  assert.equal(viewer.ofMerchant, 1);
  // Expects the card to be the only account, which holds because the savings account is first
  // created in a later test.
  assert.deepEqual(viewer.accounts.edges, [{ node: created.account }]);
});

test('a transaction on a statement replaces the same purchase that the user entered before the import', async () => {
  const { created } = await ask(CREATE.card);
  // The note repeats the name. If the import replaces the entry, the name changes but the note
  // stays, so the note tells which entry was replaced.
  const enter = (name: string, date: string) =>
    ask(
      `mutation ($account: ID!) { addManualTransaction(input: { name: "${name}", date: "${date}",
        amount: 777, accountNodeId: $account, note: "${name}" }) { __typename } }`,
      { account: created.account.id },
    );
  // Finds this test's transactions by their amount, since no other test uses 777 cents.
  const named = async () => {
    const { viewer } = await ask(
      '{ viewer { transactions(eqAmount: 777, order: "date") { edges { node { shortName note } } } } }',
    );
    return viewer.transactions.edges.map(({ node }: { node: object }) => node);
  };
  const text = card('04/10/2025,04/11/2025,BAKERY,Bakery,,Purchase,7.77,Ada');
  // Dated one day before the purchase on the statement, so the match must allow for a small
  // difference in dates.
  await enter('Bread', '2025-04-09');
  // The cake costs the same as the purchase on the statement, but was bought later. So the import
  // must keep it.
  await enter('Cake', '2025-04-12');
  await importFile('card', await upload(text));
  const bread = { shortName: 'Bakery', note: 'Bread' };
  const cake = { shortName: 'Cake', note: 'Cake' };
  assert.deepEqual(await named(), [bread, cake]);

  // This purchase is entered after the import, so it is not the one on the statement. Importing the
  // statement again must not replace it.
  await enter('Rolls', '2025-04-11');
  // Replaces the statement's transaction while "Rolls" has the same amount and a date one day
  // away. The note "Bread" must also survive this second import.
  await importFile('card', await upload(text), true);
  assert.deepEqual(await named(), [bread, { shortName: 'Rolls', note: 'Rolls' }, cake]);
});

// Looks at the card that the earlier tests have filled, and checks that unknown balances appear as
// null or as empty lists, never as zero.
test('an account filled by imported statements has no balance, even after a manual transaction', async () => {
  const { created } = await ask(CREATE.card);
  await ask(
    `mutation ($account: ID!) { addManualTransaction(input: {
      name: "Stamps", date: "2026-02-03", amount: 900, accountNodeId: $account }) { transaction { id } } }`,
    { account: created.account.id },
  );
  const { account, viewer } = await ask(
    `query ($id: ID!) {
      account: node(id: $id) { ... on Account {
        displayedBalance currentBalance available_balance
        balanceHistoryFast(interval: day) { date }
        balanceHistory(interval: month) { edges { node { date displayedBalance available_balance } } } } }
      viewer { debt { summaries { type } } netWorth {
        assets { __typename } debts { __typename }
        netWorthHistory(interval: day) { netWorth } } } }`,
    { id: created.account.id },
  );
  // Separates the monthly history, which has entries, from the values that must be null or empty.
  const { balanceHistory, ...now } = account;
  assert.deepEqual(now, {
    displayedBalance: null,
    currentBalance: null,
    available_balance: null,
    balanceHistoryFast: [],
  });
  // Each imported month must have an entry, because the app shows months without one as missing
  // statements. The balances are null, because statements do not contain balances.
  assert.deepEqual(
    balanceHistory.edges.map(({ node }: { node: { date: string } }) => node),
    [
      '2026-03-15',
      '2026-02-17',
      '2025-12-02',
      '2025-10-04',
      '2025-08-01',
      '2025-07-31',
      '2025-06-30',
      '2025-05-31',
      '2025-04-11',
    ].map((date) => ({ date, displayedBalance: null, available_balance: null })),
  );
  // An account without a balance must not appear as a debt, and must leave the net worth at 0.
  assert.deepEqual(viewer.debt.summaries, []);
  assert.deepEqual(viewer.netWorth, {
    assets: [],
    debts: [],
    netWorthHistory: [{ netWorth: 0 }],
  });
});

// Amounts in these files carry no sign. A credit is money that came in and becomes negative, as
// elsewhere in the app, so "$200" becomes -20,000 cents. A debit of 50.00 becomes 5000.
test('in savings statements, words such as "Credit" decide whether money came in or went out', async () => {
  const text = `Transaction Date,Posted Date,Activity Type,Transaction Type,Description,Currency Code,Amount
03/01/2026,03/01/2026,ACH,Credit,Deposit from Checking,USD,$200
03/09/2026,03/10/2026,ACH,Debit,Transfer to Checking,USD,50.00
03/31/2026,03/31/2026,Interest,Credit,Interest Paid,USD,0.61
2026-04-01,,Interest,Credit,,USD,0.02`;
  const { importId } = await importFile('savings', await upload(text));
  const rows = (await list(importId)).map(
    (row: { amount: number; category: { label: string } }) => [row.amount, row.category.label],
  );
  assert.deepEqual(rows, [
    [-20_000, 'Savings Transfer'],
    [5000, 'Savings Transfer'],
    [-61, 'Income'],
    // In the file, this row has no description, and its date is `2026-04-01` instead of
    // `04/01/2026`. The row must be imported all the same.
    [-2, 'Income'],
  ]);
});

// A refused file must leave nothing behind, not even rows that are valid by themselves.
test('a file that is not a valid statement is refused, and none of it is imported', async () => {
  const before = (await list()).length;
  // One case has a valid row before a row dated February 30, which doesn't exist, so rows must not
  // be stored while later ones are still unchecked. The amount in the last case is 2,147,483,648
  // cents, one more than the largest Int in GraphQL.
  const cases = [
    ['', 'APPLE_CARD_CSV_EMPTY'],
    [card(), 'APPLE_CARD_CSV_EMPTY'],
    ['name,phone\nAda,1', 'APPLE_CARD_INVALID_CSV'],
    // In the file of another bank, purchases may be negative.
    ['Transaction Date,Description,Amount\n04/01/2026,Lunch,-12.00', 'APPLE_CARD_INVALID_CSV'],
    [
      card('04/01/2026,,A,A,,Purchase,1.00,', '02/30/2026,,A,A,,Purchase,1.00,'),
      'APPLE_CARD_INVALID_CSV',
    ],
    [card('04/01/2026,,A,A,,Purchase,a lot,'), 'APPLE_CARD_INVALID_CSV'],
    // The API cannot return an amount this large. If it were stored, no list that contains it could
    // be loaded.
    [card('04/01/2026,,A,A,,Purchase,21474836.48,'), 'APPLE_CARD_INVALID_CSV'],
  ] as const;
  for (const [text, code] of cases) {
    // The text is passed as the message, so a failure shows which file caused it.
    assert.equal(await importFile('card', await upload(text)), code, text);
  }
  assert.equal((await list()).length, before);
});
