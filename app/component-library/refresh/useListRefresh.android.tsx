import { type ReactElement, useMemo } from 'react';
import { RefreshControl, type RefreshControlProps } from 'react-native';

export type ListRefresh = Pick<RefreshControlProps, 'refreshing' | 'onRefresh'>;

/**
 * Lets the user refresh a list by pulling it down. Pass the returned properties to the list. They
 * include the `header`, which appears above the first row.
 */
export function useListRefresh({ refreshing, onRefresh }: ListRefresh, header?: ReactElement) {
  const refreshControl = useMemo(
    () => <RefreshControl refreshing={refreshing} onRefresh={onRefresh} />,
    [refreshing, onRefresh],
  );
  return { refreshControl, ...(header && { ListHeaderComponent: header }) };
}
