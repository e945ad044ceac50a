/*
 * Replaces the data shown for the touched chart point, or clears it with null.
 */
import { useNetWorthTabStore, type NetWorthTabState } from './useNetWorthTabStore';

export const setTouchPointDisplayData = (
  touchPointDisplayData: NetWorthTabState['touchPointDisplayData'],
): void => useNetWorthTabStore.setState({ touchPointDisplayData });
