import type { DatabaseSync } from 'node:sqlite';
import type { SimulationOptions } from './Ledger.ts';

interface Terms {
  key: string;
  /** The last day on which the user may be charged for the bill, or null if the bill continues. */
  lastDay: string | null;
  /** The part of the usual price that the user still pays after all negotiations, such as 0.85. */
  share: number;
  /** The days on which the price was lowered, as a JSON array. */
  loweredOn: string;
}

/**
 * Finds the bills at a bank that have ended or become cheaper, so that the simulation stops or
 * reduces their charges.
 */
export function readTerms(
  db: DatabaseSync,
  bankId: string,
): Required<Pick<SimulationOptions, 'lastDays' | 'shareOn'>> {
  const rows = db
    .prepare(
      `SELECT plan_key AS key, price_share AS share,
         iif(active OR (NOT visible AND end_date IS NULL), NULL, coalesce(end_date, '')) AS lastDay,
         (SELECT json_group_array(ended_on) FROM negotiation_tickets
          WHERE subscription_id = subscriptions.id AND status = 'lowered') AS loweredOn
       FROM subscriptions WHERE bank_customer_id = ? AND plan_key NOT NULL`,
    )
    .all(bankId) as unknown as Terms[];
  const prices = new Map(
    rows.map(({ key, share, loweredOn }) => [
      key,
      { share, days: JSON.parse(loweredOn) as string[] },
    ]),
  );
  return {
    lastDays: new Map(
      rows.flatMap(({ key, lastDay }) => (lastDay === null ? [] : [[key, lastDay]])),
    ),
    shareOn(key, day) {
      const { share, days } = prices.get(key) ?? { share: 1, days: [] };
      // All negotiations of a bill lower its price by the same percentage. For example, if `share`
      // is 0.81 after two negotiations, it was 0.9 after the first one.
      const passed = days.filter((loweredOn) => loweredOn < day);
      return days.length > 0 ? share ** (passed.length / days.length) : share;
    },
  };
}
