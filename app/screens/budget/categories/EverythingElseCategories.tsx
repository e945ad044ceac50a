/*
 * Lists the categories that make up "Everything Else", each with its amount and a link to its
 * screen. The fragments are unwrapped together, sorted by amount and then spread into the rows as
 * props. The box rounds only its bottom corners, and the last row has no border.
 */
import { Box, ContentRow } from '~/component-library';
import { getCategoryIcon } from '~/components/categories/getCategoryIcon';
import { useNavigateToTransactionCategoryScreen } from '~/components/categories/useNavigateToTransactionCategoryScreen';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import {
  type EverythingElseCategoriesFragment as Category,
  EverythingElseCategoriesFragmentDoc as Document,
} from './CategoryBudgets.generated';

/**
 * The amount's sign picks the text: -1250 is formatted as 1250 with a "+" in front, while 1250
 * gets no sign. `Math.abs` keeps a minus from appearing after the plus.
 */
function EverythingElseCategoryRow({
  transactionCategory: { id, label, iconKey, colors },
  amount,
  hasBottomBorder,
}: Category & { hasBottomBorder: boolean }) {
  const { navigateToCategory } = useNavigateToTransactionCategoryScreen({
    transactionCategoryId: id,
    title: label,
    iconKey,
    colors,
    isSpending: true,
  });
  return (
    <ContentRow
      icon={getCategoryIcon(iconKey, colors.base)}
      label={label}
      value={`${amount < 0 ? '+' : ''}${formatWholeAmount(Math.abs(amount))}`}
      indicator="chevronRight"
      border={hasBottomBorder}
      onPress={navigateToCategory}
    />
  );
}

/**
 * Gives 1 or 0, so that the sort below can subtract two results.
 */
const isOther = ({ transactionCategory }: Category): number =>
  Number(transactionCategory.iconKey === 'other');

export function EverythingElseCategories(props: {
  everythingElseCategoriesFragment: readonly FragmentType<typeof Document>[];
}) {
  // The "other" category goes last whatever its amount, and the rest run from the highest amount
  // down. Amounts of 500, 9000 for "other" and 2000 become 2000, 500, 9000. The amounts decide
  // only if the first difference is 0. The copy leaves the query data in its order.
  const categories = [...getFragment(Document, props.everythingElseCategoriesFragment)].sort(
    (a, b) => isOther(a) - isOther(b) || b.amount - a.amount,
  );
  return (
    <Box
      mh={0.5}
      mb={0.5}
      backgroundColor="qz-color-surface-subtle"
      borderRadius={{
        bottomLeft: 'qz-dimension-border-radius-medium',
        bottomRight: 'qz-dimension-border-radius-medium',
      }}
    >
      {categories.map((category, index) => (
        <EverythingElseCategoryRow
          key={category.transactionCategory.id}
          {...category}
          hasBottomBorder={index < categories.length - 1}
        />
      ))}
    </Box>
  );
}
