/*
 * Plays through sequences of linking, unlinking, sharing a household and waiting, and checks that
 * the simulated banks still tell one consistent story. Paychecks and bills must neither double nor
 * vanish when several banks could each supply them, past payments must keep their amounts, and
 * balances must match transactions. `openWithBank` supplies a fresh database and the actions, and
 * the tests mostly read the tables directly afterwards. The walks at the top are run by one
 * generic test, while the later tests each follow a single story with exact dates and cents.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openOldBank } from '../../banks/testOldBank.ts';
import { checkHistories } from '../../moneyStaysTrue/balances.ts';
import { checkContracts, checkPast } from '../../moneyStaysTrue/checkContracts.ts';
import type { Transaction } from '../../moneyStaysTrue/World.ts';
import { addDays } from '../../support/days.ts';
import { DAY, openWithBank } from '../recurring/testBanks.ts';

/** The number of days in which everyone in these tests is paid twice. */
const TWO_PAYDAYS = 28;

/**
 * Each walk is a list of steps separated by a comma and a space, and each step reads `verb object
 * person`. Without a person, the step applies to the default user of the test helpers. The order
 * matters, because which bank is linked first or remains last affects which one has to supply the
 * paychecks and bills.
 */
const WALKS = [
  'link harborview, link pinecrest, link oakhurst, link lakeshore',
  'link harborview, link copperline, link pinecrest, pass 30, unlink harborview',
  'link harborview, link pinecrest, unlink harborview, pass 20, link harborview',
  'link harborview, link pinecrest, unlink harborview, link harborview, unlink pinecrest',
  'link harborview, pass 30, unlink harborview, link pinecrest, link harborview',
  'link harborview, unlink harborview, link pinecrest, link harborview, unlink pinecrest',
  // In the next case, only Pinecrest has the paychecks and bills of the last 90 days. The app must
  // show them again once the user links Pinecrest again.
  'link harborview, unlink harborview, link pinecrest, link harborview, unlink pinecrest, link pinecrest',
  'link harborview, link pinecrest, unlink pinecrest, unlink harborview, link pinecrest',
  'link harborview, link pinecrest, unlink harborview, unlink pinecrest, link oakhurst, link harborview',
  'link harborview, link pinecrest, link oakhurst, unlink harborview',
  'link harborview, link pinecrest, link oakhurst, unlink harborview, unlink oakhurst',
  'link harborview, link pinecrest, unlink harborview, link harborview, link northline, unlink pinecrest, link oakhurst',
  'link harborview, link pinecrest, pass 200, unlink harborview, pass 100, link harborview',
  // After the step `update`, the database looks as if an older version of the service had stored
  // the banks.
  'link harborview, link pinecrest, update, pass 20, unlink harborview, link harborview',
  'link harborview, share, link harborview bea, link pinecrest bea, link pinecrest',
  'share, link pinecrest bea, link harborview, link harborview bea, unlink pinecrest',
  'stranger harborview, share, link harborview, link harborview bea, link pinecrest bea',
  'link harborview, share, link harborview bea, link pinecrest bea, link pinecrest, part, link oakhurst',
  'link harborview, share, link harborview bea, link pinecrest bea, part, link harborview bea',
  // There are only two sets of paychecks and bills. Cleo has one, so Ada and Bea both have the
  // other. Once Ada and Bea share a household, Bea must get Cleo's set.
  'link harborview, link harborview cleo, link harborview bea, unlink harborview bea, share, link harborview bea',
];

