/*
 * Draws one rule as a card: the number of matching transactions, the conditions, and badges for
 * what the rule does. Pressing the card opens the rule in the same flow that is used to create
 * rules, with parameters derived from the rule.
 */
import { Box, CardClickable, Icon, Row, Text } from '~/component-library';
import { TransactionRuleDescription } from '~/components/transactionRules/TransactionRuleDescription';
import { TransactionRuleOperationBadges } from '~/components/transactionRules/TransactionRuleOperationBadges';
import { useTransactionRulesUnifiedFlowNavigation } from '~/components/transactionRules/useTransactionRulesUnifiedFlowNavigation';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { getModeParamsFromRule } from '~/models/transactionRules/getModeParamsFromRule';
import { TransactionRule_TransactionRuleFragmentDoc } from '~/models/transactionRules/TransactionRule.generated';

export function TransactionRule({
  rule: fragment,
}: {
  rule: FragmentType<typeof TransactionRule_TransactionRuleFragmentDoc>;
}) {
  // The prop is a masked fragment reference. Its fields become readable here, so the list can pass
  // rules on without depending on their fields.
  const rule = getFragment(TransactionRule_TransactionRuleFragmentDoc, fragment);
  // The same navigation hook also supplies the create function used by
  // `useCreateNewTransactionRule`.
  const { navigateToUpdateTransactionRuleForTransactionUnifiedFlow: edit } =
    useTransactionRulesUnifiedFlowNavigation();
  return (
    <CardClickable onPress={() => void edit(getModeParamsFromRule(rule))}>
      <Box p={2.5} gap={1.5}>
        <Row alignItems="center" gap={1}>
          <Box flex={1} gap={0.5}>
            <Text.ParagraphRegular color="qz-color-text-subtle">{`${rule.numberMatchingTransactions} Matching`}</Text.ParagraphRegular>
            <TransactionRuleDescription matchRules={rule.matchRules.v1} />
          </Box>
          <Icon name="chevronRight" />
        </Row>
        <Row wrap gap={1}>
          <TransactionRuleOperationBadges operation={rule.operation} />
        </Row>
      </Box>
    </CardClickable>
  );
}
