/*
 * Shows the transactions of one merchant. One query supplies the header, the history and the
 * totals, while `CategoryScreenInner` gets the merchant's id as its subject and lists the rows.
 * The filters feed both the query variables and the shared content, so the totals and the list
 * follow the same selection.
 */
import { ScreenLoader } from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import type { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { useSyncRelativeTimePeriodsToFilters } from '../filters/useSyncRelativeTimePeriodsToFilters';
import { getWatchListItemHeadPreviewVariables } from '../star/getWatchListItemHeadPreviewVariables';
import { CategoryScreenInner } from '../page/CategoryScreenInner';
import { useScreenVariables } from '../page/useScreenVariables';
import { ServiceTransactionsListDocument } from './ServiceTransactionsList.generated';
import { useServiceDetailHeader } from './useServiceDetailHeader';

function Merchant({ route, navigation }: ScreenProps<Route.HomeStack_ServiceTransactionsList>) {
  const { serviceId } = route.params;
  const filters = useSyncRelativeTimePeriodsToFilters();
  const [{ data, previousData, fetching, error }, refetch] = useQuery({
    query: ServiceTransactionsListDocument,
    variables: {
      serviceId,
      ...useScreenVariables(filters),
      ...getWatchListItemHeadPreviewVariables({ serviceId }),
    },
    isEssential: true,
  });
  // While another period loads, the merchant and its history stay visible. Only the totals are
  // hidden.
  const latest = data ?? previousData;
  const viewer = latest?.viewer;
  // Hooks must run in the same order on each render, so this stays above the early return. It
  // receives `latest`, which keeps the title in place while another period loads.
  useServiceDetailHeader(navigation, latest);

  if (!viewer) return <ScreenLoader loading />;
  return (
    <CategoryScreenInner
      filters={filters}
      subject={{ serviceIds: [serviceId] }}
      chart={{ transactionHistory: viewer.transactionHistory }}
      figures={
        fetching ? null : { count: viewer.transactionsCount, total: viewer.transactionAmountSum }
      }
      figuresError={error}
      onRefresh={refetch}
    />
  );
}

/**
 * The key remounts the screen for a different merchant. Without it, `previousData` could show one
 * merchant's name and history under another's id.
 */
export const ServiceTransactionsListScreen = (
  props: ScreenProps<Route.HomeStack_ServiceTransactionsList>,
) => <Merchant key={props.route.params.serviceId} {...props} />;
