/*
 * Draws the categories as a scrollable list that ends with a create button, or an empty view with
 * the same action when there are none. `createCategoryListRowProps` turns a category into row
 * props ahead of time, and the list draws them unchanged. The rows and the create handler come
 * from the caller, and nothing is loaded here.
 */
import { Button, ContentRow, ScrollBox, type CVColor } from '~/component-library';
import type { transactionCategoryKeyToIconTypeMap } from '~/components/categories/transactionCategoryKeyToIconTypeMap';
import { CreateCategoryIcon, EmptyList } from './EmptyList';

interface CategoryRow {
  categoryId: string;
  title: string;
  icon: (typeof transactionCategoryKeyToIconTypeMap)[string];
  color: ReturnType<typeof CVColor.render>;
  isLast: boolean;
  onPress: () => void;
}

/**
 * The caller must know the row's position, because `isLast` turns into the divider: of three rows,
 * the first two get a border. `as const` keeps `variant` a literal type where it would otherwise
 * widen to `string`.
 */
export const createCategoryListRowProps = ({
  categoryId,
  title,
  icon,
  color,
  isLast,
  onPress,
}: CategoryRow) => ({
  categoryId,
  label: title,
  icon: { name: icon, containerColor: color, variant: 'spendingCategory' as const },
  border: !isLast,
  onPress,
});

/**
 * Derived from the function above, so the list's input type follows its result.
 */
type RowData = ReturnType<typeof createCategoryListRowProps>;

interface Props {
  categories: RowData[];
  handleCreateCategory: () => void;
}

/**
 * Passes the props on by name, which keeps `categoryId` out of `ContentRow`. The list needs that
 * id only as the React key.
 */
const CategoryListRow = ({
  categoryListRowData: { label, icon, border, onPress },
}: {
  categoryListRowData: RowData;
}) => <ContentRow {...{ label, icon, border, onPress }} indicator="chevronRight" />;

const CategorySettingsListEmptyView = ({ handleCreateCategory }: Omit<Props, 'categories'>) => (
  <EmptyList
    picture={<CreateCategoryIcon />}
    text="Create custom categories to organize your transactions into the spending categories that work best for you."
    label="New Category"
    onCreate={() => handleCreateCategory()}
  />
);

export function CategoryList({ categories, handleCreateCategory }: Props) {
  if (categories.length === 0)
    return <CategorySettingsListEmptyView handleCreateCategory={handleCreateCategory} />;
  // The arrow function around `handleCreateCategory` drops the press event, so the handler is
  // called without arguments.
  return (
    <ScrollBox flex={1}>
      {categories.map((row) => (
        <CategoryListRow key={row.categoryId} categoryListRowData={row} />
      ))}
      <Button
        m={3}
        variant="secondary"
        label="New Category"
        iconLeft="add"
        onPress={() => handleCreateCategory()}
      />
    </ScrollBox>
  );
}
