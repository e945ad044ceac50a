/*
 * Reads the household's goals and joins each with its savings plan. The joined list is cached for
 * the context, so code that writes goals or plans must call `forget` before reading them again.
 * The other functions narrow that list or follow a goal's plan to its transfers.
 */
import { requireHousehold, type ServiceContext } from '../../context.ts';
import { once } from '../../support/once.ts';
import { plans, transfersOf, type PlanRow, type TransferRow } from '../savingsAccount/rows.ts';

export interface GoalRow {
  id: number;
  name: string;
  template_id: number | null;
  plan_id: string | null;
  desired_date: string | null;
  target_set_on: string;
  /**
   * Id of the last transfer before the current target was set, or 0 if there was none.
   */
  target_set_after: number;
  created_at: string;
  created_on: string;
  deletion_reason: string | null;
  /** Missing until the goal is set up. */
  plan: PlanRow | undefined;
}

export interface SetUpGoal extends GoalRow {
  plan: PlanRow;
}

/** Includes closed goals. */
export const allGoals = (context: ServiceContext): GoalRow[] =>
  once(context, 'financial goals', () => {
    const rows = context.db
      .prepare('SELECT * FROM financial_goals WHERE user_id = ? ORDER BY id')
      .all(requireHousehold(context)) as unknown as GoalRow[];
    return rows.map((row) => ({ ...row, plan: plans(context).get(row.plan_id ?? '') }));
  });

/**
 * With a plan, only the plan's closing date counts, so a goal that has a deletion reason stays
 * listed until its plan is closed. Without one, the reason decides.
 */
export const goals = (context: ServiceContext): GoalRow[] =>
  allGoals(context).filter(({ plan, deletion_reason: reason }) =>
    plan ? !plan.closed_at : reason === null,
  );

export const findGoal = (context: ServiceContext, id: number) =>
  goals(context).find((goal) => goal.id === id);

/**
 * Empty for a goal without a plan, so callers can add up its transfers without a special case.
 */
export const ledgerOf = (context: ServiceContext, { plan }: GoalRow): TransferRow[] =>
  plan ? transfersOf(context, plan) : [];
