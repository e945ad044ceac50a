/*
 * Explains how pending transfers reduce the amount that can be withdrawn. It shows the current
 * balance, the pending sum and the difference, which appears both in the heading and in the last
 * row. Inputs are in cents.
 */
import { Box, ContentRow, Text } from '~/component-library';
import { formatCurrency } from '~/utilities/money/formatCurrency';

interface Props {
  accountBalance: number | null | undefined;
  pendingTransfersAmountCents: number;
}

const CORNERS = { borderRadius: 12 };

export function WithdrawInfoCard({ accountBalance, pendingTransfersAmountCents }: Props) {
  // Calculated once so that the heading and the last row agree. A balance of 90_000 with 12_000
  // pending gives 78_000, shown as $780.00.
  const available = formatCurrency({ amount: (accountBalance ?? 0) - pendingTransfersAmountCents });
  return (
    <Box b={1} borderColor="qz-color-border-semantic-systemWarning" style={CORNERS}>
      <Box ph={3} pv={2} gap={0.5} bb={1} borderColor="qz-color-border-default">
        <Text.LabelRegular weight="demibold">{`You can withdraw up to ${available}`}</Text.LabelRegular>
        <Text.ParagraphRegular color="qz-color-text-subtle">
          Your available balance is your current balance minus any pending transfers.
        </Text.ParagraphRegular>
      </Box>
      <ContentRow
        border
        label="Current balance"
        value={formatCurrency({ amount: accountBalance ?? 0 })}
      />
      <ContentRow
        border
        label="Pending Transfers"
        value={formatCurrency({ amount: pendingTransfersAmountCents })}
      />
      <ContentRow
        label={{ text: 'Available To Withdraw', numberOfLines: 2 }}
        value={{ text: available, color: 'qz-color-text-semantic-success' }}
      />
    </Box>
  );
}
