import assert from 'node:assert/strict';
import { planFrom, type StoredPlan } from '../banks/planFrom.ts';
import { dueDays } from '../domains/recurring/schedule.ts';
import { addDays } from '../support/days.ts';
import type { World } from './World.ts';

interface Charged {
  person: string;
  day: string;
  name: string;
  key: string;
}

interface Contract {
  person: string;
  name: string;
  key: string;
  frequency: number;
  anchor: string;
  first: string | null;
  isIncome: number;
  /** The last day that the bank has simulated. */
  today: string;
  /** The `StoredPlan` that defines the bank's accounts and charges, as JSON. */
  plan: string;
}

/** Every bank has records for at least this many days. */
const HISTORY_DAYS = 90;

const IS_LINKED = `plan ->> 'kind' = 'linked' AND plan ->> 'number' NOT NULL`;

/**
 * SQL condition for people or households with a bank from sample data or an older version of the
 * app. Some checks skip them, because each such bank has its own paycheck and bills.
 */
const hasOthers = (column: 'person_id' | 'user_id') =>
  `${column} IN (SELECT ${column} FROM bank_customers WHERE NOT (${IS_LINKED}))`;

/**
 * SQL that matches the keys of credit card payments. The checks skip these payments, because they
 * may appear at several of a person's banks. Any other bill appears at only one bank.
 */
const IS_CARD = `LIKE 'card_%'`;

/**
 * Checks that each due paycheck or bill payment appears at exactly one of the person's banks.
 * People with a linked bank must get their paycheck at a linked bank.
 */
export function checkContracts({ db }: Pick<World, 'db'>): void {
  const charged = db
    .prepare(
      // Each payment must appear only once per household. Banks from sample data or older versions
      // may charge two people for the same bills, so these people are checked separately.
      `SELECT iif(${hasOthers('user_id')}, person_id, user_id) AS household,
         person_id AS person, day, line.value ->> 'cleanName' AS name,
         line.value ->> 'charge' AS key
       FROM bank_customers JOIN bank_days ON bank_customer_id = bank_customers.id,
         json_each(records, '$.transactions') AS line
       WHERE ${IS_LINKED} AND line.value ->> 'charge' NOT ${IS_CARD}`,
    )
    .all() as unknown as (Charged & { household: string })[];
  const once = new Set<string>();
  for (const { household, day, name } of charged) {
    const payment = `${household} ${name} on ${day}`;
    assert.ok(!once.has(payment), `two banks have ${payment}`);
    once.add(payment);
  }

  const contracts = db
    .prepare(
      `SELECT person_id AS person, custom_name AS name, plan_key AS key, frequency, anchor_date AS anchor,
         first_due_date AS first, is_income AS isIncome, last_day AS today, plan
       FROM subscriptions JOIN bank_customers ON bank_customers.id = bank_customer_id
       WHERE active AND visible AND frequency NOT NULL AND plan_key NOT ${IS_CARD} AND NOT ${hasOthers('person_id')}`,
    )
    .all() as unknown as Contract[];
  for (const { person, name, key, today, plan, ...contract } of contracts) {
    const { charges } = planFrom(JSON.parse(plan) as StoredPlan);
    const next = charges.find((charge) => charge.key === key)?.anchor;
    assert.equal(
      next,
      contract.anchor,
      `due day of ${name} of ${person}, compared with the bank’s plan`,
    );
    const oldest = addDays(today, 1 - HISTORY_DAYS);
    const from = contract.first && contract.first > oldest ? contract.first : oldest;
    const days = charged
      .filter((line) => line.person === person && line.key === key && line.day >= from)
      .map(({ day }) => day);
    assert.deepEqual(
      days.sort(),
      dueDays({ ...contract, isIncome: Boolean(contract.isIncome) }, from, today),
      `payments of ${name} of ${person} in the banks’ records`,
    );
  }

  const unpaid = db
    .prepare(
      `SELECT DISTINCT person_id AS person FROM bank_customers
       JOIN accounts ON accounts.id GLOB 'account_' || bank_customers.id || '_*'
       WHERE plan ->> 'institution' NOT IN ('copperline', 'bluefield') AND NOT ${hasOthers('person_id')}
         -- Skips people whose new bank has not delivered its first data yet.
         AND person_id NOT IN (SELECT person_id FROM bank_links
           JOIN bank_customers ON bank_customers.id = bank_customer_id WHERE delivers_at NOT NULL)
         AND person_id NOT IN (SELECT person_id FROM subscriptions
           JOIN bank_customers ON bank_customers.id = bank_customer_id
           JOIN accounts ON accounts.id = account_id WHERE is_income AND NOT suspended)`,
    )
    .all();
  assert.deepEqual(unpaid, [], 'people with a linked bank, but no paycheck');
}

/**
 * Checks that each recurring payment in a linked bank's records is among the user's transactions,
 * and is assigned to its bill.
 */
export function checkPast({ db }: Pick<World, 'db'>): void {
  const unlisted = db
    .prepare(
      `SELECT day, line.value ->> 'cleanName' AS name, plan_key AS bill
       FROM accounts JOIN bank_customers ON accounts.id GLOB 'account_' || bank_customers.id || '_*'
       JOIN bank_days ON bank_days.bank_customer_id = bank_customers.id AND day <= delivered_to,
         json_each(records, '$.transactions') AS line
       LEFT JOIN transactions ON transactions.id = 'transaction_' || bank_customers.id || '_' || (line.value ->> 'number')
       LEFT JOIN subscriptions ON subscriptions.id = subscription_id
       WHERE accounts.id = 'account_' || bank_customers.id || '_' || (line.value ->> 'account')
         AND line.value ->> 'charge' NOT NULL AND plan_key IS NOT line.value ->> 'charge'`,
    )
    .all();
  assert.deepEqual(unlisted, [], 'payments that are missing, or not assigned to their bill');
}