for (const path of WALKS) {
  test(`no paycheck or bill appears twice after these steps: ${path}`, async () => {
    const { db, link, unlink, mutate, share, passTo, listed } = openWithBank();
    // `passTo` expects a date, but the steps give a number of days, so `today` adds them up. After
    // `pass 200` and `pass 100`, it is 300 days after `DAY`.
    let today = DAY;
    // The extra step at the end gives everyone two paydays after the last change, which the count
    // of deposits below relies on.
    for (const step of `${path}, pass ${TWO_PAYDAYS}`.split(', ')) {
      // A step with an unknown verb ends up in the last branch and is treated as `pass`, so a new
      // verb needs a branch of its own.
      const [verb, object, person] = step.split(' ');
      if (verb === 'link') link(object, person);
      else if (verb === 'unlink') await unlink(object, person);
      else if (verb === 'share') await share();
      else if (verb === 'part') await mutate('dissolveOrganization', {});
      else if (verb === 'update')
        db.exec("UPDATE bank_customers SET plan = replace(plan, 'isSecondary', 'isBeside')");
      else if (verb === 'stranger') openOldBank(db, 'user_sam', object!, DAY);
      else passTo((today = addDays(today, Number(object))));
      // Runs after each step, not just at the end, so that a contradiction is reported at the step
      // that causes it, even if a later step would hide it.
      checkContracts({ db });
      checkPast({ db });
    }
    // Finds who has a linked bank in which household. `DISTINCT` counts a person with several
    // banks once. In `GLOB`, unlike in `LIKE`, an underscore stands for itself, so the ID of one
    // bank does not match accounts of another whose ID merely starts the same.
    const people = db
      .prepare(
        `SELECT DISTINCT accounts.user_id AS household, person_id FROM accounts
         JOIN bank_customers ON accounts.id GLOB 'account_' || bank_customers.id || '_*'`,
      )
      .all();
    for (const [household, { length: paid }] of Map.groupBy(people, (row) => row['household'])) {
      // Collects deposits and payments of bills. Names that end in ` Payment`, such as `Principal
      // Payment`, are left out here and in `own` below, so they may repeat.
      const lines = db
        .prepare(
          `SELECT date, clean_name AS name, type FROM transactions WHERE user_id = ?
             AND (type = 'deposit' OR subscription_id IN (SELECT id FROM subscriptions WHERE NOT is_income))
             AND clean_name NOT LIKE '% Payment' ORDER BY date`,
        )
        .all(household!) as { date: string; name: string; type: string }[];
      const texts = lines.map(({ date, name }) => `${date} ${name}`);
      // A set drops repeated texts, so the lists differ as soon as the same name occurs twice on
      // one day.
      assert.deepEqual(texts, [...new Set(texts)]);
      // The first day is excluded, so the window covers exactly 28 days. If someone is paid every
      // 14 days and today is a payday, including it would count a third paycheck.
      const lately = lines.filter(
        ({ date, type }) => type === 'deposit' && date > addDays(today, -TWO_PAYDAYS),
      );
      // Two people with linked banks must have four deposits together. Fewer means that a paycheck
      // was lost when a bank was unlinked.
      assert.equal(lately.length, 2 * paid, JSON.stringify(lately));
      // Each person needs a payer of their own. The count above would not notice two people who
      // are paid under the same name.
      assert.equal(new Set(lately.map(({ name }) => name)).size, paid);

      const bills = (await listed('', String(household))).map((bill) => bill.custom_name);
      const own = bills.filter((name) => !name.endsWith(' Payment'));
      assert.deepEqual(own, [...new Set(own)]);
      // Without a lower limit, a household that has lost its bills would pass the check for
      // duplicates.
      assert.ok(own.length >= 6 * paid, own.join());
    }
    // Account numbers must differ across all households, not just within one.
    const digits = db.prepare('SELECT number FROM accounts').all();
    assert.equal(new Set(digits.map((row) => row['number'])).size, digits.length);
  });
}

test('after a user changes banks, the past payments of a canceled and of a lowered bill stay the same', async () => {
  const { db, link, unlink, cancel, lower, passTo, listed } = openWithBank();
  link('harborview');
  await cancel('Netflix');
  await lower('Verizon Wireless');
  passTo('2027-04-25');
  await unlink();
  link('pinecrest');
  const paid = (name: string) =>
    db
      .prepare('SELECT date, amount FROM transactions WHERE clean_name = ? ORDER BY date')
      .all(name)
      .map(({ date, amount }) => [date, amount]);
  // `listed` is filtered for both names, but only one entry is expected below, so the canceled
  // Netflix bill must not be listed.
  const shown = async () => [
    paid('Netflix'),
    paid('Verizon Wireless'),
    (await listed())
      .filter(({ custom_name: name }) => ['Netflix', 'Verizon Wireless'].includes(name))
      .map(({ nextCharge, transactions }) => [nextCharge, transactions.edges.length]),
  ];
  // The negotiation lowers the price by 15%: 7420 − 1113 = 6307. The payment in February keeps the
  // old price, although the history now has to come from Pinecrest.
  const past = [
    ['2027-02-19', 7420],
    ['2027-03-19', 6307],
    ['2027-04-19', 6307],
  ];
  // No payment follows in April, because the bill was canceled before.
  const netflix = [
    ['2027-02-08', 1799],
    ['2027-03-08', 1799],
  ];
  assert.deepEqual(await shown(), [
    netflix,
    past,
    [[{ chargeDate: '2027-05-19', chargeAmount: 6307 }, 3]],
  ]);
  passTo('2027-05-20');
  assert.deepEqual(await shown(), [
    netflix,
    [...past, ['2027-05-19', 6307]],
    [[{ chargeDate: '2027-06-19', chargeAmount: 6307 }, 4]],
  ]);
});

