/*
 * Shows the categories as a list with a header for each section, and reports which one the user
 * presses. The current category is read from the transaction fragment and gets the check mark,
 * while `changingTo` marks the row that shows a spinner. The button for a new category sits either
 * above the `expense` section or below the list, depending on one flag.
 */
import { SectionList } from 'react-native';
import { SafeAreaBox, SectionHeader } from '~/component-library';
import { TransactionCategoryWithCategoryTypeContentRowFragmentDoc as CurrentDoc } from '~/components/categories/ChangeTransactionCategoryScreen.generated';
import type { SettingsManageCategoriesScreen_TransactionCategoryFragment as Category } from '~/components/categories/SettingsManageCategoriesScreen_transactionCategory.generated';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import type {
  CategorySection,
  PlaceholderRow,
} from '~/models/categories/getCategoryWithCategoryTypeSections';
import { AddCustomCategoryExpButton } from './AddCustomCategoryExpButton';
import { AddCustomCategoryOriginalButton } from './AddCustomCategoryOriginalButton';
import { CategoryRow } from './CategoryRow';

interface Props {
  /**
   * The number of category rows in the first render. The list adds its headers and footers itself:
   * 40 rows in 4 sections give 40 + 8 + 1 = 49 items.
   */
  rowsToRender: number;
  sections: CategorySection<Category | PlaceholderRow>[];
  transactionFragment: FragmentType<typeof CurrentDoc>;
  /** The id of the category that the transaction is being moved to. */
  changingTo?: string | undefined;
  /**
   * `isRecommended` depends on the section in which the row was pressed, not on the category
   * itself.
   */
  onPress: (category: Category, isRecommended: boolean) => void;
  handleCreateCustomCategory: () => void;
  /**
   * Whether the button for a new category is above the “Expenses” section, instead of below the
   * list.
   */
  customCategoryTopDrawerEnabled: boolean;
}

export function CategoryWithCategoryTypeSectionList({
  rowsToRender,
  sections,
  transactionFragment,
  changingTo,
  onPress,
  handleCreateCustomCategory,
  customCategoryTopDrawerEnabled,
}: Props) {
  // Is undefined for a transaction without a category, and then no row has a check mark.
  const current = getFragment(CurrentDoc, transactionFragment).category?.id;
  // Both buttons receive the same flag and react to it in opposite ways, so they never appear
  // together. With the flag on, the button needs a section with the key `expense` to appear.
  const adding = { customCategoryTopDrawerEnabled, handleCreateCustomCategory };
  // The border separates rows within a section, so the last row has none: in a section of 3 rows,
  // only those with index 0 and 1 get one.
  return (
    <SectionList
      style={{ flex: 1 }}
      sections={sections}
      keyExtractor={({ id }) => id}
      // Counts all rows, a header and a footer for each section, and a row for the recommended
      // category.
      initialNumToRender={rowsToRender + 2 * sections.length + 1}
      stickySectionHeadersEnabled={false}
      renderSectionHeader={({ section: { key, title } }) => (
        <>
          <AddCustomCategoryExpButton shouldRender={key === 'expense'} {...adding} />
          <SectionHeader label={title} />
        </>
      )}
      renderItem={({ item, index, section }) => (
        <CategoryRow
          row={item}
          isCurrent={item.id === current}
          isBusy={item.id === changingTo}
          border={index < section.data.length - 1}
          onPress={(category) => onPress(category, section.key === 'ai-recommendation')}
        />
      )}
      ListFooterComponent={
        <SafeAreaBox edges={['bottom']}>
          <AddCustomCategoryOriginalButton {...adding} />
        </SafeAreaBox>
      }
    />
  );
}
