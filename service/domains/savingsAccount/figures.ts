import { addDays, toNumber } from '../../support/days.ts';
import type { TransferRow } from './rows.ts';

type Ledger = readonly TransferRow[];

export const APY_PERCENT = 3.3;
/**
 * The interest rate for one day. It is less than a 365th of the yearly yield, because the yield
 * includes interest on interest.
 */
const DAILY_RATE = (((1 + APY_PERCENT / 100) ** (1 / 12) - 1) * 12) / 365;

export const signedCents = ({ direction, cents }: TransferRow): number =>
  direction === 'in' ? cents : -cents;

export const balanceOf = (ledger: Ledger): number =>
  ledger.reduce((sum, transfer) => sum + signedCents(transfer), 0);

export const pendingOf = (ledger: Ledger, direction?: 'in' | 'out'): TransferRow[] =>
  ledger.filter(
    (transfer) => transfer.state === 'pending' && (!direction || transfer.direction === direction),
  );

/** Returns the balance without deposits that are still on their way. */
export const availableOf = (ledger: Ledger): number =>
  balanceOf(ledger) - balanceOf(pendingOf(ledger, 'in'));

/** Whether the transfer is a deposit by the user. Returned deposits do not count. */
export const isDeposit = ({ direction, kind, state }: TransferRow): boolean =>
  direction === 'in' && (kind === 'manual' || kind === 'automatic') && state !== 'returned';

export const earnedOf = (ledger: Ledger): number =>
  balanceOf(ledger.filter(({ kind }) => kind === 'interest' || kind === 'bonus'));

/**
 * Calculates the interest on each day's closing balance, from `from` to the day before `until`.
 * Deposits that the source account cannot cover earn nothing.
 */
export function interestOf(ledger: Ledger, from: string, until: string): number {
  const held = ledger.filter(
    ({ is_overdrawn: isOverdrawn, kind }) => !isOverdrawn && kind !== 'return',
  );
  const days = Array.from({ length: toNumber(until) - toNumber(from) }, (_, index) =>
    addDays(from, index),
  );
  const centDays = days.reduce(
    (sum, day) => sum + balanceOf(held.filter(({ made_on: madeOn }) => madeOn <= day)),
    0,
  );
  return Math.round(centDays * DAILY_RATE);
}
