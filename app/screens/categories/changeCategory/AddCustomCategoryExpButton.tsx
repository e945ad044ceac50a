import { AddCustomCategoryButton } from './AddCustomCategoryButton';

interface Props {
  shouldRender: boolean;
  customCategoryTopDrawerEnabled: boolean;
  handleCreateCustomCategory: () => void;
}

/**
 * The button that creates a category, above the “Expenses” section. Only users in the A/B test
 * `customCategoryTopDrawer` see it.
 */
export const AddCustomCategoryExpButton = ({
  shouldRender,
  customCategoryTopDrawerEnabled,
  handleCreateCustomCategory,
}: Props) =>
  shouldRender && customCategoryTopDrawerEnabled ? (
    <AddCustomCategoryButton onPress={handleCreateCustomCategory} />
  ) : null;
