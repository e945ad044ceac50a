/*
 * Shows the page of one category by turning the route params into filters, requesting the figures
 * for them and handing the results to `CategoryScreenInner`. Two views of the answer are used.
 * `latest` feeds the chart and the header and decides whether the page can be shown at all, while
 * `viewer` feeds the total, the budget card and the refund banner, which wait until it is there.
 */
import { ScreenLoader } from '~/component-library';
import { type SetNavigationOptions } from '~/components/header/useHeaderOptions';
import type { CategoryParams } from '~/navigation/helpers/categories/transactionCategoryScreen';
import { useSyncRelativeTimePeriodsToFilters } from '../filters/useSyncRelativeTimePeriodsToFilters';
import { CategoryScreenInner } from '../page/CategoryScreenInner';
import { KeptHeight } from '../page/KeptHeight';
import { CategoryRefundBanner } from '../refunds/CategoryRefundBanner';
import { getBudgetAmountOf } from './categoryBudget';
import { CategoryBudget } from './CategoryBudget';
import { useCategoryScreenV2Graphql } from './useCategoryScreenV2Graphql';
import { useV2HeaderOptionsTransactionCategory } from './useV2HeaderOptionsTransactionCategory';

interface Props {
  route: { name: string; params: CategoryParams };
  setNavigationOptions: SetNavigationOptions;
}

/**
 * Categories in which only some transactions count as spending. For example, a credit card payment
 * does not count if the card's purchases already do.
 */
const PARTLY_SPENT = ['credit_card_payment', 'other'];

/**
 * Both conditions must hold: `groceries` from the spending page gives `undefined`, and so does
 * `credit_card_payment` opened from elsewhere. A missing icon key matches nothing in the list.
 */
const getOwnMetaCategory = ({ isSpending, iconKey }: CategoryParams) =>
  isSpending && PARTLY_SPENT.includes(iconKey ?? '') ? 'spent' : undefined;

function Category({ route: { name, params }, setNavigationOptions }: Props) {
  const { transactionCategoryId, dates } = params;
  const ownMetaCategory = getOwnMetaCategory(params);
  // The filters include the category, so that an export contains the same transactions as the list.
  const filters = useSyncRelativeTimePeriodsToFilters({
    dates,
    additionalFilters: { categoryIds: [transactionCategoryId], metaCategory: ownMetaCategory },
  });
  const { latest, viewer, category, variables, fetching, error, refetch } =
    useCategoryScreenV2Graphql(transactionCategoryId, filters, ownMetaCategory);
  // The page's own narrowing to `spent` is not a choice of the user, so it must not set this flag.
  // Only a `metaCategory` that differs from it does.
  const showAdditionalFilters = filters.metaCategory !== ownMetaCategory;

  useV2HeaderOptionsTransactionCategory({
    setNavigationOptions,
    params,
    viewer: latest,
    category,
    showAdditionalFilters,
  });

  // Has to stay below the hooks, which React needs to run in the same order on every render. The
  // check uses `latest` rather than `fetching`, so a reload does not replace a page that already
  // has data.
  if (!latest) return <ScreenLoader loading />;
  return (
    <CategoryScreenInner
      filters={filters}
      subject={{ transactionCategoryIds: [transactionCategoryId] }}
      ownMetaCategory={ownMetaCategory}
      chart={{
        transactionHistory: latest.transactionHistory,
        budgetAmount: viewer ? getBudgetAmountOf(viewer, transactionCategoryId) : undefined,
        isIncome: category?.includeInEarnings,
      }}
      figures={
        fetching || !viewer
          ? null
          : { count: viewer.transactionsCount, total: viewer.transactionAmountSum }
      }
      budgetCard={
        <KeptHeight isLoading={!viewer}>
          {viewer && category && (
            <CategoryBudget {...{ viewer, category, filters }} conversionScreen={name} />
          )}
        </KeptHeight>
      }
      refundBanner={
        viewer && (
          <CategoryRefundBanner
            refunds={viewer.refundsByCategories}
            period={variables}
            {...{ viewer, transactionCategoryId }}
          />
        )
      }
      isIgnoredCategory={category?.categoryType === 'ignored'}
      figuresError={error}
      onRefresh={refetch}
    />
  );
}

/**
 * The `key` resets the screen when a link opens another category or other dates while the screen is
 * open.
 */
export function TransactionCategoryScreenV2(props: Props) {
  const { transactionCategoryId, dates } = props.route.params;
  // Without dates, the key of `pets` is `pets undefined undefined`, which stays the same across
  // renders and so keeps the page's state.
  return <Category key={`${transactionCategoryId} ${dates?.from} ${dates?.to}`} {...props} />;
}
