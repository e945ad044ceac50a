/*
 * Takes a savings goal from start to closing by writing to `financial_goals`. A goal begins as a
 * row without a plan; setting it up opens a savings plan and stores its id in `plan_id`, and from
 * then on edits touch both the goal and its plan. Goals are read through a cache tied to the
 * context, so starting a goal, setting it up and settling its date each call `forget` after
 * writing. The desired day is settled last, because its estimate depends on the target and the
 * savings method written before it.
 */
import { momentOf, requireHousehold, todayOf, type ServiceContext } from '../../context.ts';
import type {
  CloseFinancialGoalInput,
  CreateSavingsGoalInput,
  EditFinancialGoalInput,
} from '../../schema.generated.ts';
import { refuse, requireFound } from '../../support/change.ts';
import { addMonths } from '../../support/days.ts';
import { forget } from '../../support/once.ts';
import { requireCents, requireDay, requireText } from '../../validation.ts';
import { monthlySavingsOf } from '../savingsAccount/automaticDeposits.ts';
import { balanceOf } from '../savingsAccount/figures.ts';
import { judgeName } from '../savingsAccount/judgeName.ts';
import {
  automaticMethod,
  closePlan,
  customMethod,
  openPlan,
  setMethod,
  setPaused,
  updatePlan,
} from '../savingsAccount/plans.ts';
import { requireSource } from '../savingsAccount/sources.ts';
import { requireRunning } from '../savingsAccount/transfers.ts';
import { allGoals, findGoal, ledgerOf, type GoalRow, type SetUpGoal } from './rows.ts';
import { findTemplate } from './templates.ts';

/**
 * Caps the estimate for goals that save almost nothing. At one cent a month, the largest target
 * would otherwise lie 2,000,000,000 months ahead, far beyond any usable date.
 */
const LONGEST_MONTHS = 1200;
const UNNAMED = 'My Savings';

const requireName = (name: string) => requireText('goalName', name, { max: 1000 });
/**
 * Accepts $1 to $20,000,000, in cents. The type admits null and undefined because callers hand
 * over the optional input field unchecked.
 */
const requireTarget = (cents: number | null | undefined) =>
  requireCents('totalCentsToSave', cents, { min: 100, max: 2_000_000_000 });
/**
 * Returns the date as written and ignores the time zone offset, because the phone sends the user's
 * own day.
 */
const requireDesiredDay = (moment: string) =>
  requireDay('desiredAchievedDate', moment.slice(0, 10));

/**
 * Returns how the user wants to save: automatic or custom amounts, each with or without a target.
 * Exactly one of the four fields must be set.
 */
function readConfig<Automated, Custom>(config: {
  automatedSavings?: Automated | null;
  automatedOpenSavings?: Automated | null;
  customSaving?: Custom | null;
  customOpenSavings?: Custom | null;
}) {
  // A field sent as null counts as not set, so clients may send all four keys as long as one holds
  // a value.
  if (Object.values(config).filter(Boolean).length !== 1)
    refuse('config', 'Choose one way to save');
  // `custom` is asserted, but it is undefined when an automatic way was chosen, so callers must
  // test `automated` first. For example, only `customOpenSavings` set gives no `automated`, the
  // given object as `custom`, and `isOpen` true.
  return {
    automated: config.automatedSavings ?? config.automatedOpenSavings,
    custom: (config.customSaving ?? config.customOpenSavings)!,
    isOpen: Boolean(config.automatedOpenSavings ?? config.customOpenSavings),
  };
}

/**
 * Stores the day on which the user wants to reach the target. Defaults to an estimate from the
 * lowest expected monthly savings.
 */
