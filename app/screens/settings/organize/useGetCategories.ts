import { CVColor, useTheme } from '~/component-library';
import { transactionCategoryKeyToIconTypeMap } from '~/components/categories/transactionCategoryKeyToIconTypeMap';
import { useQuery } from '~/graphql/useQuery';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import type { EditedCategory } from './editor/CategoryFormRevamp';
import { GetCategoriesDocument, type GetCategoriesQuery } from './Organize.generated';
import { createCategoryListRowProps } from './CategoryList';

/**
 * Opens the editor as a modal if the list is in a modal, because the list would cover any other
 * screen.
 */
const navigateToCategory = (transactionCategory: EditedCategory, fromModal: boolean): void =>
  void (fromModal
    ? openModal(Route.AppModal_SettingsEditCategory, { transactionCategory })
    : navigateHomeStack(Route.HomeStack_SettingsEditCategory, { transactionCategory }));

/** Returns a row for each of the user's own categories, because only these can be edited. */
function useGetCategoryRows(viewer: GetCategoriesQuery['viewer'] | undefined, fromModal: boolean) {
  const theme = useTheme();
  return viewer?.transactionCategories
    .filter(({ type }) => type === 'custom')
    .map((category, index, all) =>
      createCategoryListRowProps({
        categoryId: category.id,
        title: category.label,
        icon: transactionCategoryKeyToIconTypeMap[category.iconKey],
        color: CVColor.render(category.colors.base, theme),
        isLast: index === all.length - 1,
        onPress: () => navigateToCategory(category, fromModal),
      }),
    );
}

export function useGetCategories({ fromModal }: { fromModal: boolean }) {
  const [{ data, fetching }] = useQuery({ query: GetCategoriesDocument, isEssential: true });
  return { categories: useGetCategoryRows(data?.viewer, fromModal), loading: fetching };
}
