/*
 * Collects what the app has tried in order to save money, from negotiations, outage refunds,
 * cancellations and fee refunds, in one common shape. The three SQL queries share `read`, which
 * also attaches the subscription, while fee refunds come from their own rows. `savingsOf` merges
 * the four lists, adds the user's local day and sorts by moment rather than by text, because the
 * sources mix days and times. `totalSavings` sums the same records, so the total agrees with the
 * list.
 */
import { DateTime } from 'luxon';
import { dayOf, requireHousehold, type ServiceContext } from '../../context.ts';
import { once } from '../../support/once.ts';
import { feeRefundRequests } from '../feeRefunds/rows.ts';
import { yearlyCost } from '../recurring/monthlySums.ts';
import { findSubscription } from '../recurring/subscriptions.ts';

/**
 * `successful` and `void` are 0 or 1, as SQLite has no booleans. Queries without a `void` column
 * leave it undefined, which `read` turns into false.
 */
interface Ended {
  subscription_id: number;
  at: string | null;
  cents: number;
  successful: number;
  void?: number;
}

/**
 * `IS 0` matters for tickets without a `yearly_saving`: with `=`, the comparison would give NULL
 * and drop a lowered bill whose saving is unknown. Such a bill stays in the list with 0 cents.
 */
const NEGOTIATIONS = `
  SELECT subscription_id, coalesce(ended_on, updated_at) AS at, coalesce(yearly_saving, 0) AS cents,
    status = 'lowered' AS successful, 0 AS void
  FROM negotiation_tickets WHERE user_id = ?1 AND NOT is_active
    -- Skips bills that another person had lowered, because the savings are theirs.
    AND NOT (status = 'lowered' AND yearly_saving IS 0)
  UNION ALL
  SELECT subscription_id, voided_at, 0, 0, 1 FROM void_negotiations WHERE user_id = ?1`;

/** A cancellation has failed if the provider charged again afterwards. */
const CANCELLATIONS = `
  SELECT subscription_id, completed_at AS at, 0 AS cents, status = 'cancelled' AS successful
  FROM cancellation_tickets
  WHERE user_id = ?1 AND status IN ('cancelled', 'billed_after_confirmed')`;

const OUTAGES = `
  SELECT subscription_id, ended_at AS at, cents, cents > 0 AS successful
  FROM outage_refunds WHERE user_id = ?1`;

/**
 * Each query repeats `?1`, so one household ID fills all its places.
 */
function read<Name extends string>(context: ServiceContext, __typename: Name, sql: string) {
  const rows = context.db.prepare(sql).all(requireHousehold(context)) as unknown as Ended[];
  return rows.map((row) => ({
    __typename,
    at: row.at,
    savingsAmount: row.cents,
    successful: Boolean(row.successful),
    void: Boolean(row.void),
    subscription: findSubscription(context, row.subscription_id),
  }));
}

/**
 * Cancellation tickets store no saving, so a successful one counts the yearly cost of its
 * subscription. It counts 0 if the subscription can't be found.
 */
const cancellations = (context: ServiceContext) =>
  read(context, 'CarvolinCancellationSavings', CANCELLATIONS).map((record) => ({
    ...record,
    savingsAmount:
      record.successful && record.subscription
        ? Math.round(yearlyCost(context, record.subscription))
        : 0,
  }));

const feeRefunds = (context: ServiceContext) =>
  [...feeRefundRequests(context).values()].map((feeRefundRequest) => {
    // Requests with another outcome stay in the list as unsuccessful, with a saving of 0.
    const successful = feeRefundRequest.outcome === 'refunded';
    return {
      __typename: 'CarvolinFeeRefundSavings' as const,
      at: feeRefundRequest.asked_at,
      savingsAmount: successful ? feeRefundRequest.amount : 0,
      successful,
      feeRefundRequest,
    };
  });

/** `at` is a time in UTC, or a day in the user’s time zone. */
const momentOf = (context: ServiceContext, at: string | null) =>
  at ? DateTime.fromISO(at, { zone: context.now().zone }).toMillis() : 0;

/**
 * Lists the app's attempts to save the user money, newest first. Attempts without a date come last.
 */
export const savingsOf = (context: ServiceContext) =>
  once(context, 'savings records', () =>
    [
      ...read(context, 'CarvolinBillNegotiationSavings', NEGOTIATIONS),
      ...read(context, 'CarvolinOutageRefundSavings', OUTAGES),
      ...cancellations(context),
      ...feeRefunds(context),
    ]
      .map((record) => ({ ...record, date: record.at && dayOf(context, record.at) }))
      .sort((a, b) => momentOf(context, b.at) - momentOf(context, a.at)),
  );

export const totalSavings = (context: ServiceContext): number =>
  savingsOf(context).reduce(
    (sum, record) => sum + (record.successful ? record.savingsAmount : 0),
    0,
  );
