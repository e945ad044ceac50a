import { useEffect } from 'react';
import { setHideTabBar } from '~/state/stores/netWorthTab/setHideTabBar';

/** The tabs can be swiped once the first of them has something to show. */
export function useScreenLoader(loading: boolean): boolean {
  useEffect(() => {
    if (!loading) setHideTabBar(false);
  }, [loading]);
  return loading;
}
