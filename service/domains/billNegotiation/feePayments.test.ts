/*
 * Follows the fee for one lowered bill from the negotiation until it is paid or mailed as a link.
 * `open` prepares the household and returns `live`, which plays a path of steps written as text,
 * along with functions that read the result. Time passes only through the simulated clock, so the
 * order of the steps in a path decides what the service finds on the day when the fee is due. The
 * tests compare the unpaid cents, the recorded purchases and the amounts behind the mailed links.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { DateTime } from 'luxon';
import { checkHistories } from '../../moneyStaysTrue/balances.ts';
import { openTestHousehold } from '../../testHousehold.ts';
import { linkBank } from '../linking/bankLinks.ts';
import { unlinkBank } from '../linking/unlinkBank.ts';
import { accept, invite, sharingOf } from '../sharing/sharing.ts';
import { feeToPay } from './fees.ts';
import { feeToSplit, splitFee } from './paymentPlan.ts';

const DAY = '2027-03-10';
const SUBMIT = `mutation ($input: SubmitBillNegotiationInput!) {
  submitBillNegotiation(input: $input) { firstTime } }`;
const billData = {
  accountHolder: 'Ada',
  phone: '6085550134',
  accountNumber: '0012345',
  accountPin: '7731',
  address: { street: '2 Elm Place', city: 'Brooklyn', state: 'NY', zip: '11201' },
};

/**
 * Creates a user with a linked bank, who owes a fee for a lowered bill. The fee is due in two days.
 */
async function open(payment: string) {
  const { addUser, db, moveTo, contextOf, mail } = openTestHousehold(DAY);
  moveTo(`${DAY}T12:00`);
  const ada = addUser('ada');
  addUser('owner');
  // The household that `link` and `unlink` act on. It changes when ada joins the other user, while
  // the person who links the bank stays the same.
  let household = 'user_ada';
  let now = DateTime.fromISO(`${DAY}T12:00`);
  // Keeps `now` and the service's clock in step. The context is opened only for its effect, as its
  // result is dropped: `owed` and `purchases` read the database and would not start any due work
  // themselves.
  const pass = (time: object) => {
    now = now.plus(time);
    moveTo(now.toISO()!);
    contextOf('ada');
  };
  const steps = {
    link() {
      const login = { userId: household, personId: 'user_ada', masterAccountId: null };
      linkBank(db, { ...login, institutionId: 'institution_harborview' }, now);
      pass({ minutes: 1 });
    },
    unlink() {
      const { id } = db.prepare('SELECT id FROM master_accounts').get()!;
      unlinkBank(db, household, id as string);
    },
    break: () => db.exec("UPDATE master_accounts SET status = 'disconnected'"),
    repair: () => db.exec("UPDATE master_accounts SET status = 'ok'"),
    // From here on, ada belongs to the owner's household, so a later `link` adds the bank there.
    join() {
      invite(contextOf('owner'), { name: 'Ada', email: 'ada@example.com' });
      accept(contextOf(null), sharingOf(db, 'user_owner')!, 'user_ada');
      household = 'user_owner';
    },
    // Reads the token from the latest mail, so this step has to come first in a path, while the
    // mail about the lowered bill is still the last one and the fee is not yet due.
    split() {
      const token = new URL(mail.at(-1)!.link!).searchParams.get('token')!;
      splitFee(contextOf('ada'), feeToSplit(contextOf(null), token)!);
    },
    // Only the second word counts: "pass 3 days" and "pass 3" both move the clock by three days.
    pass: (days: string) => pass({ days: Number(days) }),
  };

  // The bank has to be linked first, because the payment method 'account' is copied from its cash
  // account.
  steps.link();
  db.exec(`INSERT INTO payment_methods (id, user_id, account_id)
    SELECT 'account', 'user_ada', id FROM accounts WHERE category = 'cash'`);
  // Payments by card are matched to a linked credit account by `last4`. 2000 belongs to the
  // Harborview Card, while 4242 matches no account. 'old card' shares the number 2000 but expires
  // after March 2027.
  db.exec(`INSERT INTO payment_methods (id, user_id, person_id, last4, exp)
    VALUES ('card', 'user_ada', 'user_ada', '2000', NULL), ('another card', 'user_ada', 'user_ada', '4242', NULL),
      ('old card', 'user_ada', 'user_ada', '2000', '03/27')`);
  // A wallet payment is named by a token instead of the id of a stored row.
  const paymentMethodId = payment === 'wallet' ? 'tok_googlepay_1' : payment;
  const input = { nodeId: 'service_verizon', cutPercent: 40, paymentMethodId, billData };
  await ada.ask(SUBMIT, { input });
  // Gives the negotiation time to finish on the same day, so the fee falls due two days later, on
  // 2027-03-12.
  pass({ minutes: 3 });

  return {
    mail,
    live(path: string) {
      for (const step of path.split(', ')) {
        const [verb, days] = step.split(' ') as [keyof typeof steps, string];
        steps[verb](days);
      }
    },
    // Other kinds of payment methods come back without an `id`, and the empty list drops them.
    offered: async () =>
      (
        await ada.ask('{ viewer { paymentMethods { ... on CardPaymentMethod { id } } } }')
      ).viewer.paymentMethods.flatMap(({ id }: { id?: string }) => id ?? []),
    /** Returns the amount in cents that the user can still pay with each mailed link. */
    linked: () =>
      mail
        .filter(({ subject }) => subject.startsWith('Your fee of'))
        .map(({ link }) => new URL(link!).searchParams.get('token')!)
        .map((token) => feeToPay(contextOf(null), token)?.cents),
    /** Sums the unpaid fees of all users, in cents. */
    owed: () =>
      db.prepare('SELECT sum(cents) AS cents FROM negotiation_fees WHERE paid_on IS NULL').get()![
        'cents'
      ],
    purchases() {
      const rows = <Row>(table: string) =>
        db.prepare(`SELECT * FROM ${table}`).all() as unknown as Row[];
      checkHistories({ db }, rows('accounts'), rows('transactions'));
      return db
        .prepare(
          `SELECT accounts.name || ' ' || date || ' ' || amount AS line
           FROM transactions JOIN accounts ON accounts.id = account_id
           WHERE clean_name = 'Velmor Money BN' AND type = 'purchase' ORDER BY date`,
        )
        .all()
        .map(({ line }) => line);
    },
  };
}

