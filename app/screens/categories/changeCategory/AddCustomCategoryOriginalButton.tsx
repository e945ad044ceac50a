import { AddCustomCategoryButton } from './AddCustomCategoryButton';

interface Props {
  customCategoryTopDrawerEnabled: boolean;
  handleCreateCustomCategory: () => void;
}

/**
 * The button for a new category below the list of categories. Hidden from users in the A/B test
 * `customCategoryTopDrawer`, who have this button above the expenses.
 */
export const AddCustomCategoryOriginalButton = ({
  customCategoryTopDrawerEnabled,
  handleCreateCustomCategory,
}: Props) =>
  customCategoryTopDrawerEnabled ? null : (
    <AddCustomCategoryButton onPress={handleCreateCustomCategory} />
  );
