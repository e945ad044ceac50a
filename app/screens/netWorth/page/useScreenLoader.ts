import { useEffect } from 'react';
import { setHideTabBar } from '~/state/stores/netWorthTab/setHideTabBar';

/**
 * Lets the user swipe between the net worth tabs once `loading` is false. Despite its name,
 * `hideTabBar` only disables swiping. Returns `loading` unchanged.
 */
export function useScreenLoader(loading: boolean): boolean {
  useEffect(() => {
    if (!loading) setHideTabBar(false);
  }, [loading]);
  return loading;
}
