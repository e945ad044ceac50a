/*
 * Lists the user's custom transaction categories, each leading to its editor, with a button for
 * creating another. The wrapper owns the frame and a dismissible banner, while the inner component
 * runs the query and chooses between skeleton, empty state and list. fromModal is passed all the
 * way down, because both editing and creating depend on where the list was opened.
 */
import { useState } from 'react';
import {
  BannerInline,
  Box,
  Button,
  ContentRow,
  CVColor,
  SafeAreaBox,
  ScrollBox,
  SkeletonScreen,
  useTheme,
} from '~/component-library';
import { transactionCategoryKeyToIconTypeMap } from '~/components/categories/transactionCategoryKeyToIconTypeMap';
import { useHandleCreateCategory } from '~/components/categories/useHandleCreateCategory';
import { useQuery } from '~/graphql/useQuery';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import type { EditedCategory } from './editor/CategoryFormRevamp';
import { CreateCategoryIcon, EmptyList } from './EmptyList';
import { GetCategoriesDocument } from './Organize.generated';

/** The editor opens on the stack that the list stands on, or it would lie under the modal. */
const navigateToCategory = (transactionCategory: EditedCategory, fromModal: boolean): void =>
  void (fromModal
    ? openModal(Route.AppModal_SettingsEditCategory, { transactionCategory })
    : navigateHomeStack(Route.HomeStack_SettingsEditCategory, { transactionCategory }));

/**
 * The hooks come before the early returns, so they run in the same order whichever state is drawn.
 */
function CategorySettingsListRefresh({ fromModal }: { fromModal: boolean }) {
  const theme = useTheme();
  const { handleCreateCategory } = useHandleCreateCategory({ fromModal });
  const [{ data, fetching }] = useQuery({ query: GetCategoriesDocument });
  // Default categories are left out here, after the query. The result is undefined while there is
  // no viewer, which keeps "not known yet" apart from an empty list.
  const categories = data?.viewer?.transactionCategories.filter(({ type }) => type === 'custom');
  // This must come before the length check: it rules out undefined, and it keeps the invitation to
  // create a first category from flashing up during loading.
  if (fetching || !categories) return <SkeletonScreen.SettingsCategoryList />;
  if (categories.length === 0) {
    return (
      <EmptyList
        picture={<CreateCategoryIcon />}
        text="Create custom categories to organize your transactions into the spending categories that work best for you."
        label="New Category"
        onCreate={() => handleCreateCategory()}
      />
    );
  }
  // Each row gets a line beneath it except the last: with three categories, the rows at index 0
  // and 1 have a border. The icon colour is resolved against the current theme.
  return (
    <ScrollBox flex={1}>
      {categories.map((category, index) => (
        <ContentRow
          key={category.id}
          icon={{
            name: transactionCategoryKeyToIconTypeMap[category.iconKey],
            containerColor: CVColor.render(category.colors.base, theme),
            variant: 'spendingCategory',
          }}
          label={category.label}
          indicator="chevronRight"
          border={index < categories.length - 1}
          onPress={() => navigateToCategory(category, fromModal)}
        />
      ))}
      <Button
        m={3}
        variant="secondary"
        label="New Category"
        iconLeft="add"
        onPress={() => handleCreateCategory()}
      />
    </ScrollBox>
  );
}

/**
 * The banner stands outside the scrolling list, so it stays in view below the skeleton, the empty
 * state and the rows alike.
 */
export function CategoryListWrapper({ fromModal }: { fromModal: boolean }) {
  // The dismissal is held in component state, so the banner returns when the screen is mounted
  // again.
  const [isBannerDismissed, setIsBannerDismissed] = useState(false);
  return (
    <SafeAreaBox flex={1} edges={['bottom']} backgroundColor="qz-color-surface-default">
      <Box flex={1} overflow="hidden">
        <CategorySettingsListRefresh fromModal={fromModal} />
      </Box>
      {!isBannerDismissed && (
        <BannerInline
          m={2}
          variant="informational"
          icon="info"
          body="This list only shows custom categories. Default categories are not editable."
          isDismissible
          dismissOnPress={() => setIsBannerDismissed(true)}
        />
      )}
    </SafeAreaBox>
  );
}
