import { randomUUID } from 'node:crypto';
import type { DatabaseSync } from 'node:sqlite';
import { bankCustomerKeys } from '../../banks/bankCustomerKeys.ts';
import { beforeHistory } from '../../banks/bankRecords.ts';
import { billsOf, canBeMain, isSecondary, type LinkedBank } from '../../banks/linkedBankPlan.ts';
import { planFrom } from '../../banks/planFrom.ts';
import { resimulateBank } from '../../banks/resimulateBank.ts';
import { startBankCustomer } from '../../banks/startBankCustomer.ts';
import { addDays } from '../../support/days.ts';
import { detachTransfers } from '../savingsAccount/ledger.ts';
import { separateManualBills } from './moveBank.ts';
import {
  banksOf,
  isLinkedInApp,
  newPlan,
  numberOf,
  type Bank,
  type AppLinkedBank,
  type Person,
} from './personsBanks.ts';

/** Finds the linked bank that receives the person's paycheck. */
function findMain(db: DatabaseSync, banks: readonly Bank[]): Bank | undefined {
  const isLinked = db.prepare('SELECT 1 FROM accounts WHERE id = ?');
  return banks.find(({ id, plan }) =>
    planFrom(plan).charges.some(
      ({ isIncome, account }) => isIncome && isLinked.get(bankCustomerKeys(id).account(account)),
    ),
  );
}

const isLinked = (db: DatabaseSync, { id }: Bank): boolean =>
  db.prepare('SELECT 1 FROM accounts WHERE id GLOB ?').get(bankCustomerKeys(id).account('*')) !==
  undefined;

function changePlan(db: DatabaseSync, bank: AppLinkedBank, changes: Partial<LinkedBank>): void {
  bank.plan = { ...bank.plan, ...changes };
  const plan = JSON.stringify(bank.plan);
  db.prepare('UPDATE bank_customers SET plan = ? WHERE id = ?').run(plan, bank.id);
}

/** Moves the person's bills to the main bank, with all that the user has changed about them. */
function moveBills(db: DatabaseSync, main: AppLinkedBank, banks: readonly AppLinkedBank[]): void {
  const ids = JSON.stringify(banks.map(({ id }) => id));
  const find = db.prepare(
    `SELECT id FROM subscriptions
     WHERE plan_key = ? AND bank_customer_id IN (SELECT value FROM json_each(?)) ORDER BY active DESC, id`,
  );
  const move = db.prepare(
    'UPDATE subscriptions SET bank_customer_id = ?, account_id = ? WHERE id = ?',
  );
  // In older versions, each bank had its own row for a bill. Only one of these rows moves to the
  // main bank. The others keep their past payments, but get no new ones.
  const close = db.prepare('UPDATE subscriptions SET plan_key = NULL WHERE id = ?');
  for (const { key, account } of billsOf(main.plan)) {
    const [bill, ...others] = find.all(key, ids).map(({ id }) => id as number);
    if (bill !== undefined) move.run(main.id, bankCustomerKeys(main.id).account(account), bill);
    for (const other of others) close.run(other);
  }
}

/** Sends the person's paycheck and bills through this bank from the next day on. */
function makeMain(db: DatabaseSync, main: AppLinkedBank, banks: readonly AppLinkedBank[]): void {
  const former = banks.find((bank) => bank !== main && !isSecondary(bank.plan)) ?? main;
  const { linkedOn, contractsSince = linkedOn } = former.plan;
  for (const bank of banks) changePlan(db, bank, { isSecondary: bank !== main, contractsSince });
  moveBills(db, main, banks);
}

/**
 * Two people in a household must not have the same simulated paycheck and bills. If they do,
 * changes those of this person and returns true.
 */
function avoidSameContracts(
  db: DatabaseSync,
  person: Person,
  banks: readonly AppLinkedBank[],
): boolean {
  const number = numberOf(db, person);
  const others = banks.filter(({ plan }) => (plan.person ?? 0) !== number);
  const close = db.prepare(
    "UPDATE subscriptions SET plan_key = NULL WHERE bank_customer_id = ? AND plan_key NOT LIKE 'card_%'",
  );
  for (const bank of others) {
    changePlan(db, bank, { person: number });
    close.run(bank.id);
  }
  return others.length > 0;
}

function rewrite(db: DatabaseSync, { id }: Bank): void {
  detachTransfers(db, id);
  resimulateBank(db, id);
}

/**
 * Whether the bank was linked by an older version of this service, which gave each bank a paycheck
 * and bills of its own.
 */
const isOld = ({ plan }: Bank): boolean => plan.kind === 'linked' && plan.number === undefined;

/**
 * Prepares the simulated data of a bank that a person is about to link. Only one of their banks,
 * the main bank, has their paycheck and bills.
 */
export function prepareBank(
  db: DatabaseSync,
  {
    institution,
    customerId,
    ...person
  }: Person & { institution: string; customerId: string | undefined },
  today: string,
): void {
  const id = customerId ?? randomUUID().slice(0, 8);
  if (!customerId) {
    const plan = newPlan(db, { ...person, institution }, today);
    const from = addDays(beforeHistory(today), 1);
    startBankCustomer(db, { id, ...person, plan, from, today });
  }
  const all = banksOf(db, person);
  const own = all.filter(isLinkedInApp);
  const bank = own.find((one) => one.id === id);
  if (!bank || !canBeMain(bank.plan)) return;

  const main = findMain(db, all);
  if (!main) {
    if (!avoidSameContracts(db, person, own) && !isSecondary(bank.plan)) return;
    const banks = own.filter(({ plan }) => canBeMain(plan));
    makeMain(db, bank, banks);
    for (const one of banks) if (!isLinked(db, one)) rewrite(db, one);
  } else if (!isSecondary(bank.plan) && ![bank, main].every(isOld)) {
    // Another linked bank already receives the paycheck, so this bank becomes a secondary one.
    // Otherwise, the paycheck would arrive twice.
    separateManualBills(db, id);
    changePlan(db, bank, { isSecondary: true });
    rewrite(db, bank);
  }
}

/**
 * If the bank that was just unlinked received the person's paycheck, moves the paycheck and bills
 * to another linked bank.
 */
export function replaceMain(db: DatabaseSync, connectionId: string): void {
  const person = db
    .prepare(
      `SELECT user_id AS userId, person_id AS personId FROM bank_customers
       WHERE ? GLOB 'connection_' || id || '_*'`,
    )
    .get(connectionId) as unknown as Person | undefined;
  const all = person ? banksOf(db, person) : [];
  if (findMain(db, all)) return;
  const banks = all.filter(isLinkedInApp).filter(({ plan }) => canBeMain(plan));
  const next = banks.find((bank) => isLinked(db, bank));
  if (next) makeMain(db, next, banks);
}
