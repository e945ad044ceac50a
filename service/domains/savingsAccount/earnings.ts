import { todayOf, type ServiceContext } from '../../context.ts';
import { forget } from '../../support/once.ts';
import { interestOf, isDeposit } from './figures.ts';
import { book } from './ledger.ts';
import { plans, transfersOf, type PlanRow } from './rows.ts';

const MONTHLY_BONUS = 100;

/** Pays what a plan has earned since the last payment: interest, or a goal's bonus. */
export function payEarnings(context: ServiceContext, { id }: PlanRow): void {
  const plan = plans(context).get(id)!;
  const [from, today] = [plan.earnings_from, todayOf(context)];
  const ledger = transfersOf(context, plan);
  const hadDeposit = ledger.some(
    (transfer) => isDeposit(transfer) && transfer.made_on >= from && transfer.made_on < today,
  );
  const earning =
    plan.type === 'high_yield'
      ? ({ kind: 'interest', cents: interestOf(ledger, from, today) } as const)
      : ({ kind: 'bonus', cents: hadDeposit ? MONTHLY_BONUS : 0 } as const);

  if (earning.cents > 0) book(context, plan, { direction: 'in', ...earning });
  context.db.prepare('UPDATE savings_plans SET earnings_from = ? WHERE id = ?').run(today, id);
  forget(context);
}