function settleDesiredDay(
  context: ServiceContext,
  id: number,
  given: string | null | undefined,
): void {
  // Reads the goal again by id, since the row held by the caller predates its own changes. The
  // goal must be open and have a plan, or the assertions here break.
  const goal = findGoal(context, id)!;
  const target = goal.plan!.target_cents;
  // A function, so that the ledger is read only if no date is given or stored. With a target of
  // 60,000, a balance of 10,000 and at least 20,000 a month, 50,000 / 20,000 = 2.5 rounds up to 3
  // months. A target already reached gives today, and `Math.max(1, …)` prevents a division by
  // zero.
  const estimate = () => {
    const missing = Math.max(0, target! - balanceOf(ledgerOf(context, goal)));
    const months = missing / Math.max(1, monthlySavingsOf(context, goal.plan).minSavingsCents);
    return addMonths(todayOf(context), Math.min(LONGEST_MONTHS, Math.ceil(months)));
  };
  // A goal without a target loses its date, even if one was given. Otherwise a given date wins
  // over the stored one, and the stored one over the estimate, so raising the target alone does
  // not move the date.
  const day =
    target === null ? null : given ? requireDesiredDay(given) : (goal.desired_date ?? estimate());
  context.db.prepare('UPDATE financial_goals SET desired_date = ? WHERE id = ?').run(day, id);
  forget(context);
}

/** Creates a goal that still has to be set up, so it has no savings plan yet. */
export function startGoal(
  context: ServiceContext,
  name: string,
  templateId: number | null | undefined,
): GoalRow {
  // Null and undefined mean no template. Any number is looked up, including 0, so an unknown id is
  // refused before the row is written.
  if (typeof templateId === 'number') requireFound(findTemplate(templateId), 'templateId');
  const today = todayOf(context);
  const { lastInsertRowid } = context.db
    .prepare(
      'INSERT INTO financial_goals (user_id, name, template_id, target_set_on, created_at, created_on) VALUES (?, ?, ?, ?, ?, ?)',
    )
    .run(
      requireHousehold(context),
      requireName(name.trim() || UNNAMED),
      templateId ?? null,
      today,
      momentOf(context),
      today,
    );
  // Without this, a goal list cached earlier in the same context would lack the new row, and the
  // lookup below would find nothing.
  forget(context);
  return findGoal(context, Number(lastInsertRowid))!;
}

/**
 * Turns a started goal into a running one and returns its id. The optional `key` goes to
 * `openPlan`; the sample data passes one so that it can find the plan again by a known id.
 */
export function setUpGoal(
  context: ServiceContext,
  goal: GoalRow,
  input: Omit<CreateSavingsGoalInput, 'templateId'>,
  key?: string,
): number {
  // Keeps a goal from getting a second plan, which would replace the link to the first one and its
  // account.
  if (goal.plan) refuse('incompleteGoalId', 'This goal is already set up');
  const { firstName, lastName } = input;
  // One of the two names is enough to trigger the check, with an empty text standing in for the
  // other. If both are missing, no holder name is stored.
  const hasHolder = Boolean(firstName || lastName);
  if (hasHolder && ['invalid', 'blocked'].includes(judgeName(firstName ?? '', lastName ?? ''))) {
    refuse('lastName', 'We can’t open an account in this name');
  }
  const { automated, custom, isOpen } = readConfig(input.config);
  // A blank name falls back to the one from `startGoal`, which is itself never blank.
  const name = requireName(input.goalName.trim() || goal.name);
  // The plan comes before the update because the goal row stores its id. A goal without a template
  // gets the category `save_money`.
  const plan = openPlan(context, {
    key,
    type: 'financial_goal',
    category: findTemplate(goal.template_id)?.category ?? 'save_money',
    name,
    method: automated
      ? automaticMethod(automated.riskTolerance)
      : customMethod(custom.monthlySavingsCents, custom.transferCadence),
    targetCents: isOpen ? null : requireTarget(input.totalCentsToSave),
    sourceAccountId: requireSource(context, input.sourceAccountNodeId).id,
    minSourceBalance: input.minimumSourceBalanceCents,
    entryPoint: input.source,
  });
  // The goal may have been started earlier, but its savings account opens today. The goal's chart
  // and first milestone begin with the account, so the creation date becomes today.
  context.db
    .prepare(
      'UPDATE financial_goals SET plan_id = ?, name = ?, holder_name = ?, created_at = ?, created_on = ?5, target_set_on = ?5 WHERE id = ?6',
    )
    .run(
      plan.id,
      name,
      hasHolder ? requireText('lastName', `${firstName} ${lastName}`) : null,
      momentOf(context),
      todayOf(context),
      goal.id,
    );
  // The cached row still has no plan, and `settleDesiredDay` relies on `goal.plan` being there.
  forget(context);
  settleDesiredDay(context, goal.id, input.desiredAchievedDate);
  return goal.id;
}

