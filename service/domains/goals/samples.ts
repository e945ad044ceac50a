/*
 * Builds sample savings by replaying the past. Each user gets a list of plans with an opening day,
 * deposits and perhaps a pause, and `simulatePast` runs through the days and calls the same
 * service functions as real requests, under a clock set to each day. The days are computed from
 * today, so the samples keep their age whenever they are made.
 */
import { contextFor, timeOn, type ServiceContext } from '../../context.ts';
import type { Samples, UserDay } from '../../domain.ts';
import { createBankCustomer } from '../../banks/createBankCustomer.ts';
import { bankCustomerKeys } from '../../banks/bankCustomerKeys.ts';
import type { NewSavingsConfigInput, SavingsRiskTolerance } from '../../schema.generated.ts';
import { addDays, addMonths, startOfMonth, toNumber } from '../../support/days.ts';
import { forget } from '../../support/once.ts';
import { amountPerDeposit, isDepositDay } from '../savingsAccount/automaticDeposits.ts';
import { HIGH_YIELD_NAME } from '../savingsAccount/highYield.ts';
import { keepBooks } from '../savingsAccount/keepBooks.ts';
import { book } from '../savingsAccount/ledger.ts';
import { carryBalanceTo, moveBalance } from '../savingsAccount/moveBalance.ts';
import { automaticMethod, openPlan, setPaused } from '../savingsAccount/plans.ts';
import { openPlans, plans } from '../savingsAccount/rows.ts';
import { setUpGoal, startGoal } from './goals.ts';

interface SamplePlan {
  /**
   * Must be unique within a household, because it becomes part of the plan's id.
   */
  key: string;
  openedOn: string;
  open: (context: ServiceContext, key: string, source: string) => void;
  /**
   * A deposit without a `kind` is booked as automatic.
   */
  deposits: { day: string; cents: number; kind?: 'manual' }[];
  /**
   * Takes effect after the deposits of that day.
   */
  pausedOn?: string;
}

/**
 * Three items with `ago(129 - index * 30)` fall 129, 99 and 69 days ago.
 */
const series = (count: number, cents: number, dayOf: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => ({ day: dayOf(index), cents }));

/**
 * Takes the details of a goal now and returns a function that creates it later. The simulation
 * calls that function on the opening day with that day's context, which dates the goal correctly.
 */
const goal =
  (
    goalName: string,
    templateId: number | null,
    config: NewSavingsConfigInput,
    totalCentsToSave: number | null,
    until?: string,
  ): SamplePlan['open'] =>
  (context, key, sourceAccountNodeId) => {
    const input = {
      goalName,
      config,
      totalCentsToSave,
      sourceAccountNodeId,
      desiredAchievedDate: until ?? null,
      minimumSourceBalanceCents: 50_000,
    };
    // The key ends up in the plan's id, by which the simulation finds the plan for its deposits.
    setUpGoal(context, startGoal(context, goalName, templateId), input, key);
  };

