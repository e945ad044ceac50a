import { narrowNodeType } from '~/graphql/narrowNodeType';
import { useFormQuery } from '~/graphql/useFormQuery';
import { deserializeDuplicateRule } from '~/models/transactionRules/deserializeRule';
import { defaultRuleState, type RuleState } from '~/models/transactionRules/RuleState';
import { useFirst } from '~/utilities/react/useFirst';
import { EditedRuleDocument } from './EditedRule.generated';

/** A rule that there is already, as it is now; null while it is read. A new one is as it was given. */
export function useEditedRule(given: RuleState = defaultRuleState): RuleState | null {
  const { id } = given;
  const [{ data }] = useFormQuery({
    query: EditedRuleDocument,
    variables: { id: id ?? '' },
    pause: !id,
  });
  const stored = narrowNodeType(data?.rule, 'TransactionRule');
  const isRead = !id || data !== undefined;
  // Of one that is deleted by now, saving says that it can't be changed.
  return useFirst(isRead ? (stored ? deserializeDuplicateRule(stored) : given) : null);
}
