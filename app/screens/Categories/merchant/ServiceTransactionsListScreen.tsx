/*
 * Shows the transactions of one merchant with a chart and totals. The time filters shape the
 * query, and its answer feeds both the navigation header and the shared category screen. The
 * route's service id is used for the query and the list, while the header waits for the loaded
 * service.
 */
import { useLayoutEffect } from 'react';
import { Row, ScreenLoader, ServiceLogo, Text } from '~/component-library';
import { CategoryScreenInner } from '~/components/categoryScreen/CategoryScreenInner';
import { getScreenVariables } from '~/components/categoryScreen/getScreenVariables';
import { FilterButton } from '~/components/transactions/filters/FilterButton';
import { useSyncRelativeTimePeriodsToFilters } from '~/components/transactions/filters/useSyncRelativeTimePeriodsToFilters';
import { getWatchListItemHeadPreviewVariables } from '~/components/watchlist/star/getWatchListItemHeadPreviewVariables';
import { WatchListHeaderButton } from '~/components/watchlist/star/WatchListHeaderButton';
import { useWatchListEntitlements } from '~/components/watchlist/useWatchListEntitlements';
import { narrowNodeType } from '~/graphql/narrowNodeType';
import { useQuery } from '~/graphql/useQuery';
import type { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { ServiceTransactionsListDocument } from './ServiceTransactionsList.generated';

/**
 * Lets a long name give way within the 200 wide title, so that it is cut to one line beside the
 * logo.
 */
const SHRINK = { flexShrink: 1 };

function Merchant({ route, navigation }: ScreenProps<Route.HomeStack_ServiceTransactionsList>) {
  const { serviceId } = route.params;
  const filters = useSyncRelativeTimePeriodsToFilters();
  // The filters are part of the variables, so a change of period or filter asks for new data. The
  // last spread adds what the star button's fragment needs.
  const [{ data, fetching }, refetch] = useQuery({
    query: ServiceTransactionsListDocument,
    variables: {
      serviceId,
      ...getScreenVariables(filters),
      ...getWatchListItemHeadPreviewVariables({ serviceId }),
    },
  });
  const viewer = data?.viewer;
  // The service comes back as a general node and has to be narrowed before its name can be read.
  const service = narrowNodeType(data?.service, 'Service');
  const { canManageWatchListItemFromServiceScreen: canWatch } = useWatchListEntitlements();

  // The header depends on loaded data, so it is set from here and again when that data or the
  // right to watch changes. As a layout effect it is in place before the paint.
  useLayoutEffect(() => {
    if (!viewer) return;
    navigation.setOptions({
      // Without a matching service the title stays empty, and the filter button remains.
      headerTitle: () =>
        service && (
          <Row alignItems="center" gap={1.5} maxWidth={200}>
            <ServiceLogo service={service} size={24} accessibilityLabel="" />
            <Text.LabelRegular accessibilityRole="header" numberOfLines={1} style={SHRINK}>
              {service.name}
            </Text.LabelRegular>
          </Row>
        ),
      headerRight: () => (
        <Row alignItems="center" gap={0.5}>
          {service && canWatch && (
            <WatchListHeaderButton
              viewerFragment={viewer}
              serviceId={service.id}
              label={service.name}
            />
          )}
          <FilterButton screenName="service" />
        </Row>
      ),
    });
  }, [navigation, viewer, service, canWatch]);

  // The loader stands in just while there is no viewer. During a later fetch that still has one,
  // the screen stays and its figures are null, so that old totals are not shown for new filters.
  if (!viewer) return <ScreenLoader loading />;
  return (
    <CategoryScreenInner
      filters={filters}
      subject={{ serviceIds: [serviceId] }}
      chart={{ transactionHistory: viewer.transactionHistory }}
      figures={
        fetching ? null : { count: viewer.transactionsCount, total: viewer.transactionAmountSum }
      }
      onRefresh={refetch}
    />
  );
}

/**
 * The key remounts the screen for another service, so no hook state carries over from the last
 * one.
 */
export const ServiceTransactionsListScreen = (
  props: ScreenProps<Route.HomeStack_ServiceTransactionsList>,
) => <Merchant key={props.route.params.serviceId} {...props} />;
