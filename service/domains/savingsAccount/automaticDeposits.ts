import { todayOf, type ServiceContext } from '../../context.ts';
import type { SavingsRange } from '../../schema.generated.ts';
import { addDays, addMonths, toNumber, weekdayOf } from '../../support/days.ts';
import { accounts } from '../accounts/rows.ts';
import { balanceOf } from './figures.ts';
import { financialInfo } from './financialInfo.ts';
import { book } from './ledger.ts';
import type { Method } from './plans.ts';
import { transfersOf, type PlanRow } from './rows.ts';
import { availableCents } from './settledFigures.ts';
import { isConnected } from './sources.ts';

const TIMES_A_YEAR = { weekly: 52, everyTwoWeeks: 26, monthly: 12, smart: 104 };
/** Smart Savings makes its deposits on Monday and Thursday. */
const SMART_WEEKDAYS = [1, 4];

export function monthlySavingsOf(context: ServiceContext, plan: Method | undefined): SavingsRange {
  if (plan?.risk) return financialInfo(context).estimatedAutomatedSavings[plan.risk];
  const cents = plan?.monthly_cents ?? 0;
  return { minSavingsCents: cents, maxSavingsCents: cents };
}

/**
 * Returns the amount of each deposit, in cents. With Smart Savings, a year's deposits add up to
 * twelve times the middle of the estimated monthly range.
 */
export function amountPerDeposit(context: ServiceContext, plan: Method): number {
  const { minSavingsCents, maxSavingsCents } = monthlySavingsOf(context, plan);
  return Math.round(
    ((minSavingsCents + maxSavingsCents) * 6) / TIMES_A_YEAR[plan.cadence ?? 'smart'],
  );
}

export function isDepositDay(
  { strategy, cadence, first_transfer_on: first }: Method & Pick<PlanRow, 'first_transfer_on'>,
  day: string,
): boolean {
  const days = toNumber(day) - toNumber(first);
  if (days < 0 || strategy === 'no_auto_deposits') return false;
  if (strategy === 'automatic') return SMART_WEEKDAYS.includes(weekdayOf(toNumber(day)));
  if (cadence === 'monthly') return addMonths(first, Math.round(days / (365.25 / 12))) === day;
  return days % (cadence === 'weekly' ? 7 : 14) === 0;
}

function missingCents(context: ServiceContext, plan: PlanRow): number {
  if (plan.paused_at || plan.marked_for_closure_at || plan.closed_at) return 0;
  return (plan.target_cents ?? Infinity) - balanceOf(transfersOf(context, plan));
}

export function nextDepositDay(context: ServiceContext, plan: PlanRow): string | null {
  if (missingCents(context, plan) <= 0) return null;
  const coming = Array.from({ length: 35 }, (_, index) => addDays(todayOf(context), index + 1));
  return coming.find((day) => isDepositDay(plan, day)) ?? null;
}

/**
 * Makes today's automatic deposit, unless it was made already or the source account cannot afford
 * it. The last deposit only adds the amount missing from the target.
 */
export function depositAutomatically(context: ServiceContext, plan: PlanRow): void {
  const missing = missingCents(context, plan);
  const source = accounts(context).get(plan.source_account_id ?? '');
  const isDone = transfersOf(context, plan).some(
    ({ kind, made_on: day }) => kind === 'automatic' && day === todayOf(context),
  );
  if (missing <= 0 || isDone || !source || !isConnected(context, source)) return;

  const cents = Math.min(missing, amountPerDeposit(context, plan));
  if (cents > 0 && availableCents(context, source) - cents >= plan.min_source_balance)
    book(context, plan, { direction: 'in', cents, kind: 'automatic' });
}
