/*
 * Turns the route's params and the navigation object into the plain props of
 * `TransactionDetailScreen`. When a component below calls `setTransactionId`, the id goes into the
 * route's params and comes back as a prop, so the same screen loads the other transaction.
 */
import { useCallback } from 'react';
import { ScreenWrapper_Deprecated } from '~/navigation/frames/ScreenWrapper_Deprecated';
import type { AppNavigation } from '~/navigation/helpers/navigationRefs';
import { Route } from '~/navigation/helpers/Route';
import { TransactionDetailScreen } from './TransactionDetailScreen';

interface Props {
  route: { params: { transactionId: string; isIncome?: boolean; showRelated?: boolean } };
  navigation: AppNavigation;
}

export function TransactionDetailScreenWrapper({ route: { params }, navigation }: Props) {
  // Keeps the same function as long as `navigation` is the same, so that it can be a dependency of
  // hooks further down.
  const setTransactionId = useCallback(
    (transactionId: string) => navigation.setParams({ transactionId }),
    [navigation],
  );
  return (
    <ScreenWrapper_Deprecated
      type="full"
      route={Route.AppModal_TransactionDetail}
      statusBarColor="qz-component-screenNavigation-fill-primary"
    >
      <TransactionDetailScreen
        transactionId={params.transactionId}
        isIncome={params.isIncome}
        goBack={navigation.goBack}
        setNavigationOptions={navigation.setOptions}
        setNavigationParams={navigation.setParams}
        setTransactionId={setTransactionId}
      />
    </ScreenWrapper_Deprecated>
  );
}
