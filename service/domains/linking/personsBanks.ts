import type { DatabaseSync } from 'node:sqlite';
import { canBeMain, type LinkedBank } from '../../banks/linkedBankPlan.ts';
import { planFrom, type StoredPlan } from '../../banks/planFrom.ts';

/**
 * A person, and the owner of their household (`userId`). The two differ only for a partner who has
 * joined the household.
 */
export interface Person {
  userId: string;
  personId: string;
}

export interface Bank extends Person {
  id: string;
  plan: StoredPlan;
}

export type LinkedPlan = { kind: 'linked' } & LinkedBank;

/** A bank that a user linked in the app. Sample users also have other banks, from the beginning. */
export type AppLinkedBank = Bank & { plan: LinkedPlan };

export const isLinkedInApp = (bank: Bank): bank is AppLinkedBank => bank.plan.kind === 'linked';

/** Returns everybody's banks, linked or not, in the order in which they were first linked. */
const allBanks = (db: DatabaseSync): Bank[] =>
  db
    .prepare(
      'SELECT id, user_id AS userId, person_id AS personId, plan FROM bank_customers ORDER BY rowid',
    )
    .all()
    .map((row) => ({ ...(row as unknown as Bank), plan: JSON.parse(row['plan'] as string) }));

export const banksOf = (db: DatabaseSync, { userId, personId }: Person): Bank[] =>
  allBanks(db).filter((bank) => bank.userId === userId && bank.personId === personId);

/**
 * Returns the number that decides a person's simulated paycheck and bills. There are two sets of
 * these, one for even numbers and one for odd ones. Two people in one household get different sets.
 */
export function numberOf(db: DatabaseSync, { userId, personId }: Person): number {
  const banks = allBanks(db);
  const numberIn = ({ plan }: Bank) => (plan.kind === 'linked' && plan.person) || 0;
  const isTheirs = (bank: Bank) => isLinkedInApp(bank) && bank.personId === personId;
  const other = banks.find((bank) => bank.userId === userId && !isTheirs(bank));
  const isFree = (number: number) => !other || number % 2 !== numberIn(other) % 2;
  const own = banks.find(isTheirs);
  if (own && isFree(numberIn(own))) return numberIn(own);
  const next = Math.max(-1, ...banks.filter(isLinkedInApp).map(numberIn)) + 1;
  return isFree(next) ? next : next + 1;
}

/** Returns the plan for simulating a bank that the person links for the first time. */
export function newPlan(
  db: DatabaseSync,
  { institution, ...person }: Person & { institution: string },
  today: string,
): LinkedPlan {
  const banks = allBanks(db);
  const plans = banks.map(({ plan }) => plan as StoredPlan & Partial<LinkedBank>);
  const here = plans.filter((plan) =>
    planFrom(plan).accounts.some((account) => account.institution === institution),
  );
  const next = (numbers: (number | undefined)[]) =>
    Math.max(-1, ...numbers.map((number) => number ?? -1)) + 1;
  const hasOthers = banksOf(db, person).some(
    (bank) => !isLinkedInApp(bank) || canBeMain(bank.plan),
  );
  const inHousehold = banks.filter((bank) => bank.userId === person.userId).filter(isLinkedInApp);
  return {
    kind: 'linked',
    institution,
    linkedOn: today,
    // Banks from older versions of the service have no numbers, which counts as 0. `Math.max` keeps
    // a new bank from getting 0, too.
    number: Math.max(plans.length, next(plans.map(({ number }) => number))),
    customer: Math.max(here.length, next(here.map(({ customer }) => customer))),
    person: numberOf(db, person),
    ...(hasOthers && {
      isSecondary: true,
      place: next(inHousehold.map(({ plan }) => plan.place)),
    }),
  };
}
