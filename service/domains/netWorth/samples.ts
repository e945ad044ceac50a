/*
 * Fills in net worth data for three sample users. Between them, the functions in `additions` write
 * assets, values, loan links, older balances and a credit decision for the user of the given day.
 * The bank accounts and their first balances must be stored beforehand, because `addPast` and
 * `buyOnCredit` read them to learn where the invented past begins or ends. Both take their amounts
 * from `halfYears`, so values and balances follow the same half-yearly steps.
 */
import type { Samples, UserDay } from '../../domain.ts';
import { bankCustomerKeys } from '../../banks/bankCustomerKeys.ts';
import { addMonths, toNumber } from '../../support/days.ts';
import { saveSetting } from '../../support/settings.ts';
import { accounts } from '../accounts/rows.ts';
import { creditFileOf, hashOf } from '../credit/creditFile.ts';
import { addAsset, saveValue } from './assetChanges.ts';
import { associate } from './associations.ts';
import { addDebt } from './debtChanges.ts';

/**
 * `price` applies on the day when the loan began and `worth` applies today, both in cents.
 */
type Belonging = [name: string, type: string, price: number, worth: number];

const activate = ({ context }: UserDay) => saveSetting(context, 'grow_activated', 'on');

/** Returns an amount for every half year, on a straight line from `cents` to `reached`. */
function* halfYears(from: string, cents: number, until: string, reached: number) {
  const span = toNumber(until) - toNumber(from);
  // Stops before `until`, so no amount lands on the day that already has a known one. If `from` is
  // not before `until`, nothing is yielded and a `span` of 0 is never used as a divisor.
  for (let months = 0; addMonths(from, months) < until; months += 6) {
    const day = addMonths(from, months);
    const share = (toNumber(day) - toNumber(from)) / span;
    // Rounds to steps of 50,000 cents. A quarter of the way from 3,180,000 to 2,120,000, the line
    // is at 2,915,000, which becomes 2,900,000.
    yield { day, cents: Math.round((cents + (reached - cents) * share) / 50_000) * 50_000 };
  }
}

/**
 * Adds balances from before the bank's short history, as if the user had copied them from old
 * statements. Without them, the net worth chart would jump on the first day of that history.
 */
function addPast({ db }: UserDay, account: string, from: string, cents: number): void {
  // `get` returns only the first row, which is the oldest balance. The account must have at least
  // one, or reading `first.date` throws.
  const first = db
    .prepare('SELECT date, balance FROM account_balances WHERE account_id = ? ORDER BY date')
    .get(account) as { date: string; balance: number };
  const insert = db.prepare(
    `INSERT INTO account_balances (account_id, date, balance, source) VALUES (?, ?, ?, 'manual')`,
  );
  for (const past of halfYears(from, cents, first.date, first.balance))
    insert.run(account, past.day, past.cents);
}

/**
 * Adds the asset that a loan paid for, with values from the day when the loan began. If only the
 * loan counted, the net worth chart would begin below zero.
 */
function buyOnCredit(sample: UserDay, loan: string, [name, type, price, worth]: Belonging): string {
  const { db, today, context } = sample;
  const { origination_date: date, original_amount: borrowed } = accounts(context).get(loan)!;
  const id = addAsset(context, { name, type, purchaseDate: date!, originalValueCents: price });
  for (const { day, cents } of halfYears(date!, price, today, worth))
    saveValue(context, id, day, cents);
  // The loan's past starts at the borrowed amount on the same day as the asset's first value, so
  // equity can be calculated from the first day on.
  addPast(sample, loan, date!, borrowed!);
  db.prepare('INSERT INTO asset_loans VALUES (?, ?)').run(loan, id);
  return date!;
}

const CAR: Belonging = ['Family Car', 'vehicle', 3_180_000, 2_120_000];

function sam(sample: UserDay): void {
  const { db, userId, today, context } = sample;
  const keys = bankCustomerKeys('sam');
  // The first day of the banks’ history.
  const first = db
    .prepare('SELECT min(date) AS day FROM account_balances WHERE account_id = ?')
    .get(keys.account('checking'))!['day'] as string;
  activate(sample);

  const home: Belonging = ['Our Home', 'property', 38_250_000, 46_400_000];
  // The mortgage's first day is also the start for savings, brokerage and retirement below, so the
  // home has to be added before them.
  const since = buyOnCredit(sample, keys.account('mortgage'), home);
  buyOnCredit(sample, keys.account('car_loan'), CAR);
  addPast(sample, keys.account('savings'), since, 650_000);
  addPast(sample, keys.account('brokerage'), since, 200_000);
  addPast(sample, keys.account('retirement'), since, 3_900_000);

  const boat = addAsset(context, {
    name: 'Sailboat',
    type: 'boat',
    purchaseDate: first,
    originalValueCents: 920_000,
  });
  saveValue(context, boat, addMonths(today, -4), 860_000);

  const loan = addDebt(
    context,
    {
      name: 'Graduate Loan',
      type: 'student',
      startDate: first,
      initialBalanceCents: 1_200_000,
      currentBalanceCents: 845_000,
      apr: 6.08,
    },
    keys.account('graduate_loan'),
  );
  const saveBalance = db.prepare(
    `INSERT INTO account_balances (account_id, date, balance, source) VALUES (?, ?, ?, 'manual')`,
  );
  // Starts at one month because today's balance is already passed to `addDebt`. The balances run
  // from 870,000 a month ago back to 1,120,000 eleven months ago, still below the initial
  // 1,200,000.
  for (let months = 1; months <= 11; months += 1)
    saveBalance.run(loan, addMonths(today, -months), 845_000 + months * 25_000);

  for (const type of ['plan_529', 'jewelry']) {
    db.prepare('INSERT INTO potential_assets VALUES (?, ?, ?)').run(
      `suggestion_sam_${type}`,
      userId,
      type,
    );
  }
}

function credit(sample: UserDay): void {
  const { context } = sample;
  activate(sample);
  // The credit file must contain a loan of this type, because the result goes to `hashOf` without
  // a check.
  const loan = creditFileOf(context).accounts.find(({ type }) => type === 'Education Loan')!;
  associate(context, hashOf(loan), 'skipped');
}

function makeProtected(sample: UserDay): void {
  activate(sample);
  buyOnCredit(sample, bankCustomerKeys('protected').account('car_loan'), CAR);
}

export default {
  after: ['credit'],
  additions: { sam, credit, protected: makeProtected },
} satisfies Samples;
