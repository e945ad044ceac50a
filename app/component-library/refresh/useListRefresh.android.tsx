import { useMemo } from 'react';
import { RefreshControl, type RefreshControlProps } from 'react-native';

export type ListRefresh = Pick<RefreshControlProps, 'refreshing' | 'onRefresh'>;

/** For a recycling list without a header of its own: it is loaded anew when it is pulled down. */
export function useListRefresh({ refreshing, onRefresh }: ListRefresh) {
  const refreshControl = useMemo(
    () => <RefreshControl refreshing={refreshing} onRefresh={onRefresh} />,
    [refreshing, onRefresh],
  );
  return { refreshControl };
}
