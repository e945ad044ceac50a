/*
 * Saves the sample user's three example rules through `saveRule`, so they pass the same checks as
 * any other rule. The `after` list names categories and tags because `saveRule` refuses a rule
 * whose category or tag it can't find.
 */
import type { Samples, UserDay } from '../../domain.ts';
import type { SaveTransactionRuleInput } from '../../schema.generated.ts';
import { forget } from '../../support/once.ts';
import { serviceId } from '../services/merchants.ts';
import { saveRule } from './saveRule.ts';

const RULES: Record<string, SaveTransactionRuleInput> = {
  sports: {
    matchRules: { v1: { serviceIdIs: serviceId('soccer-club') } },
    transactionCategoryId: 'category_sam_sports',
  },
  garden: {
    matchRules: { v1: { serviceIdIs: serviceId('greenleaf-nursery') } },
    customName: 'Garden Center',
    transactionTagIds: ['tag_sam_home-project'],
  },
  // Overlaps with the rule above, and takes priority where both match.
  landscaping: {
    matchRules: {
      v1: {
        transactionNameContains: 'greenleaf',
        amountDebitBetween: {
          min: { value: 6000, inclusive: false },
          max: { value: 'Infinity', inclusive: false },
        },
      },
    },
    customName: 'Backyard Landscaping',
  },
};

function sam({ context }: UserDay): void {
  forget(context);
  // `saveRule` gives each rule a higher `savedOrder` than those already stored, so the order of
  // the keys in `RULES` matters.
  for (const [key, rule] of Object.entries(RULES)) saveRule(context, rule, `rule_sam_${key}`);
}

export default { after: ['categories', 'tags'], additions: { sam } } satisfies Samples;
