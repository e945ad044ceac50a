/*
 * Adapts a spending category to AttributeRow: it builds the category's icon and makes a press open
 * the category's screen.
 */
import { IconContained, type ColorName } from '~/component-library';
import { useNavigateToTransactionCategoryScreen } from '~/components/categories/useNavigateToTransactionCategoryScreen';
import { AttributeRow } from './AttributeRow';

interface Props {
  categoryId: string;
  iconKey: string;
  colors: { base: string; faded: string; light: string };
  label: string;
  description: string;
  amount: number;
  hasBorder?: boolean;
  hasRefund?: boolean;
}

/**
 * An omitted hasBorder stays undefined in the spread, so the default of true in AttributeRow
 * applies.
 */
export function CategoryRow({ categoryId, iconKey, colors, hasRefund = false, ...row }: Props) {
  // The label serves both as the text of the row and as the title passed to the category's screen.
  const { navigateToCategory } = useNavigateToTransactionCategoryScreen({
    transactionCategoryId: categoryId,
    title: row.label,
    iconKey,
    colors,
    isSpending: true,
  });
  return (
    <AttributeRow
      {...row}
      icon={
        <IconContained
          name={iconKey}
          variant="spendingCategory"
          containerColor={colors.base as ColorName}
        />
      }
      isRefund={hasRefund}
      onPress={navigateToCategory}
    />
  );
}
