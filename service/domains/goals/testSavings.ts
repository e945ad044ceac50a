/*
 * Sets up a household for savings tests and returns helpers that share its database. Requests go
 * through GraphQL as Ada, while balances and transfers are read straight from the tables, so a
 * test can compare what the API says with what was stored. Call `openSavings` first; a goal must
 * then exist before `assertBooksAgree` can pass.
 */
import assert from 'node:assert/strict';
import { createBankCustomer } from '../../banks/createBankCustomer.ts';
import { addDays } from '../../support/days.ts';
import { openTestHousehold } from '../../testHousehold.ts';
import { moveBalance } from '../savingsAccount/moveBalance.ts';

export const SOURCE = 'account_ada_checking';

/**
 * Capitalizes the mutation's name, to which `document` adds `Input`: `createSavingsGoal` takes
 * `CreateSavingsGoalInput`. The one mutation listed here has an input type that doesn't follow
 * this pattern.
 */
const inputTypeOf = (field: string) =>
  ({ tryCloseFinancialGoalAndSubmitSurvey: 'CloseFinancialGoal' })[field] ??
  field[0]!.toUpperCase() + field.slice(1);

const GOAL = `id name currentCentsSaved totalCentsToSave desiredAchievedDate isComplete markedForClosureAt
  config { __typename ... on SavingsGoalConfig {
    destinationAccount { id available_balance savingsPlan { id } }
    milestones { madeSecondContribution { progressPercent depositsToAchieve }
      saved25Percent { achievedDate } saved50Percent { achievedDate progressPercent centsToAchieve } } } }`;

/** Opens a test household in which Ada has a checking account with this balance, and no savings. */
export function openSavings(today: string, balance = 5_000_000) {
  const household = openTestHousehold(today);
  const { db } = household;
  const ada = household.addUser('ada');
  createBankCustomer(db, {
    id: 'ada',
    userId: 'user_ada',
    plan: { kind: 'measured', busyness: 0.1 },
    from: addDays(today, -125),
    today,
  });

  const checking = () =>
    db.prepare('SELECT balance FROM accounts WHERE id = ?').get(SOURCE)!['balance'] as number;
  // Moves only the difference, so the change is booked like other movements instead of overwriting
  // the balance. From 30,000 to 20,000 cents it moves -10,000. The account must exist by then,
  // because `checking` reads its row.
  const setChecking = (cents: number) => moveBalance(db, SOURCE, today, cents - checking());
  setChecking(balance);

  // The alias `answer` gives the result the same key for all mutations, so `send` needn't know the
  // field.
  const document = (field: string, fields = '__typename') =>
    `mutation ($input: ${inputTypeOf(field)}Input!) { answer: ${field}(input: $input) { ${fields} } }`;
  const send = async (field: string, input: object, fields?: string) =>
    (await ada.ask(document(field, fields), { input })).answer;
  const goals = async () =>
    (await ada.ask(`{ viewer { financialGoalFeature { goals { ${GOAL} } } } }`)).viewer
      .financialGoalFeature.goals;
  // Fields in `more` replace whole top-level fields: a test that passes `config` has to give all
  // of it. By default the target of 100,000 cents is ten months of saving at 10,000.
  const goalInput = (more: object = {}) => ({
    goalName: 'Trip',
    totalCentsToSave: 100_000,
    config: { customSaving: { monthlySavingsCents: 10_000, transferCadence: 'weekly' } },
    minimumSourceBalanceCents: 20_000,
    sourceAccountNodeId: SOURCE,
    ...more,
  });

  return {
    ...household,
    ada,
    send,
    goals,
    goalInput,
    checking,
    setChecking,
    refusal: (field: string, input: object, user = ada) => user.refusal(document(field), { input }),
    transfers: (kind: string) =>
      db
        .prepare('SELECT made_on, cents FROM savings_transfers WHERE kind = ? ORDER BY id')
        .all(kind)
        .map((row) => [row['made_on'], row['cents']]),

    /**
     * Adds a savings goal, and pauses it unless `runs` is true. Tests can then simulate days
     * without automatic deposits.
     */
    async addGoal(more: object = {}, { runs = false } = {}) {
      // Pausing needs the id from the first answer, so it is a second request.
      const { goal } = await send('createSavingsGoal', goalInput(more), `goal { ${GOAL} }`);
      if (!runs) await send('setSavingsGoalPaused', { goalId: goal.id, pause: true });
      return {
        goalId: goal.id as number,
        savingsPlanNodeId: goal.config.destinationAccount.savingsPlan.id as string,
      };
    },

    /**
     * Checks that the balance of each savings account matches its transfers, its transactions and
     * its balance history. Also checks that all transfers add up to zero, because money only moves
     * between accounts.
     */
    assertBooksAgree() {
      // `ledger` counts deposits as plus and withdrawals as minus. Transactions have the opposite
      // sign, hence `-amount`. The history subquery yields its first row, which is the latest
      // date.
      const rows = db
        .prepare(
          `SELECT balance,
             (SELECT total(iif(direction = 'in', cents, -cents)) FROM savings_transfers WHERE plan_id = p.id) AS ledger,
             (SELECT total(-amount) FROM transactions WHERE account_id = a.id) AS transactions,
             (SELECT balance FROM account_balances WHERE account_id = a.id ORDER BY date DESC) AS history
           FROM savings_plans AS p JOIN accounts AS a ON a.id = account_id`,
        )
        .all();
      // Without savings accounts the loop would check nothing and still pass.
      assert.ok(rows.length > 0);
      for (const { balance: cents, ...sums } of rows)
        assert.deepEqual(Object.values(sums), [cents, cents, cents]);
      // What leaves one account as a positive amount enters the other as a negative one, so the
      // two cancel out.
      const moved = db
        .prepare(
          "SELECT total(amount) AS cents FROM transactions WHERE category_id = 'category_savings_transfer'",
        )
        .get();
      assert.equal(moved!['cents'], 0);
    },
  };
}
