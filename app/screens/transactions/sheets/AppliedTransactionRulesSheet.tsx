/*
 * Shows a list of rules, each with its match count, description and operation badges. The caller
 * passes fragment references, and `getFragment` turns them into the rule data that the rows and
 * the press handler use. A press goes to the rule editor first and closes the modal afterwards.
 */
import { useWindowDimensions } from 'react-native';
import { Box, Icon, Pressable, Row, ScrollBoxIfNeeded, Text } from '~/component-library';
import { TransactionRuleDescription } from '~/components/transactionRules/TransactionRuleDescription';
import { TransactionRuleOperationBadges } from '~/components/transactionRules/TransactionRuleOperationBadges';
import { useTransactionRulesUnifiedFlowNavigation } from '~/components/transactionRules/useTransactionRulesUnifiedFlowNavigation';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { getModeParamsFromRule } from '~/models/transactionRules/getModeParamsFromRule';
import { TransactionRule_TransactionRuleFragmentDoc } from '~/models/transactionRules/TransactionRule.generated';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';

interface Props {
  transactionRules: readonly FragmentType<typeof TransactionRule_TransactionRuleFragmentDoc>[];
}

/**
 * The largest part of the window height that the list may fill: in a window 800 points high, it
 * stops growing at 600.
 */
const MAX_SHARE = 0.75;

/** Lists the rules that have changed a transaction. Pressing a rule opens its editor. */
export function AppliedTransactionRulesSheet({ transactionRules }: Props) {
  const closeModal = useCloseModal();
  const { height } = useWindowDimensions();
  const { navigateToUpdateTransactionRuleForTransactionUnifiedFlow: editRule } =
    useTransactionRulesUnifiedFlowNavigation();
  const rules = getFragment(TransactionRule_TransactionRuleFragmentDoc, transactionRules);

  // `closeModal` waits for the promise of `editRule` and is skipped if that rejects.
  // `getModeParamsFromRule` converts the rule first, and only the `rule` of its result is passed
  // on.
  const open = async (rule: (typeof rules)[number]): Promise<void> => {
    await editRule({ rule: getModeParamsFromRule(rule).rule });
    await closeModal();
  };

  // The heading is singular for exactly one rule. Rows have a bottom border except the last: with
  // three rules, those at index 0 and 1 get one. Rule ids must be unique within the list, because
  // they are the row keys.
  return (
    <ScrollBoxIfNeeded style={{ maxHeight: height * MAX_SHARE }}>
      <Box ph={3} pv={2} bb={1} borderColor="qz-color-border-default">
        <Text.HeadingXXSmall accessibilityRole="header">
          {`Edit ${rules.length === 1 ? 'Rule' : 'Rules'}`}
        </Text.HeadingXXSmall>
      </Box>
      {rules.map((rule, index) => (
        <Pressable
          key={rule.id}
          flexDirection="row"
          alignItems="center"
          gap={2}
          ph={3}
          pv={2}
          bb={index < rules.length - 1 ? 1 : undefined}
          borderColor="qz-color-border-default"
          onPress={() => void open(rule)}
        >
          <Box flex={1} gap={1}>
            <Text.ParagraphRegular color="qz-color-text-subtle">
              {`${rule.numberMatchingTransactions} Matching`}
            </Text.ParagraphRegular>
            <TransactionRuleDescription matchRules={rule.matchRules.v1} />
            <Row wrap gap={1}>
              <TransactionRuleOperationBadges operation={rule.operation} />
            </Row>
          </Box>
          <Icon name="chevronRight" />
        </Pressable>
      ))}
    </ScrollBoxIfNeeded>
  );
}
