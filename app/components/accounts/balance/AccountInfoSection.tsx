import { Box, Text } from '~/component-library';
import type { BalanceEntry } from '~/models/accounts/BalanceEntry';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';

interface Props {
  /** The balance on the day that the user touches in the chart. */
  touchedBalance: BalanceEntry | null;
  /** Today's balance, in cents. */
  displayedBalance: number | null | undefined;
  showLabel?: boolean | undefined;
  description?: string | null | undefined;
}

/** Shows today's balance, or the balance of the day that the user touches in the chart. */
export function AccountInfoSection({
  touchedBalance,
  displayedBalance,
  showLabel = true,
  description,
}: Props) {
  const amount = touchedBalance?.balanceCents ?? displayedBalance;
  if (amount == null) return null;
  return (
    <Box alignItems="center" gap={1}>
      {showLabel && (
        <Text.Tracked color="qz-color-text-subtle" align="center" numberOfLines={1}>
          Current Balance
        </Text.Tracked>
      )}
      {description && <Text.LabelSmall align="center">{description}</Text.LabelSmall>}
      <Text.HeadingXLarge align="center">{formatWholeAmount(amount)}</Text.HeadingXLarge>
    </Box>
  );
}
