import { AddCustomCategoryButton } from './AddCustomCategoryButton';

interface Props {
  shouldRender: boolean;
  customCategoryTopDrawerEnabled: boolean;
  handleCreateCustomCategory: () => void;
}

/**
 * The button for a new category above the expenses. Shown only to users in the A/B test
 * `customCategoryTopDrawer`.
 */
export const AddCustomCategoryExpButton = ({
  shouldRender,
  customCategoryTopDrawerEnabled,
  handleCreateCustomCategory,
}: Props) =>
  shouldRender && customCategoryTopDrawerEnabled ? (
    <AddCustomCategoryButton onPress={handleCreateCustomCategory} />
  ) : null;
