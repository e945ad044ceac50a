/*
 * Renders one row of the non-spending card, with either a transaction count or a colored amount as
 * its value. A count is passed as plain text and so gets no color of its own here.
 */
import { ContentRow, type ColorName } from '~/component-library';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';

interface Props {
  summary: { totalAmount: number; totalNumTransactions: number };
  categoryKey: string;
  label: string;
  iconColor: string | undefined;
  showTransactionCount?: boolean;
  hasBorder: boolean;
  handlePress: () => void;
}

/**
 * The `ignore` check comes first, so an ignored -500 is subtle rather than green. Elsewhere -500
 * gets the success color, and zero gets the default color under any key.
 */
function getAmountColor(categoryKey: string, amount: number): ColorName {
  if (categoryKey === 'ignore' && amount !== 0) return 'qz-color-text-subtle';
  return amount < 0 ? 'qz-color-text-semantic-success' : 'qz-color-text-default';
}

export const NonSpendingRow = ({ summary, categoryKey, ...row }: Props) => (
  <ContentRow
    icon={{
      name: categoryKey,
      variant: 'spendingCategory',
      containerColor: (row.iconColor ?? 'qz-color-icon-default') as ColorName,
    }}
    label={row.label}
    value={
      row.showTransactionCount
        ? String(summary.totalNumTransactions)
        : {
            text: formatWholeAmount(summary.totalAmount),
            color: getAmountColor(categoryKey, summary.totalAmount),
          }
    }
    border={row.hasBorder}
    onPress={row.handlePress}
  />
);