test('a fee that was paid by card appears only once after the card’s bank is linked again', async () => {
  const { db, addCard, link, unlink, lower, passTo } = openWithBank();
  addCard();
  link('harborview');
  await lower('Verizon Wireless', 'card');
  passTo(addDays(DAY, 10));
  const rows = <Row>(table: string) =>
    db.prepare(`SELECT * FROM ${table}`).all() as unknown as Row[];
  const fees = () =>
    rows<Transaction>('transactions').filter(({ clean_name: name }) => name === 'Velmor Money BN');
  // Remembers the fee before unlinking, so that its ID and date can be compared afterwards.
  const [paid] = fees();
  await unlink();
  link('pinecrest');
  link('harborview');
  // The monthly saving of 1113 cents gives a fee of 1113 × 12 × 40% = 5342.4, rounded to 5342.
  assert.deepEqual(
    fees().map(({ id, date, amount }) => [id, date, amount]),
    [[paid!.id, paid!.date, 5342]],
  );
  checkHistories({ db }, rows('accounts'), rows('transactions'));
});

test('balances match transactions after a user switches to another bank and links the old one again', async () => {
  const { db, link, unlink, mutate, passTo } = openWithBank();
  link('harborview');
  db.exec(`INSERT INTO hysa_applications VALUES ('user_ada', 'approved', 'Ada', 'Retired', 'none');
    INSERT INTO savings_consents VALUES ('user_ada', 'hysa_disclosures', '')`);
  const source = db.prepare("SELECT id FROM accounts WHERE name = 'Checking'").get()!['id'];
  // Opening and closing the savings plan moves money that is not part of the bank's own simulated
  // spending. The history must still add up with it after the bank is linked again.
  await mutate('createHYSA', {
    sourceAccountNodeId: source,
    initialDepositAmountCents: 50_000,
    minSourceBalance: 10_000,
  });
  const plan = db.prepare('SELECT id FROM savings_plans').get()!['id'];
  await mutate('closeSavingsPlan', { savingsPlanNodeId: plan });
  passTo(addDays(DAY, 20));
  await unlink('harborview');
  link('pinecrest');
  link('harborview');
  const rows = <Row>(table: string) =>
    db.prepare(`SELECT * FROM ${table}`).all() as unknown as Row[];
  checkHistories({ db }, rows('accounts'), rows('transactions'));
});

test('the simulated spending of two people with many banks does not exceed their income by much', async () => {
  const { ada, db, link, share, passTo } = openWithBank();
  await share();
  for (const bank of ['harborview', 'pinecrest', 'oakhurst', 'lakeshore']) link(bank);
  for (const bank of ['harborview', 'northline']) link(bank, 'bea');
  passTo(addDays(DAY, 200));
  const { viewer } = await ada.ask(`{ viewer { amountEarned
    transactionMetaCategory(metaCategoryName: spent) { transactionAmountSum } } }`);
  const spent = viewer.transactionMetaCategory.transactionAmountSum;
  assert.ok(spent < 1.15 * viewer.amountEarned, JSON.stringify(viewer));
  // Selects the name rather than a count, so that a failure shows which account is overdrawn.
  assert.equal(db.prepare('SELECT name FROM accounts WHERE balance < 0').get(), undefined);
});

for (const [institution, name] of [
  ['copperline', 'Payment, Thank You'],
  ['highland', 'Principal Payment'],
] as const) {
  test(`the simulated debt at ${institution} is paid every month, even if no checking account is linked`, () => {
    const { db, link, passTo } = openWithBank();
    link(institution);
    passTo('2027-06-15');
    const payments = db
      .prepare(
        `SELECT substr(date, 1, 7) AS month, account_id AS account FROM transactions
         WHERE date > ? AND clean_name = ? AND paired_id IS NULL ORDER BY date`,
      )
      .all(DAY, name);
    // Expects exactly one payment a month. A second one in May would list `2027-05` twice.
    assert.deepEqual(
      payments.map(({ month }) => month),
      ['2027-04', '2027-05', '2027-06'],
    );
    // Compares the one parameter with both columns, so a bill is found whether the account pays it
    // or is the debt being paid. Neither may exist here.
    const bills = db.prepare(
      'SELECT custom_name FROM subscriptions WHERE ?1 IN (account_id, liability_account_id)',
    );
    assert.deepEqual(bills.all(payments[0]!['account']!), []);
  });
}