/** Simulates the past of the savings plans day by day, so that each deposit gets its own date. */
function simulatePast(
  { db, userId, today, context }: UserDay,
  household: string,
  samples: SamplePlan[],
): void {
  const source = bankCustomerKeys(household).account('checking');
  // The money is added from the first recorded balance on, so that the checking account can cover
  // the deposits throughout its history.
  const firstDay = db
    .prepare('SELECT min(date) AS day FROM account_balances WHERE account_id = ?')
    .get(source)!['day'] as string;
  // The simulated deposits move money from the checking account to savings. Add their total to the
  // checking account first, so that its current balance stays the same.
  moveBalance(
    db,
    source,
    firstDay,
    samples.flatMap(({ deposits }) => deposits).reduce((sum, { cents }) => sum + cents, 0),
  );

  // Starts at the earliest opening day and includes today. Dates are compared as text, which works
  // because year, month and day come in that order. The list of samples must not be empty.
  for (
    let day = samples.map(({ openedOn }) => openedOn).sort()[0]!;
    day <= today;
    day = addDays(day, 1)
  ) {
    // Fixes the clock at noon of the simulated day. What the service functions write through
    // `then` is dated by it, and not by the real time.
    const noon = timeOn(context, day, '12:00');
    const then = contextFor(context, userId, () => noon);
    // Runs on the first of each month and on the last day, before that day's openings and
    // deposits, so it works with the state at the end of the day before.
    if (day.endsWith('-01') || day === today) keepBooks(then);
    for (const { key, openedOn, open, deposits, pausedOn } of samples) {
      // A function, because the plan does not exist before `open` has run and its row can change
      // during the day.
      const plan = () => plans(then).get(`savings_${household}_${key}`)!;
      // Opening comes before the deposits, since a plan may receive money on its first day, as the
      // `hysa` sample does.
      if (openedOn === day) open(then, `${household}_${key}`, source);
      for (const { cents, kind = 'automatic' as const } of deposits.filter(
        (deposit) => deposit.day === day,
      )) {
        book(then, plan(), { direction: 'in', cents, kind });
      }
      if (pausedOn === day) setPaused(then, plan(), true);
    }
    // Covers every open plan, including those without a deposit that day, and comes last so that
    // the day's bookings are done.
    for (const plan of openPlans(then)) carryBalanceTo(db, plan.account_id, day);
  }
  // The changes were made through the daily contexts, so rows cached in the caller's own context
  // may be out of date.
  forget(context);
}

/**
 * Returns the deposits that Smart Savings would have made since a given day, all with today's
 * estimated amount.
 */
function smartDeposits({ today, context }: UserDay, risk: SavingsRiskTolerance, since: string) {
  const method = automaticMethod(risk);
  const cents = amountPerDeposit(context, method);
  // Lists each day from `since` to yesterday and keeps those on which the method makes a deposit.
  // If `since` is 73 days ago, there are 73 candidates, the last of them yesterday.
  // `first_transfer_on` is needed because a bare method has no start day.
  return series(toNumber(today) - toNumber(since), cents, (index) => addDays(since, index)).filter(
    ({ day }) => isDepositDay({ ...method, first_transfer_on: since }, day),
  );
}

function sam(sample: UserDay): void {
  const ago = (days: number) => addDays(sample.today, -days);
  const ahead = (months: number) => addMonths(sample.today, months);
  const monthly = (monthlySavingsCents: number) =>
    ({ customSaving: { monthlySavingsCents, transferCadence: 'monthly' } }) as const;
  // The four plans show different states: a laptop goal whose 3 × 20,000 reach its target of
  // 60,000, a paused trip, an automatic goal with manual deposits added, and an open goal without
  // a target or date.
  simulatePast(sample, 'sam', [
    {
      key: 'laptop',
      openedOn: ago(130),
      open: goal('New Laptop', 9, monthly(20_000), 60_000, ago(60)),
      deposits: series(3, 20_000, (index) => ago(129 - index * 30)),
    },
    {
      key: 'lisbon',
      openedOn: ago(100),
      open: goal('Trip to Lisbon', 3, monthly(27_500), 240_000, ahead(9)),
      deposits: series(3, 27_500, (index) => ago(99 - index * 30)),
      pausedOn: ago(12),
    },
    {
      key: 'emergency',
      openedOn: ago(75),
      open: goal(
        'Emergency Fund',
        1,
        { automatedSavings: { riskTolerance: 'moderate' } },
        500_000,
        ahead(18),
      ),
      deposits: [
        { day: ago(74), cents: 250_000, kind: 'manual' },
        ...smartDeposits(sample, 'moderate', ago(73)),
        { day: ago(1), cents: 5000, kind: 'manual' },
      ],
    },
    {
      key: 'extra',
      openedOn: ago(45),
      open: goal(
        'A Little Extra',
        null,
        { automatedOpenSavings: { riskTolerance: 'comfy' } },
        null,
      ),
      deposits: smartDeposits(sample, 'comfy', ago(43)),
    },
  ]);
  // Only started, so this user also has a goal without a plan.
  startGoal(sample.context, 'New Car', 5);
}

