/*
 * Shows the full list of categories for a period in a modal, with actions to add and manage them.
 * The period gives the query variables and the heading, and the query result goes through the same
 * rollup hook as the breakdown card, with other options. The rows then fill SummaryListPage, which
 * supplies the header and the footer.
 */
import { SectionHeader } from '~/component-library';
import { useHandleCreateCategory } from '~/components/categories/useHandleCreateCategory';
import { useQuery } from '~/graphql/useQuery';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { CategoryRow } from '../categories/CategoryRow';
import { useCategoryRollups } from '../categories/useCategoryRollups';
import { CategorySummaryHeaderRight, CategorySummaryHeaderTitle } from './summaryHeaders';
import { SummaryListPage } from './SummaryListPage';
import { CategoryListSummaryDocument } from './SummaryLists.generated';
import { useSummaryPeriod } from './useSummaryPeriod';

const navigateToManageCategories = () =>
  void openModal(Route.AppModal_SettingsCategoriesAndTransactionRules, { mode: 'categories' });

/**
 * Returns an array of rows, so each row needs its own key. The description can say "of spend"
 * without a check, since the modal always includes bills.
 */
const CategorySummaryList = (
  list: Pick<ReturnType<typeof useCategoryRollups>, 'categoryRollups'>,
) =>
  list.categoryRollups.map(({ transactionCategory: category, amount, percentSpend }) => (
    <CategoryRow
      key={category.id}
      categoryId={category.id}
      iconKey={category.iconKey}
      colors={category.colors}
      label={category.label}
      amount={amount}
      description={`${percentSpend}% of spend`}
    />
  ));

export function CategorySummaryListModal() {
  const { variables, label } = useSummaryPeriod();
  const { handleCreateCategory } = useHandleCreateCategory({ fromModal: true });
  const [{ data }] = useQuery({ query: CategoryListSummaryDocument, variables, isEssential: true });
  // The modal ignores the stored bills switch and also asks for categories without spending. Until
  // the data arrives the viewer is undefined, and the hook works with empty lists.
  const { categoryRollups } = useCategoryRollups({
    viewerFragment: data?.viewer,
    showAll: true,
    includeBills: true,
    includeZeroSpendCategories: true,
  });
  return (
    <SummaryListPage
      route={Route.AppModal_CategorySummaryListModal}
      HeaderTitle={CategorySummaryHeaderTitle}
      HeaderRight={CategorySummaryHeaderRight}
      create={{ label: 'Add Custom Category', onPress: () => handleCreateCategory() }}
      manage={{ label: 'Manage Categories', onPress: navigateToManageCategories }}
    >
      <SectionHeader label={label} />
      <CategorySummaryList categoryRollups={categoryRollups} />
    </SummaryListPage>
  );
}
