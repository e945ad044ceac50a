import { randomUUID } from 'node:crypto';
import type { DatabaseSync } from 'node:sqlite';
import { bankCustomerKeys } from '../../banks/bankCustomerKeys.ts';
import { beforeHistory } from '../../banks/bankRecords.ts';
import type { BankCustomerState } from '../../banks/Ledger.ts';
import { billsOf, type LinkedBank } from '../../banks/linkedBankPlan.ts';
import { planFrom, type StoredPlan } from '../../banks/planFrom.ts';
import { startBankCustomer } from '../../banks/startBankCustomer.ts';
import { addDays } from '../../support/days.ts';
import { forgetTransfersOf } from '../savingsAccount/ledger.ts';
import { partBillsByHand } from './moveBank.ts';

interface Customer {
  id: string;
  userId: string;
  plan: StoredPlan;
  count: number;
}

type LinkedPlan = { kind: 'linked' } & LinkedBank;

/** At one of the banks that somebody linked in the app. */
type Linked = Customer & { plan: LinkedPlan };

const isLinked = (customer: Customer): customer is Linked => customer.plan.kind === 'linked';

/** A person's, the newest first. */
const customersOf = (db: DatabaseSync, personId: string): Customer[] =>
  db
    .prepare('SELECT * FROM bank_customers WHERE person_id = ? ORDER BY rowid DESC')
    .all(personId)
    .map((row) => ({
      id: row['id'] as string,
      userId: row['user_id'] as string,
      plan: JSON.parse(row['plan'] as string) as StoredPlan,
      count: (JSON.parse(row['state'] as string) as BankCustomerState).count,
    }));

/** Of a customer's accounts, those which the user has linked. */
const openAccounts = (db: DatabaseSync, { id }: Customer): string[] =>
  db
    .prepare('SELECT id FROM accounts WHERE id GLOB ?')
    .all(bankCustomerKeys(id).account('*'))
    .map((row) => row['id'] as string);

function bringsPay(db: DatabaseSync, customer: Customer): boolean {
  const open = openAccounts(db, customer);
  const keys = bankCustomerKeys(customer.id);
  return planFrom(customer.plan).charges.some(
    ({ isIncome, account }) => isIncome && open.includes(keys.account(account)),
  );
}

/** Linked banks that have somebody's pay and bills, or could. */
const openBanks = (db: DatabaseSync, customers: readonly Customer[]): Linked[] =>
  customers
    .filter(isLinked)
    .filter((bank) => billsOf(bank.plan).length > 0 && openAccounts(db, bank).length > 0);

/** Every other person has the same contracts, but none that somebody brought into their household first. */
function newPerson(db: DatabaseSync, userId: string, plans: readonly StoredPlan[]): number {
  const personOf = (plan: StoredPlan) => (plan.kind === 'linked' ? (plan.person ?? 0) : 0);
  const next = Math.max(-1, ...plans.filter(({ kind }) => kind === 'linked').map(personOf)) + 1;
  const first = db
    .prepare('SELECT plan FROM bank_customers WHERE user_id = ? ORDER BY rowid LIMIT 1')
    .get(userId);
  if (!first) return next;
  const known = personOf(JSON.parse(first['plan'] as string) as StoredPlan);
  return known % 2 === next % 2 ? next + 1 : next;
}

/** What somebody has at a bank that is new to them. */
export function newPlan(
  db: DatabaseSync,
  { userId, personId, institution }: Omit<SignIn, 'customerId'>,
  today: string,
): LinkedPlan {
  const plans = db
    .prepare('SELECT plan FROM bank_customers')
    .all()
    .map((row) => JSON.parse(row['plan'] as string) as StoredPlan & Partial<LinkedBank>);
  const here = plans.filter((plan) =>
    planFrom(plan).accounts.some((account) => account.institution === institution),
  );
  // Some were made without a number, others may have been deleted.
  const number = Math.max(plans.length, ...plans.map((plan) => (plan.number ?? 0) + 1));
  const customer = Math.max(here.length, ...here.map((plan) => (plan.customer ?? 0) + 1));
  const known = customersOf(db, personId).find(isLinked);
  const person = known ? (known.plan.person ?? 0) : newPerson(db, userId, plans);
  return { kind: 'linked', institution, linkedOn: today, number, customer, person };
}

function withoutBills(db: DatabaseSync, { userId, plan }: Pick<Linked, 'userId' | 'plan'>) {
  const { place } = db
    .prepare(
      "SELECT coalesce(max(plan ->> 'place') + 1, 0) AS place FROM bank_customers WHERE user_id = ?",
    )
    .get(userId) as { place: number };
  return { ...plan, isBeside: true, place: plan.place ?? place };
}

