import { AddCustomCategoryButton } from './AddCustomCategoryButton';

interface Props {
  customCategoryTopDrawerEnabled: boolean;
  handleCreateCustomCategory: () => void;
}

/** The button below the list. Shown to users outside the A/B test `customCategoryTopDrawer`. */
export const AddCustomCategoryOriginalButton = ({
  customCategoryTopDrawerEnabled,
  handleCreateCustomCategory,
}: Props) =>
  customCategoryTopDrawerEnabled ? null : (
    <AddCustomCategoryButton onPress={handleCreateCustomCategory} />
  );
