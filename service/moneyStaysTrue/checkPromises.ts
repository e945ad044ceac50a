import assert from 'node:assert/strict';
import { planFrom, type StoredPlan } from '../banks/planFrom.ts';
import { COMPANIES } from './companyActions.ts';
import type { World } from './World.ts';

interface Promised {
  name: string;
  bank_customer_id: string | null;
  plan: string | null;
  plan_key: string;
  status: string;
  /**
   * The last day on which the bank may still charge the old price of a lowered or canceled bill.
   */
  since: string;
}

/** Returns the amounts that the bank has charged after `since`, even while it was unlinked. */
const chargedSince = (
  { db }: Pick<World, 'db'>,
  { bank_customer_id: customer, plan_key: key, since }: Promised,
) =>
  db
    .prepare(
      `SELECT entry.value ->> 'amount' AS amount
       FROM bank_days, json_each(records, '$.transactions') AS entry
       WHERE bank_customer_id = ? AND bank_days.day > ? AND entry.value ->> 'charge' = ?`,
    )
    .all(customer, since, key)
    .map((row) => row['amount'] as number);

/**
 * Checks the banks' records after a bill was lowered or canceled: they must contain lower charges,
 * or none. Also checks that no bill is listed twice.
 */
export function checkPromises(world: Pick<World, 'db' | 'userId' | 'hasParted'>): void {
  const { db, userId } = world;
  const promises = db
    .prepare(
      `SELECT custom_name AS name, bank_customer_id, plan_key, plan, promise.status,
         -- The bank's records from before it was first linked keep the former price. Unlinking
         -- deletes the bank's row in bank_links, so linkedOn in its plan counts, too. A bank that
         -- is linked in the evening delivers its data on the next day.
         max(promise.day, coalesce(end_date, ''), coalesce(date(plan ->> 'linkedOn', '+1 day'), ''),
           coalesce((SELECT date(max(linked_on), '+1 day') FROM bank_links
             WHERE bank_links.bank_customer_id = bill.bank_customer_id), '')) AS since
       FROM subscriptions AS bill LEFT JOIN bank_customers ON bank_customers.id = bank_customer_id
       JOIN (
         SELECT subscription_id, status, ended_on AS day FROM negotiation_tickets
         WHERE status = 'lowered'
         UNION ALL
         SELECT subscription_id, status, date(completed_at) FROM cancellation_tickets
         WHERE status IN ('cancelled', 'billed_after_confirmed')
       ) AS promise ON subscription_id = bill.id
       WHERE bill.user_id = ? AND (promise.status <> 'billed_after_confirmed' OR end_date IS NOT NULL)`,
    )
    .all(userId) as unknown as Promised[];
  for (const promise of promises.filter((one) => one.plan)) {
    const { charges } = planFrom(JSON.parse(promise.plan!) as StoredPlan);
    // Uses 0 if the bill is now paid from another bank, because the former bank must not charge it
    // any longer.
    const usual = charges.find(({ key }) => key === promise.plan_key)?.amount ?? 0;
    const most = promise.status === 'lowered' ? usual * 0.9 : 0;
    assert.deepEqual(
      chargedSince(world, promise).filter((amount) => amount > most),
      [],
      `${promise.name} is ${promise.status} since ${promise.since}, but the bank charges too much`,
    );
  }

  // Skips the next check for people who have stopped sharing. Besides their own bill, they may have
  // a manual copy of the other person's.
  if (world.hasParted()) return;
  const isAtBank = (bill: string) =>
    `(${bill}.plan_key NOT NULL AND ${bill}.account_id IN (SELECT id FROM accounts))`;
  const twice = db
    .prepare(
      `SELECT one.custom_name AS name FROM subscriptions AS one
       JOIN subscriptions AS found ON found.user_id = one.user_id
         AND (found.service_id = one.service_id OR found.custom_name = one.custom_name)
       WHERE one.user_id = ? AND found.service_id IN (SELECT value FROM json_each(?))
         -- Skips free trials, because nothing is charged for them yet.
         AND one.trial_end_date IS NULL AND one.manual AND one.visible AND one.active AND NOT one.suspended
         AND found.visible AND found.active AND NOT found.suspended AND ${isAtBank('found')} AND NOT ${isAtBank('one')}
         -- If another bank charged the bill before, it is the same bill only if price and due day
         -- are equal.
         AND (one.plan_key IS NULL OR one.anchor_date = found.anchor_date
           AND round(one.amount / one.price_share) = round(found.amount / found.price_share))`,
    )
    .all(userId, JSON.stringify(Object.values(COMPANIES)));
  assert.deepEqual(twice, [], 'manual bills that the bank lists, too');
}
