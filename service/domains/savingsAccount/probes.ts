import type { Probes } from '../../domain.ts';
import { sealTimed } from '../../support/seal.ts';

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
  prepare({ db }) {
    db.exec(`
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
    agreement: 'hysa_disclosures',
    waitlistType: 'hysaVapor',
    employmentStatus: 'Employed',
    'SubmitHYSACddAnswersInput.occupationChoiceId': 'education',
    'DepositToSavingsPlanInput.amount': 500,
    'WithdrawFromSavingsPlanInput.amount': 500,
  },
} satisfies Probes;
