/*
 * Puts the merchant's logo and name, the watch list button and the filter button into the
 * navigation header. The screen passes in its query result, and an effect hands the header's parts
 * to `navigation.setOptions` whenever that result or the watch list entitlement changes.
 */
import { useLayoutEffect } from 'react';
import { Row, ServiceLogo, Text } from '~/component-library';
import { useWatchListEntitlements } from '~/components/watchlist/useWatchListEntitlements';
import { narrowNodeType } from '~/graphql/narrowNodeType';
import type { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { HeaderTitleRow } from '../HeaderTitleRow';
import { FilterButton } from '../filters/FilterButton';
import { WatchListHeaderButton } from '../star/WatchListHeaderButton';
import type { ServiceTransactionsListQuery } from './ServiceTransactionsList.generated';

const SHRINK = { flexShrink: 1 };

export function useServiceDetailHeader(
  navigation: ScreenProps<Route.HomeStack_ServiceTransactionsList>['navigation'],
  data: ServiceTransactionsListQuery | undefined,
): void {
  const viewer = data?.viewer;
  // If this yields no service, the title and the watch list button are left out, but the filter
  // button still appears.
  const service = narrowNodeType(data?.service, 'Service');
  const { canManageWatchListItemFromServiceScreen: canWatch } = useWatchListEntitlements();

  // A layout effect runs before the screen is painted, so the header changes together with the
  // content. The render functions below capture these values, so each one must be in the
  // dependency list or the header would keep showing old data.
  useLayoutEffect(() => {
    // Until the first response the header options stay untouched.
    if (!viewer) return;
    navigation.setOptions({
      headerTitle: () =>
        service && (
          <HeaderTitleRow gap={1.5}>
            <ServiceLogo service={service} size={24} accessibilityLabel="" />
            <Text.LabelRegular accessibilityRole="header" numberOfLines={1} style={SHRINK}>
              {service.name}
            </Text.LabelRegular>
          </HeaderTitleRow>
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
}
