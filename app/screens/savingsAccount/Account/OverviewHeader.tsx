/*
 * Draws a card with the available balance, the interest figures when there are any, and two
 * buttons that open the withdrawal and add-money modals. It holds no state: amounts arrive as
 * props and are formatted during rendering, and the account's node id is handed to whichever modal
 * is opened. While the account is closing, both buttons stay visible but are disabled.
 */
import { Box, Button, Card, Row, Text } from '~/component-library';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { formatCurrency } from '~/utilities/money/formatCurrency';

interface Props {
  /**
   * In the same unit as `earnedCents`, because both go to `formatCurrency` without conversion.
   */
  availableBalance: number;
  accountNodeId: string;
  /**
   * `apy` is already a percentage, so 4.5 is shown as "4.50%". Null leaves out the whole row of
   * figures, not only the rate.
   */
  interestRate: { apy: number; earnedCents: number } | null;
  isClosing: boolean;
}

/**
 * `accessible` groups the value and its label into one element for screen readers. The value
 * shrinks to stay on one line, while the label may wrap.
 */
const Figure = ({ value, label }: { value: string; label: string }) => (
  <Box flex={1} alignItems="center" gap={0.5} accessible>
    <Text.HeadingXSmall numberOfLines={1} adjustsFontSizeToFit>
      {value}
    </Text.HeadingXSmall>
    <Text.CaptionRegular align="center" color="qz-color-text-subtle">
      {label}
    </Text.CaptionRegular>
  </Box>
);

export const OverviewHeader = ({
  availableBalance,
  accountNodeId,
  interestRate,
  isClosing,
}: Props) => (
  <Card>
    <Box p={2.5} gap={0.5}>
      <Text.CaptionRegular color="qz-color-text-subtle">Available balance</Text.CaptionRegular>
      <Text.HeadingLarge numberOfLines={1} adjustsFontSizeToFit>
        {formatCurrency({ amount: availableBalance })}
      </Text.HeadingLarge>
      {interestRate && (
        <Row
          mt={1.5}
          minHeight={120}
          p={2}
          alignItems="center"
          backgroundColor="qz-color-surface-subtle"
          borderRadius="qz-dimension-border-radius-medium"
        >
          <Figure value={`${interestRate.apy.toFixed(2)}%`} label="APY" />
          <Figure
            value={formatCurrency({ amount: interestRate.earnedCents })}
            label="Interest earned"
          />
        </Row>
      )}
    </Box>
    {/* Uses small margins, because larger text on a narrow phone needs the full width. */}
    <Row pv={2.5} ph={2} gap={1} bt={1} borderColor="qz-color-border-default">
      <Box flex={1}>
        <Button
          variant="secondary"
          ph={1}
          label="Withdraw"
          isDisabled={isClosing}
          onPress={() => void openModal(Route.AppModal_HYSAWithdrawal, { accountNodeId })}
        />
      </Box>
      <Box flex={1}>
        <Button
          ph={1}
          label="Add Money"
          isDisabled={isClosing}
          onPress={() => void openModal(Route.AppModal_HYSAAddMoney, { accountNodeId })}
        />
      </Box>
    </Row>
  </Card>
);
