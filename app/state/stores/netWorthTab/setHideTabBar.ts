/*
 * Shows or hides the tab bar through the net worth tab store, leaving its other fields unchanged.
 */
import { useNetWorthTabStore, type NetWorthTabState } from './useNetWorthTabStore';

export const setHideTabBar = (hideTabBar: NetWorthTabState['hideTabBar']): void =>
  useNetWorthTabStore.setState({ hideTabBar });
