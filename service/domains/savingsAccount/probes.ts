/*
 * Supplies what is needed to exercise the savings features with sample data: queries that find
 * ids, rows in less common states, an address with a sealed token, and input values. `prepare`
 * builds its rows through `openPlan` and `closePlan` first, and then adjusts the result with plain
 * SQL.
 */
import type { Probes } from '../../domain.ts';
import { sealTimed } from '../../support/seal.ts';
import { HIGH_YIELD_NAME } from './highYield.ts';
import { closePlan, NO_METHOD, openPlan } from './plans.ts';

/**
 * Takes the user's id as its one parameter. The WHERE clause must stay last, because
 * `highYieldPlan` appends a condition.
 */
const PLANS = 'SELECT id FROM savings_plans WHERE user_id = ?';

export default {
  ids: {
    savingsPlan: { sql: PLANS },
    highYieldPlan: {
      sql: `${PLANS} AND type = 'high_yield'`,
      names: ['EditHYSAInput.savingsPlanNodeId'],
      of: 'saver',
    },
    sourceAccount: {
      sql: `SELECT id FROM accounts WHERE user_id = ? AND custom_type = 'checking'`,
    },
  },
  prepare(context) {
    const { db } = context;
    const former = openPlan(context, {
      type: 'high_yield',
      category: 'hysa',
      name: HIGH_YIELD_NAME,
      sourceAccountId: 'account_sam_checking',
      method: NO_METHOD,
      minSourceBalance: 10_000,
      targetCents: null,
    });
    // The new plan has no transfers yet, so this closes it at once instead of only marking it.
    // That also frees the household's one place for an open high-yield plan.
    closePlan(context, former);
    // `closePlan` clears the closure mark, so the first UPDATE sets it again to get plans with
    // both moments filled in.
    db.exec(`
      INSERT INTO hysa_applications VALUES ('user_sam', 'approved', 'Samira Okafor', 'Retired', 'none'),
        ('user_new', 'denied', 'New Denied', 'Employed', 'education');
      INSERT INTO savings_consents VALUES ('user_sam', 'hysa_disclosures', '2026-11-02T12:00:00Z'),
        ('user_new', 'hysa_disclosures', '2026-11-03T12:00:00Z');
      UPDATE savings_plans SET marked_for_closure_at = closed_at WHERE closed_at IS NOT NULL;
      UPDATE savings_transfers SET state = 'returned' WHERE id = (SELECT max(id)
        FROM savings_transfers WHERE plan_id = 'savings_sam_lisbon' AND kind = 'automatic')`);
  },
  addresses: ({ db }) => ({
    [`/www/savings/statements?token=${sealTimed(db, 'savings-statements', { userId: 'user_saver' }, 60_000)}`]:
      {},
  }),
  notIds: ['occupationChoiceId'],
  values: {
    'RequestOpenHYSAInput.ssnToken': 'tok_sandbox_1',
    'RequestOpenHYSAInput.dateOfBirth': '1988-04-12',
    'CreateHYSAInput.minSourceBalance': 10_000,
    'CreateHYSAInput.initialDepositAmountCents': 2500,
    agreement: 'hysa_disclosures',
    waitlistType: 'hysaVapor',
    employmentStatus: 'Employed',
    'SubmitHYSACddAnswersInput.occupationChoiceId': 'education',
    'DepositToSavingsPlanInput.amount': 500,
    'WithdrawFromSavingsPlanInput.amount': 500,
  },
} satisfies Probes;
