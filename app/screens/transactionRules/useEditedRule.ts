import { narrowNodeType } from '~/graphql/narrowNodeType';
import { useFormQuery } from '~/graphql/useFormQuery';
import { deserializeDuplicateRule } from '~/models/transactionRules/deserializeRule';
import { defaultRuleState, type RuleState } from '~/models/transactionRules/RuleState';
import { useFirst } from '~/utilities/react/useFirst';
import { EditedRuleDocument } from './EditedRule.generated';

/**
 * Returns the latest version of an existing rule, or null while it loads. A new rule is returned
 * unchanged.
 */
export function useEditedRule(given: RuleState = defaultRuleState): RuleState | null {
  const { id } = given;
  const [{ data }] = useFormQuery({
    query: EditedRuleDocument,
    variables: { id: id ?? '' },
    pause: !id,
  });
  const stored = narrowNodeType(data?.rule, 'TransactionRule');
  const isRead = !id || data !== undefined;
  // If the rule has been deleted, the user sees the version from the previous screen. Saving it
  // shows an error.
  return useFirst(isRead ? (stored ? deserializeDuplicateRule(stored) : given) : null);
}
