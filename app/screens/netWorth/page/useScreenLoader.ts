import { useEffect } from 'react';
import { setHideTabBar } from '~/state/stores/netWorthTab/setHideTabBar';

/**
 * Allows the user to swipe between the net worth tabs once the first one has loaded. Returns
 * `loading` unchanged.
 */
export function useScreenLoader(loading: boolean): boolean {
  useEffect(() => {
    if (!loading) setHideTabBar(false);
  }, [loading]);
  return loading;
}
