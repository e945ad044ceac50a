import { type ReactElement, useMemo } from 'react';
import { RefreshControl, type RefreshControlProps } from 'react-native';

export type ListRefresh = Pick<RefreshControlProps, 'refreshing' | 'onRefresh'>;

/** For a recycling list: it is loaded anew when it is pulled down. Its header scrolls with the rows. */
export function useListRefresh({ refreshing, onRefresh }: ListRefresh, header?: ReactElement) {
  const refreshControl = useMemo(
    () => <RefreshControl refreshing={refreshing} onRefresh={onRefresh} />,
    [refreshing, onRefresh],
  );
  return { refreshControl, ...(header && { ListHeaderComponent: header }) };
}
