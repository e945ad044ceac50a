import { AddCustomCategoryButton } from './AddCustomCategoryButton';

interface Props {
  customCategoryTopDrawerEnabled: boolean;
  handleCreateCustomCategory: () => void;
}

/** The button below the list, for everyone else. */
export const AddCustomCategoryOriginalButton = ({
  customCategoryTopDrawerEnabled,
  handleCreateCustomCategory,
}: Props) =>
  customCategoryTopDrawerEnabled ? null : (
    <AddCustomCategoryButton onPress={handleCreateCustomCategory} />
  );