/**
 * The fee is 40% of the first year's savings, rounded to whole cents.
 */
const OF_CARD = 'Harborview Card 2027-03-12 5342';

// A purchase is expected only where the paying account or card is linked. With a payment plan, the
// first payment takes the cents left over from the division: 1782 + 1780 + 1780 = 5342.
for (const [payment, path, purchases] of [
  ['card', 'pass 3 days', [OF_CARD]],
  ['account', 'pass 3 days', ['Checking 2027-03-12 5342']],
  ['another card', 'pass 3 days', []],
  ['wallet', 'pass 3 days', []],
  // The bank has recorded the payment, so it appears once the bank is linked again or repaired.
  ['card', 'pass 3 days, unlink, pass 7 days, link', [OF_CARD]],
  ['card', 'break, pass 3 days, repair, pass 1 days', [OF_CARD]],
  [
    'card',
    'split, pass 64 days',
    [
      'Harborview Card 2027-03-12 1782',
      'Harborview Card 2027-04-12 1780',
      'Harborview Card 2027-05-12 1780',
    ],
  ],
  // After joining another household, the user still pays with the method that they chose. The
  // payment appears only if its account or card is linked.
  ['card', 'unlink, join, link, pass 3 days', [OF_CARD]],
  ['account', 'unlink, join, link, pass 3 days', ['Checking 2027-03-12 5342']],
  ['wallet', 'unlink, join, link, pass 3 days', []],
  ['card', 'unlink, join, pass 3 days', []],
  ['wallet', 'unlink, join, pass 3 days', []],
] as const) {
  // The sum over no unpaid rows is NULL, so `null` means that the fee is paid, even where no
  // purchase appears.
  test(`a fee for a lowered bill is paid with the chosen method ("${payment}") after the steps "${path}"`, async () => {
    const { live, owed, purchases: shown } = await open(payment);
    assert.equal(owed(), 5342);
    live(path);
    assert.deepEqual([owed(), shown()], [null, purchases]);
  });
}

// The card still works on 31 March but not for the payment on 12 April. Of the 5342 cents, 1782
// are paid by then. The link of the payment plan covers both remaining payments, 3560 cents, and
// the newer link covers only the failed one, 1780.
test('if a card expires between the installments of a fee, the user is emailed a link to pay the rest', async () => {
  const { live, offered, linked, owed, purchases, mail } = await open('old card');
  live('split, pass 21');
  assert.deepEqual(await offered(), ['card', 'another card', 'old card']);
  live('pass 22');
  assert.deepEqual(await offered(), ['card', 'another card']);
  assert.deepEqual(purchases(), ['Harborview Card 2027-03-12 1782']);
  assert.deepEqual([owed(), linked()], [3560, [3560, 1780]]);
  assert.match(
    mail.at(-1)!.text,
    /^The payment method that was chosen for this fee no longer works\. You/,
  );
});

// No purchase can be charged to the missing account, so the whole fee stays open behind a single
// link.
test('if the paying account is unlinked, the user owes the fee and can pay it by the mailed link', async () => {
  const { live, linked, owed } = await open('account');
  live('unlink, pass 3');
  assert.deepEqual([owed(), linked()], [5342, [5342]]);
});
