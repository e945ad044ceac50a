/*
 * Switches the `useEquity` setting, the one net worth tab field that is saved on the device.
 */
import { useNetWorthTabStore, type NetWorthTabState } from './useNetWorthTabStore';

export const setUseEquity = (useEquity: NetWorthTabState['useEquity']): void =>
  useNetWorthTabStore.setState({ useEquity });
