/*
 * Tests exports from the GraphQL request to the finished CSV file. Each test submits an export,
 * and download then takes the id from the mailed link and reads the file as of a chosen day. The
 * tests cover who gets the mail, how long the link works, which transactions the filters let
 * through and how cells are written.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestHousehold } from '../../testHousehold.ts';
import { findExport } from './findExport.ts';

const EXPORT =
  'mutation ($input: SubmitExportRequestInput!) { submitExportRequest(input: $input) { __typename } }';
const ADD =
  'mutation ($input: AddManualTransactionInput!) { addManualTransaction(input: $input) { transaction { id } } }';

function open() {
  // The day is fixed, so that the link's age can be worked out from the dates below.
  const household = openTestHousehold('2027-03-31');
  // The default is evaluated at each call, so it means the newest mail at that moment. Pass an
  // older mail to read an earlier export.
  const download = (day: string, mail = household.mail.at(-1)!) =>
    findExport(household.db, mail.link!.split('/').at(-1)!, Date.parse(`${day}T12:00:00`));
  return { ...household, download };
}

test('an export contains every transaction, and its link works for a week', async () => {
  const { as, db, mail, download } = open();
  const { viewer } = await as('sam').ask('{ viewer { transactionsCount } }');
  // The app shows the partner the owner’s email address, so the partner’s export must go there,
  // too.
  as('partner');
  db.exec(`INSERT INTO organizations
    VALUES ('user_sam', 'user_partner', 'Parker', 'partner@example.com', NULL, 0)`);
  // Three requests, but two mails: sam's second request repeats its clientMutationId and is not
  // carried out again. The partner's request has the same id and still counts, so ids are compared
  // per user.
  for (const name of ['sam', 'sam', 'partner'])
    await as(name).ask(EXPORT, { input: { clientMutationId: 'one' } });

  assert.deepEqual(
    mail.map(({ to }) => to),
    ['sam@example.com', 'sam@example.com'],
  );
  assert.ok(viewer.transactionsCount > 1000);
  // On 6 April the link is six days old and works. On 8 April it is eight days old and finds
  // nothing.
  const file = download('2027-04-06')!;
  // Without this byte order mark, Excel shows characters such as ’ incorrectly.
  assert.ok(file.startsWith('\uFEFF"Date"'));
  assert.match(file, /"Everyday Checking \(Harborview \d{4}\)"/);
  // The extra line is the header. trimEnd removes the last line break, which would otherwise add
  // an empty line to the count.
  assert.equal(file.trimEnd().split('\r\n').length, viewer.transactionsCount + 1);
  assert.equal(download('2027-04-08'), undefined);
});

test('an export contains exactly the transactions that match its filters, with all their details', async () => {
  const { as, mail, moveTo, download } = open();
  const { ask } = as('sam');
  const { viewer } = await ask(
    '{ viewer { transactions(accountIds: ["account_sam_checking"], first: 1) { edges { node { id date name amount } } } } }',
  );
  const { id, date, name, amount } = viewer.transactions.edges[0].node;
  // Fills every column that a user can change, so that the single row below shows them all.
  await ask(
    `mutation ($id: ID!) {
      updateAccount(input: { accountId: "account_sam_checking", customName: "Ours" }) { __typename }
      renameTransaction(input: { transactionNodeId: $id, customName: "Zoo" }) { __typename }
      setTransactionNote(input: { transactionNodeId: $id, note: "Mia" }) { __typename }
      setTransactionCategory(input: { transactionNodeId: $id, transactionCategoryNodeId: "category_pets" }) { __typename }
      setTransactionIgnored(input: { transactionNodeId: $id, ignored: budget }) { __typename }
      setTransactionTagsForTransaction(input: { transactionId: $id,
        transactionTagIds: ["tag_sam_kids", "tag_sam_home-project", "tag_standard_tax_deductible"] }) { __typename } }`,
    { id },
  );
  // The spaces and the small z also test that the search trims its term and ignores case.
  await ask(EXPORT, { input: { searchTerm: ' zoo ' } });
  const zoo = download('2027-03-31')!;
  // The bank's own name stays in the third column after the renaming. Amounts are in cents, so
  // -1250 is written as -12.50. Tags are sorted by name, and the tax tag appears as “yes” in the
  // last column instead of among them.
  assert.equal(
    zoo.split('\r\n')[1],
    `"${date}","Zoo","${name}","${(amount / 100).toFixed(2)}","Pets","Ours","Home Project, Kids","Mia","budget","yes"`,
  );
  // Each filter alone must exclude the transaction. dateEnd and maxAmountCents are exclusive,
  // since the transaction's own date and amount already shut it out, and a maximum of 0 must count
  // as a limit, not as a missing one.
  for (const other of [
    { accountNodeIds: ['account_sam_savings'] },
    { transactionCategoryNodeIds: ['category_groceries'] },
    { transactionTagNodeIds: ['tag_sam_vacation'] },
    { dateStart: '2027-04-01' },
    { dateEnd: date },
    { minAmountCents: Math.abs(amount) + 1 },
    { maxAmountCents: Math.abs(amount) },
    { maxAmountCents: 0 },
    { transactionFilterType: 'debit' },
    { metaCategory: 'earned' },
  ]) {
    await ask(EXPORT, { input: { searchTerm: 'zoo', ...other } });
    // Two parts mean an empty result: the header, and the empty text after its line break.
    assert.equal(download('2027-03-31')!.split('\r\n').length, 2, JSON.stringify(other));
  }
  moveTo('2027-04-01');
  await ask(EXPORT, { input: { searchTerm: 'nothing has this name' } });
  assert.equal(download('2027-04-01')!.trimEnd().split('\r\n').length, 1);
  // The first mail still gives the same file after later exports and a new day.
  assert.equal(download('2027-04-01', mail[0]), zoo);
});

test('exported cells are quoted, and a spreadsheet cannot run them as formulas', async () => {
  const { addUser, download } = open();
  const { ask } = addUser('ada');
  const entry = {
    name: '=SUM(A1)',
    amount: -5,
    date: '2027-03-02',
    note: 'a "b", c',
    clientMutationId: 'one',
  };
  // The repeated clientMutationId returns the first transaction instead of adding another, so the
  // export lists it once.
  assert.deepEqual(await ask(ADD, { input: entry }), await ask(ADD, { input: entry }));
  await ask(ADD, { input: { name: '@home', note: '-2+3', amount: 123_456, date: '2027-03-01' } });
  // Dated on the export's dateEnd, so it must be missing from the file.
  await ask(ADD, { input: { name: 'Later', amount: 100, date: '2027-03-03' } });
  await ask(EXPORT, { input: { order: 'date', dateEnd: '2027-03-03' } });

  // Text that starts with =, @ or - gets an apostrophe in front, but the amount -0.05 stays a
  // plain number. Quotes inside a cell are doubled. The rows follow the date, not the order in
  // which they were added.
  assert.deepEqual(download('2027-03-31')?.split('\r\n').slice(1), [
    `"2027-03-01","'@home","'@home","1234.56","Uncategorized","","","'-2+3","","no"`,
    `"2027-03-02","'=SUM(A1)","'=SUM(A1)","-0.05","Uncategorized","","","a ""b"", c","","no"`,
    '',
  ]);
});
