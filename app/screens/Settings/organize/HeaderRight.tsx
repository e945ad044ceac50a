/*
 * Puts one add button in the header and lets the current tab decide what it creates. The handlers
 * for categories, rules and tags are all prepared on each render, and the mode then selects one.
 */
import { ScreenHeaderButton_Deprecated } from '~/component-library';
import { useHandleCreateCategory } from '~/components/categories/useHandleCreateCategory';
import { useTransactionTagsCreate } from '~/components/tags/useTransactionTagsCreate';
import { useTransactionRulesUnifiedFlowNavigation } from '~/components/transactionRules/useTransactionRulesUnifiedFlowNavigation';

export type OrganizeMode = 'categories' | 'rules' | 'tags';

/** Creates one more of what the tab in view lists. */
export function HeaderRight({ mode, fromModal }: { mode: OrganizeMode; fromModal: boolean }) {
  const { handleCreateCategory } = useHandleCreateCategory({ fromModal });
  const { createCustomTag } = useTransactionTagsCreate({ openedFrom: 'Transaction Tag Settings' });
  const { navigateToCreateTransactionRuleUnifiedFlow: createRule } =
    useTransactionRulesUnifiedFlowNavigation();
  // The keys must cover every OrganizeMode, since the mode is used as the index below. The hooks
  // above can't be moved into the entries, because React needs them called unconditionally.
  const buttons = {
    categories: {
      accessibilityLabel: 'Create new category',
      // The wrapper keeps the press event from reaching the handler as an argument.
      onPress: () => handleCreateCategory(),
    },
    rules: { accessibilityLabel: 'Create new rule', onPress: () => void createRule() },
    tags: { accessibilityLabel: 'Create new tag', onPress: () => createCustomTag() },
  };
  return <ScreenHeaderButton_Deprecated icon="addCircle" {...buttons[mode]} />;
}
