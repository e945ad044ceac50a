/*
 * Turns the budget items of a plan into a list of pressable rows, sorted by category label. The
 * list unwraps the plan's fragment and hands each item on, and the row then unwraps the item's own
 * fragment to get the amounts and the category. A press on a row opens the category's screen.
 */
import { ContentRow } from '~/component-library';
import { useNavigateToTransactionCategoryScreen } from '~/components/categories/useNavigateToTransactionCategoryScreen';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { getLeftToSpendText } from '~/models/budget/budgetTile';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { BudgetRing } from './BudgetRing';
import {
  CategoryBudgetItemFragmentDoc as ItemDocument,
  CategoryBudgetItemsFragmentDoc as ItemsDocument,
} from './CategoryBudgets.generated';

function CategoryBudgetItemContentRow({
  budgetItem,
  isPastMonth,
}: {
  budgetItem: FragmentType<typeof ItemDocument>;
  isPastMonth: boolean;
}) {
  const { amount, transactionCategory } = getFragment(ItemDocument, budgetItem);
  const { id, label, iconKey, colors, amountSpent } = transactionCategory;
  const { navigateToCategory } = useNavigateToTransactionCategoryScreen({
    transactionCategoryId: id,
    title: label,
    iconKey,
    colors,
  });
  // Used twice, as is `value`: in the visible row and in its accessibility label, so both state
  // the same amounts.
  const left = getLeftToSpendText({ budgetAmount: amount, amountSpent, isPastMonth });
  const value = formatWholeAmount(amountSpent);

  return (
    <ContentRow
      logo={
        <BudgetRing category={iconKey} color={colors.base} budget={amount} spent={amountSpent} />
      }
      label={label}
      description={left}
      value={value}
      indicator="chevronRight"
      accessibilityLabel={`${label}, ${value} spent, ${left}`}
      border
      onPress={navigateToCategory}
    />
  );
}

interface Props {
  fragment: FragmentType<typeof ItemsDocument> | null;
  isPastMonth: boolean;
}

/**
 * A null fragment gives an empty list. The spread copies the items first, because `sort` works in
 * place and would otherwise reorder the array inside the query data.
 */
export const CategoryBudgetItems = ({ fragment, isPastMonth }: Props) =>
  [...(getFragment(ItemsDocument, fragment)?.budgetItems ?? [])]
    .sort((a, b) => a.transactionCategory.label.localeCompare(b.transactionCategory.label))
    .map((item) => (
      <CategoryBudgetItemContentRow key={item.id} budgetItem={item} isPastMonth={isPastMonth} />
    ));
