import { useEffect } from 'react';
import { setHideTabBar } from '~/state/stores/netWorthTab/setHideTabBar';

/**
 * Lets the user swipe between the net worth tabs once `loading` is false. Despite its name,
 * `setHideTabBar` only turns swiping on or off.
 */
export function useScreenLoader(loading: boolean): boolean {
  useEffect(() => {
    if (!loading) setHideTabBar(false);
  }, [loading]);
  return loading;
}
