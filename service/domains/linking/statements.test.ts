import assert from 'node:assert/strict';
import { test } from 'node:test';
import { startTestService } from '../../testing.ts';

const { post, call, graphql } = await startTestService();

const user = { email: 'ada@example.com', name: 'Ada Byron', password: 'engine-1843' };
await post('/test/users', user);
const { session } = (await post('/client-api/login', user)).json;
const headers = { 'x-carvolin-session': session as string };

let files = 0;

async function upload(text: string): Promise<string> {
  const fileName = `1700000000000-${(files += 1)}.csv`;
  const path = `/client-api/api/sign-s3?prefix=applecard&filename=${fileName}`;
  const { url, fields } = (await call(path, { headers })).json;
  const body = new FormData();
  for (const [name, value] of Object.entries<string>(fields)) body.append(name, value);
  body.append('file', new Blob([text]), 'sheet.csv');
  assert.equal((await call(url, { method: 'POST', body })).status, 204);
  return fileName;
}

async function ask(query: string, variables: object = {}) {
  const { json } = await graphql(query, headers, { variables });
  return { ...json.data, code: json.errors?.[0]?.extensions.code };
}

const ACCOUNT = 'account { id currentBalance }';
const CREATE = {
  card: `mutation { created: createAppleCardAccount(input: {}) { ${ACCOUNT} } }`,
  savings: `mutation {
    created: createAppleAccount(input: { appleAccountType: appleSavings }) { ${ACCOUNT} } }`,
};

async function importFile(kind: keyof typeof CREATE, fileId: string, overwriteExisting = false) {
  const { created } = await ask(CREATE[kind]);
  const input = { accountId: created.account.id, fileId, overwriteExisting };
  const { done, code } = await ask(
    `mutation ($input: ImportAppleCardTransactionsInput!) {
      done: importAppleCardTransactions(input: $input) { importId statementMonth } }`,
    { input },
  );
  return code ?? done;
}

const balance = async (kind: keyof typeof CREATE): Promise<number> =>
  (await ask(CREATE[kind])).created.account.currentBalance;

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
const card = (...rows: string[]) => [HEADER, ...rows].join('\r\n');
const february = card(
  // Bought in January and booked in February: it belongs to February's statement.
  '01/31/2026,02/01/2026,"BOOKS, INC ""NORTH""","Books, Inc ""North""",Shopping,Purchase,"1,012.30",Ada',
  '02/14/2026,02/15/2026,PAYMENT,Payment,Payment,Payment,-500.00,Ada',
);
const january = card('01/05/2026,01/31/2026,CAFE,Corner Cafe,Food,Purchase,7.5,Ada');

test('each month is taken in once, and replacing one doubles nothing', async () => {
  const first = await upload(february);
  const { importId, statementMonth } = await importFile('card', first);
  assert.equal(statementMonth, '2026-02-01');
  assert.deepEqual(await list(importId), [
    {
      shortName: 'Books, Inc "North"',
      amount: 101_230,
      date: '2026-01-31',
      category: { label: 'Uncategorized' },
    },
    {
      shortName: 'Payment',
      amount: -50_000,
      date: '2026-02-14',
      category: { label: 'Credit Card Payment' },
    },
  ]);

  assert.equal((await importFile('card', await upload(january))).statementMonth, '2026-01-01');
  assert.equal(await balance('card'), 101_230 + 750 - 50_000);

  assert.equal(await importFile('card', first), 'APPLE_CARD_TRANSACTIONS_ALREADY_EXIST');
  assert.equal((await importFile('card', first, true)).statementMonth, '2026-02-01');
  assert.equal((await list()).length, 3);
  assert.equal(await balance('card'), 101_230 + 750 - 50_000);
});

test('savings statements tell money in and out by words', async () => {
  const text = `Transaction Date,Posted Date,Activity Type,Transaction Type,Description,Currency Code,Amount
03/01/2026,03/01/2026,ACH,Credit,Deposit from Checking,USD,200.00
03/09/2026,03/10/2026,ACH,Debit,Transfer to Checking,USD,50.00
03/31/2026,03/31/2026,Interest,Credit,Interest Paid,USD,0.61`;
  const { importId } = await importFile('savings', await upload(text));
  const rows = (await list(importId)).map(
    (row: { amount: number; category: { label: string } }) => [row.amount, row.category.label],
  );
  assert.deepEqual(rows, [
    [-20_000, 'Savings Transfer'],
    [5000, 'Savings Transfer'],
    [-61, 'Income'],
  ]);
  assert.equal(await balance('savings'), 15_061);
});

test('a file that is no statement says so and leaves nothing behind', async () => {
  const before = (await list()).length;
  const cases = [
    ['', 'APPLE_CARD_CSV_EMPTY'],
    [card(), 'APPLE_CARD_CSV_EMPTY'],
    ['name,phone\nAda,1', 'APPLE_CARD_INVALID_CSV'],
    [
      card('04/01/2026,,A,A,,Purchase,1.00,', '02/30/2026,,A,A,,Purchase,1.00,'),
      'APPLE_CARD_INVALID_CSV',
    ],
    [card('04/01/2026,,A,A,,Purchase,a lot,'), 'APPLE_CARD_INVALID_CSV'],
    // Once stored, it would keep the whole household from being read.
    [card('04/01/2026,,A,A,,Purchase,21474836.48,'), 'APPLE_CARD_INVALID_CSV'],
  ] as const;
  for (const [text, code] of cases) {
    assert.equal(await importFile('card', await upload(text)), code, text);
  }
  assert.equal((await list()).length, before);
});
