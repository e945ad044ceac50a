import { AddCustomCategoryButton } from './AddCustomCategoryButton';

interface Props {
  customCategoryTopDrawerEnabled: boolean;
  handleCreateCustomCategory: () => void;
}

/**
 * The button that creates a category, at the end of the list. Users in the A/B test
 * `customCategoryTopDrawer` have it above the expenses instead.
 */
export const AddCustomCategoryOriginalButton = ({
  customCategoryTopDrawerEnabled,
  handleCreateCustomCategory,
}: Props) =>
  customCategoryTopDrawerEnabled ? null : (
    <AddCustomCategoryButton onPress={handleCreateCustomCategory} />
  );
