/*
 * Shows the transactions of a whole group of categories, with a chart, totals and, for spending
 * groups, a refund banner. The group and the filters form the query's variables, and the answer
 * goes to the shared category screen. The header is passed out through setNavigationOptions, so
 * the screen can be used under different navigators.
 */
import { useMemo } from 'react';
import { Row, ScreenLoader, TransactionsExportButton_Deprecated } from '~/component-library';
import { HeaderTitle } from '~/components/categories/HeaderTitle';
import { CategoryScreenInner } from '~/components/categoryScreen/CategoryScreenInner';
import { getScreenVariables } from '~/components/categoryScreen/getScreenVariables';
import {
  type HeaderOptions,
  type SetNavigationOptions,
  useHeaderOptions,
} from '~/components/header/useHeaderOptions';
import { FilterButton } from '~/components/transactions/filters/FilterButton';
import type { FilterDates } from '~/components/transactions/filters/TransactionListFilters';
import { useSyncRelativeTimePeriodsToFilters } from '~/components/transactions/filters/useSyncRelativeTimePeriodsToFilters';
import { useQuery } from '~/graphql/useQuery';
import { metaCategoryHeaderProps } from '~/models/categories/metaCategoryHeaderProps';
import { isSpendingMetaCategory } from '~/navigation/helpers/categories/isSpendingMetaCategory';
import { CategoryRefundBanner } from '../refunds/CategoryRefundBanner';
import { MetaCategoryV2QueryDocument } from './MetaCategoryScreenV2.generated';

/**
 * The extra value has no header entry of its own.
 */
type ShownMetaCategory = keyof typeof metaCategoryHeaderProps | 'spentExcludeBillsAndUtilities';

interface Props {
  metaCategory: ShownMetaCategory;
  /**
   * Part of the key that mounts the inner component, so other dates start it afresh.
   */
  dates?: FilterDates | undefined;
  /** The rows neither open nor swipe. */
  readOnly?: boolean | undefined;
  setNavigationOptions: SetNavigationOptions;
}

function getHeader(metaCategory: ShownMetaCategory): HeaderOptions {
  // Spending without bills and utilities borrows the title and icon of "spent". The filter button
  // below still gets the real group.
  const { title, ...icon } =
    metaCategoryHeaderProps[
      metaCategory === 'spentExcludeBillsAndUtilities' ? 'spent' : metaCategory
    ];
  return {
    headerTitle: () => <HeaderTitle label={title} {...icon} />,
    headerRight: () => (
      <Row alignItems="center" gap={1}>
        <TransactionsExportButton_Deprecated
          formArea="categoryScreen"
          metaCategoryLabel={title}
          color="qz-color-icon-default"
        />
        <FilterButton spendingTabMetaCategory={metaCategory} screenName={metaCategory} />
      </Row>
    ),
  };
}

/**
 * Lives for one group and one range of dates, as its key joins them: "earned" without dates gives
 * "earned undefined undefined". The hooks below thus need not handle a change of either.
 */
function MetaCategory({ metaCategory, dates, readOnly, setNavigationOptions }: Props) {
  const filters = useSyncRelativeTimePeriodsToFilters({
    dates,
    additionalFilters: { metaCategory },
  });
  // Kept in a variable because the refund banner takes the same values as its period, which keeps
  // its refunds in line with the list.
  const variables = { ...getScreenVariables(filters), metaCategory };
  const [{ data, fetching }, refetch] = useQuery({ query: MetaCategoryV2QueryDocument, variables });
  // Memoized so that the options keep their identity until the group changes. It also stands
  // before the early return, as hooks must, and so the header is there while the data loads.
  useHeaderOptions(
    setNavigationOptions,
    useMemo(() => getHeader(metaCategory), [metaCategory]),
  );

  const viewer = data?.viewer;
  if (!viewer) return <ScreenLoader loading />;
  // The group is added to the filters here as well, so that the list is narrowed like the chart
  // and the totals. The figures are null during a fetch, and the refund banner is false for groups
  // that are not spending.
  return (
    <CategoryScreenInner
      filters={{ ...filters, metaCategory }}
      subject={{}}
      ownMetaCategory={metaCategory}
      chart={{
        transactionHistory: viewer.transactionHistory,
        isIncome: metaCategory === 'earned',
        metaCategory,
      }}
      figures={
        fetching ? null : { count: viewer.transactionsCount, total: viewer.transactionAmountSum }
      }
      refundBanner={
        isSpendingMetaCategory(metaCategory) && (
          <CategoryRefundBanner
            refunds={viewer.refundsByCategories}
            viewer={viewer}
            period={variables}
          />
        )
      }
      readOnly={readOnly}
      onRefresh={refetch}
    />
  );
}

/** Income, spending, or what is ignored or tax deductible: a group drawn from many categories. */
export const MetaCategoryScreenV2 = (props: Props) => (
  <MetaCategory key={`${props.metaCategory} ${props.dates?.from} ${props.dates?.to}`} {...props} />
);