/**
 * One month before the first plan opens, so the checking account has a history when the simulation
 * begins.
 */
const saverSince = (today: string) => addMonths(startOfMonth(today), -9);

function makeSaver(sample: UserDay): void {
  const { db, userId, today } = sample;
  // Gives the first day of a month: 0 is this month and -8 is eight months ago.
  const month = (offset: number) => addMonths(startOfMonth(today), offset);
  // Must come before the simulation, which reads the balances of this customer's checking account.
  createBankCustomer(db, {
    id: 'saver',
    userId,
    plan: { kind: 'measured', busyness: 0.4 },
    from: saverSince(today),
    today,
  });
  // The house deposits fall on the third of each month, from eight months ago to two months ago.
  simulatePast(sample, 'saver', [
    {
      key: 'house',
      openedOn: month(-8),
      open: goal(
        'Down Payment',
        4,
        { customSaving: { monthlySavingsCents: 40_000, transferCadence: 'monthly' } },
        2_000_000,
        month(34),
      ),
      // With the bonus of $1 a month, these seven deposits add up to exactly $7,000.
      deposits: series(7, 99_900, (index) => addDays(month(index - 8), 2)),
    },
    {
      key: 'hysa',
      openedOn: month(-6),
      // Opens a plan without a goal, so this account does not appear among the goals. `void` drops
      // the new plan, since `open` returns nothing. Its deposits begin on the opening day itself.
      open: (context, key, sourceAccountId) =>
        void openPlan(context, {
          key,
          sourceAccountId,
          type: 'high_yield',
          category: 'hysa',
          name: HIGH_YIELD_NAME,
          method: automaticMethod('comfy'),
          minSourceBalance: 10_000,
          targetCents: null,
        }),
      deposits: [
        { day: month(-6), cents: 400_000, kind: 'manual' },
        ...series(5, 15_000, (index) => addDays(month(index - 5), 9)),
      ],
    },
  ]);
}

function leaving(sample: UserDay): void {
  const ago = (days: number) => addDays(sample.today, -days);
  const monthly = {
    customSaving: { monthlySavingsCents: 10_000, transferCadence: 'monthly' },
  } as const;
  const until = addMonths(sample.today, 10);
  // The second goal gets a deposit today, which is booked because the simulation includes the
  // current day.
  simulatePast(sample, 'leaving', [
    {
      key: 'bike',
      openedOn: ago(50),
      open: goal('New Bike', null, monthly, 120_000, until),
      deposits: series(2, 10_000, (index) => ago(49 - index * 30)),
    },
    {
      key: 'wedding',
      openedOn: ago(20),
      open: goal('Wedding Gift', null, monthly, 110_000, until),
      deposits: [
        { day: ago(19), cents: 10_000 },
        { day: ago(0), cents: 2575, kind: 'manual' },
      ],
    },
  ]);
}

function admin(sample: UserDay): void {
  const ago = (days: number) => addDays(sample.today, -days);
  // The two deposits add up to 14,500 of 110,000, which shows as 13 percent of the target.
  simulatePast(sample, 'admin', [
    {
      key: 'kayak',
      openedOn: ago(20),
      open: goal(
        'Sea Kayak',
        null,
        { customSaving: { monthlySavingsCents: 10_000, transferCadence: 'monthly' } },
        110_000,
        addMonths(sample.today, 10),
      ),
      deposits: [
        { day: ago(19), cents: 10_000 },
        { day: ago(1), cents: 4500, kind: 'manual' },
      ],
    },
  ]);
}

/**
 * `makeSaver` creates its own bank customer. The additions do not, so the checking accounts of
 * those users and their balances must exist before they run.
 */
export default {
  users: { saver: { name: 'Sasha Verity', since: saverSince, make: makeSaver } },
  additions: { sam, admin, leaving },
} satisfies Samples;