/** All that the user made of a bill goes with it. Answers whether there was any that the bank hadn't known. */
function moveBills(db: DatabaseSync, from: Linked, to: Linked): boolean {
  const find = db.prepare(
    'SELECT id FROM subscriptions WHERE bank_customer_id = ? AND plan_key = ? AND user_id = ?',
  );
  const move = db.prepare(
    'UPDATE subscriptions SET bank_customer_id = ?, account_id = ? WHERE id = ?',
  );
  // What was paid at the former bank is still its past, should that be linked again.
  const remember = db.prepare(
    `INSERT OR IGNORE INTO detached_transactions (subscription_id, transaction_id)
     SELECT ?, ? || (line.value ->> 'number')
     FROM bank_days, json_each(records, '$.transactions') AS line
     WHERE bank_customer_id = ? AND line.value ->> 'charge' = ?`,
  );
  const moved = billsOf(to.plan).filter(({ key, account }) => {
    const bill = find.get(from.id, key, to.userId)?.['id'];
    if (bill === undefined || find.get(to.id, key, to.userId)) return false;
    remember.run(bill, bankCustomerKeys(from.id).transaction(''), from.id, key);
    move.run(to.id, bankCustomerKeys(to.id).account(account), bill);
    return true;
  });
  return moved.length > 0;
}

/** From now on pay comes to this bank, and it pays the bills: as another one did, if there was one. */
function takeBills(db: DatabaseSync, bank: Linked, others: readonly Linked[]): void {
  const former = others.find((other) => other.id !== bank.id && moveBills(db, other, bank));
  const keep = ({ id }: Linked, plan: LinkedPlan) =>
    db.prepare('UPDATE bank_customers SET plan = ? WHERE id = ?').run(JSON.stringify(plan), id);
  const since = former && (former.plan.contractsSince ?? former.plan.linkedOn);
  keep(bank, { ...bank.plan, isBeside: false, ...(since && { contractsSince: since }) });
  if (former) keep(former, withoutBills(db, former));
}

interface SignIn {
  userId: string;
  personId: string;
  institution: string;
  /** Whose accounts these are at the bank, where it knows them. */
  customerId: string | undefined;
}

/**
 * Before a bank is linked, for the first time or again: a person is paid once, and pays each bill once.
 * Where another bank shows that, this one has been beside it all the time.
 */
export function openBank(
  db: DatabaseSync,
  { userId, personId, institution, customerId }: SignIn,
  today: string,
): void {
  const all = customersOf(db, personId);
  const known = all.find(({ id }) => id === customerId);
  if (known && !isLinked(known)) return;
  const payers = all.filter((customer) => bringsPay(db, customer));
  if (known && payers.length === 0) {
    if (known.plan.isBeside) takeBills(db, known, all.filter(isLinked));
    return;
  }
  // Long ago each bank brought all of it, and those who have linked such know them so.
  const isOld = ({ plan }: Customer) => plan.kind === 'linked' && plan.number === undefined;
  if (known && (known.plan.isBeside || [known, ...payers].every(isOld))) return;

  const id = known?.id ?? randomUUID().slice(0, 8);
  const plan = known?.plan ?? newPlan(db, { userId, personId, institution }, today);
  const isBeside = payers.length + openBanks(db, all).length > 0 && billsOf(plan).length > 0;
  if (known && !isBeside) return;
  if (known) {
    partBillsByHand(db, id);
    forgetTransfersOf(db, id);
  }
  startBankCustomer(
    db,
    {
      id,
      userId,
      personId,
      plan: isBeside ? withoutBills(db, { userId, plan }) : plan,
      from: addDays(beforeHistory(today), 1),
      today,
    },
    known,
  );
  if (!isBeside || payers.length > 0) return;
  // Others may still show what was paid before.
  const [bank, ...others] = customersOf(db, personId).filter(isLinked);
  takeBills(db, bank!, others);
}

/** Once a bank was unlinked, the last one that is left has pay and bills. */
export function passBillsOn(db: DatabaseSync, connectionId: string): void {
  const left = db
    .prepare("SELECT id, person_id FROM bank_customers WHERE ? GLOB 'connection_' || id || '_*'")
    .get(connectionId) as { id: string; person_id: string } | undefined;
  if (!left) return;
  const all = customersOf(db, left.person_id);
  if (all.some((customer) => bringsPay(db, customer))) return;
  const [last, ...more] = openBanks(db, all);
  if (!last || more.length > 0) return;
  const isLeft = ({ id }: Linked) => Number(id === left.id);
  takeBills(
    db,
    last,
    all.filter(isLinked).toSorted((a, b) => isLeft(b) - isLeft(a)),
  );
}
