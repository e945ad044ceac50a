/*
 * Shows the net cash below the checking and credit card rows, with a button that explains the
 * term. The amount arrives already calculated and is only formatted here.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Icon, Pressable, Row, Text } from '~/component-library';
import { showAlert } from '~/navigation/helpers/showAlert';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';

/**
 * The explanation matches the calculation: with 2098 cents in checking and 2750 owed on credit
 * cards, net cash is -652. Change the text if the calculation changes.
 */
function explainNetCash(): void {
  trackEvent('Dashboard_AccountsCard Info Tapped');
  void showAlert({
    title: 'What is Net Cash?',
    message:
      'Net cash is your total amount in checking minus your outstanding credit card balances.\n\nA positive net cash enables you to pay off your credit cards each month which in turn helps you avoid large interest expenses and late fees.',
  });
}

/** Shows the total of the rows above, separated from them by a border. */
export const NetCashRow = ({ amount }: { amount: number }) => (
  <Row
    testID="net_cash"
    ml={8.5}
    mr={2}
    minHeight={58}
    alignItems="center"
    bt={2}
    borderColor="qz-color-border-bold"
  >
    <Text.LabelRegular flex={1}>Net Cash</Text.LabelRegular>
    <Text.HeadingXSmall mr={1}>{formatWholeAmount(amount)}</Text.HeadingXSmall>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="What is Net Cash?"
      hitSlop={12}
      onPress={explainNetCash}
    >
      <Icon name="info" color="qz-color-icon-subtle" />
    </Pressable>
  </Row>
);
