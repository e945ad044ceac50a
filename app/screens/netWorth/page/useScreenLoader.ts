import { useEffect } from 'react';
import { setHideTabBar } from '~/state/stores/netWorthTab/setHideTabBar';

/** Allows swiping between the tabs once the first tab has loaded. Returns `loading`. */
export function useScreenLoader(loading: boolean): boolean {
  useEffect(() => {
    if (!loading) setHideTabBar(false);
  }, [loading]);
  return loading;
}
