/*
 * Loads the categories and shows a skeleton, then the list, with a dismissible note below that
 * explains what the list contains. `fromModal` passes through to both hooks and has no effect on
 * the layout here. The note belongs to the outer component, so it is visible during loading too.
 */
import { useState } from 'react';
import { BannerInline, Box, SafeAreaBox, SkeletonScreen } from '~/component-library';
import { useHandleCreateCategory } from '~/components/categories/useHandleCreateCategory';
import { CategoryList } from './CategoryList';
import { useGetCategories } from './useGetCategories';

function CategorySettingsListRefresh({ fromModal }: { fromModal: boolean }) {
  const { handleCreateCategory } = useHandleCreateCategory({ fromModal });
  const { categories, loading } = useGetCategories({ fromModal });
  // Guarantees an array for `CategoryList`. An empty array is truthy and passes this check, so a
  // user without categories sees the empty view and not an endless skeleton.
  if (loading || !categories) return <SkeletonScreen.SettingsCategoryList />;
  return <CategoryList categories={categories} handleCreateCategory={handleCreateCategory} />;
}

const CustomCategoryBanner = ({ onDismiss }: { onDismiss: () => void }) => (
  <BannerInline
    m={2}
    variant="informational"
    icon="info"
    body="This list only shows custom categories. Default categories are not editable."
    isDismissible
    dismissOnPress={onDismiss}
  />
);

export function CategoryListWrapper({ fromModal }: { fromModal: boolean }) {
  // Lives in component state only, so a dismissed note comes back when the screen mounts again.
  const [isBannerDismissed, setIsBannerDismissed] = useState(false);
  return (
    <SafeAreaBox flex={1} edges={['bottom']} backgroundColor="qz-color-surface-default">
      <Box flex={1} overflow="hidden">
        <CategorySettingsListRefresh fromModal={fromModal} />
      </Box>
      {!isBannerDismissed && <CustomCategoryBanner onDismiss={() => setIsBannerDismissed(true)} />}
    </SafeAreaBox>
  );
}
