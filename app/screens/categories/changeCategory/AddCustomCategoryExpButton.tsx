import { AddCustomCategoryButton } from './AddCustomCategoryButton';

interface Props {
  shouldRender: boolean;
  customCategoryTopDrawerEnabled: boolean;
  handleCreateCustomCategory: () => void;
}

/** The button above the expenses, for those who get it there. */
export const AddCustomCategoryExpButton = ({
  shouldRender,
  customCategoryTopDrawerEnabled,
  handleCreateCustomCategory,
}: Props) =>
  shouldRender && customCategoryTopDrawerEnabled ? (
    <AddCustomCategoryButton onPress={handleCreateCustomCategory} />
  ) : null;
