import { AddCustomCategoryButton } from './AddCustomCategoryButton';

interface Props {
  customCategoryTopDrawerEnabled: boolean;
  handleCreateCustomCategory: () => void;
}

/**
 * The button that creates a category, at the end of the list. Users in the A/B test
 * `customCategoryTopDrawer` see it above the “Expenses” section instead.
 */
export const AddCustomCategoryOriginalButton = ({
  customCategoryTopDrawerEnabled,
  handleCreateCustomCategory,
}: Props) =>
  customCategoryTopDrawerEnabled ? null : (
    <AddCustomCategoryButton onPress={handleCreateCustomCategory} />
  );
