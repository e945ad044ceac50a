import { type ReactElement, useMemo } from 'react';
import { RefreshControl, type RefreshControlProps } from 'react-native';

export type ListRefresh = Pick<RefreshControlProps, 'refreshing' | 'onRefresh'>;

/**
 * Returns the properties with which a list reloads when the user pulls it down. `header` appears
 * above the first row, and scrolls with the rows.
 */
export function useListRefresh({ refreshing, onRefresh }: ListRefresh, header?: ReactElement) {
  const refreshControl = useMemo(
    () => <RefreshControl refreshing={refreshing} onRefresh={onRefresh} />,
    [refreshing, onRefresh],
  );
  return { refreshControl, ...(header && { ListHeaderComponent: header }) };
}