/**
 * Returns the goal with a plan that is known to exist. A closed goal counts as not found, because
 * `findGoal` skips it; a goal that was only started is refused with its own message.
 */
export function requireRunningGoal(context: ServiceContext, id: number): SetUpGoal {
  const goal = requireFound(findGoal(context, id), 'goalId');
  return {
    ...goal,
    plan: requireRunning(goal.plan ?? refuse('goalId', 'This goal is not set up yet'), 'goalId'),
  };
}

/**
 * Changes just what the input contains: a missing name, config or pause leaves that part as it is.
 */
export function editGoal(context: ServiceContext, input: EditFinancialGoalInput): void {
  const { db } = context;
  const goal = requireRunningGoal(context, input.goalId);
  const { plan } = goal;
  // Read before the first write, so an invalid choice is refused while the goal is still
  // unchanged.
  const config = input.config && readConfig(input.config);

  if (typeof input.name === 'string') {
    const name = requireName(input.name);
    db.prepare('UPDATE financial_goals SET name = ? WHERE id = ?').run(name, goal.id);
    // The account carries its own copy of the name, which has to follow the goal's.
    db.prepare('UPDATE accounts SET name = ? WHERE id = ?').run(name, plan.account_id);
  }
  if (config) {
    const { automated, custom } = config;
    const method = automated
      ? automaticMethod(automated.savingsRiskTolerance)
      : customMethod(custom.monthlySavingsCents, custom.transferCadence);
    setMethod(context, plan, method, (automated ?? custom).minSourceBalanceCents);
  }
  if (typeof input.pause === 'boolean') setPaused(context, plan, input.pause);

  // Without a new config the goal keeps its kind, so a total sent for an open goal is ignored. A
  // goal with a target keeps its present total unless the input brings another.
  const isOpen = config?.isOpen ?? plan.target_cents === null;
  const target = isOpen ? null : requireTarget(input.totalCentsToSave ?? plan.target_cents);
  // Remembers the day of the change and the last transfer before it, so that milestones of the new
  // target are not dated earlier than the target itself. Sending the same total again keeps the
  // old values. An empty ledger gives 0. The comparison needs the old target, so it comes before
  // `updatePlan`.
  if (target !== plan.target_cents) {
    db.prepare(
      'UPDATE financial_goals SET target_set_on = ?, target_set_after = ? WHERE id = ?',
    ).run(todayOf(context), ledgerOf(context, goal).at(-1)?.id ?? 0, goal.id);
  }
  updatePlan(context, plan, { target_cents: target });
  settleDesiredDay(context, goal.id, input.desiredAchievedDate);
}

/**
 * Closes a goal. Closing it again is a retry after a lost response, so it changes nothing and keeps
 * the first reason.
 */
export function closeGoal(
  context: ServiceContext,
  { goalId, deletionReason, freeformDeletionFeedback: feedback }: CloseFinancialGoalInput,
): void {
  // Searches closed goals too. With `findGoal`, a retry would fail as not found and never reach
  // the early return below.
  const goal = requireFound(
    allGoals(context).find(({ id }) => id === goalId),
    'goalId',
  );
  if (goal.deletion_reason !== null) return;
  // Long feedback is cut to 5000 characters instead of being refused, and missing feedback is
  // stored as null.
  context.db
    .prepare('UPDATE financial_goals SET deletion_reason = ?, deletion_feedback = ? WHERE id = ?')
    .run(requireText('deletionReason', deletionReason), feedback?.slice(0, 5000) ?? null, goal.id);
  // A goal without a plan is closed by its deletion reason alone. One with a plan stays in `goals`
  // until the plan has a closing date.
  if (goal.plan) closePlan(context, goal.plan);
}
