/*
 * Supplies rule ids and sample input values for probes, and prepares one extra case. The order in
 * `prepare` matters: the rule is saved while the former bill is still active, and only then is
 * that bill hidden.
 */
import type { Probes } from '../../domain.ts';
import { forget } from '../../support/once.ts';
import { hide } from '../recurring/changes.ts';
import { activeSubscriptions } from '../recurring/subscriptions.ts';
import { serviceId } from '../services/merchants.ts';
import { saveRule } from './saveRule.ts';

export default {
  ids: {
    rule: {
      sql: 'SELECT id FROM transaction_rules WHERE user_id = ?',
      names: [
        'transactionRules.ids',
        'SaveTransactionRuleInput.id',
        'DestroyTransactionRuleInput.id',
      ],
    },
  },
  /**
   * Adds a case that the sample data lacks: a rule that moves the payments of a removed bill to
   * another bill.
   */
  prepare(context) {
    // Presumes that the sample data has an active subscription for the key, as a missing one would
    // give undefined.
    const charge = (key: string) =>
      activeSubscriptions(context).find((row) => row.service_id === serviceId(key))!;
    const former = charge('disney-plus');
    saveRule(
      context,
      {
        matchRules: { v1: { serviceIdIs: former.service_id } },
        subscriptionId: charge('netflix').id,
      },
      'rule_sam_former',
    );
    // Drops remembered lists, so that hiding the bill starts from data that includes the new rule.
    forget(context);
    hide(context, former);
    forget(context);
  },
  values: {
    'SaveTransactionRuleInput.customName': 'Mine',
    'MatchRulesInput.v1': { transactionNameContains: 'osteria' },
  },
} satisfies Probes;
