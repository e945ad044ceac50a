/*
 * Updates the finger's position on the chart, with null once there is no touch.
 */
import { useNetWorthTabStore, type NetWorthTabState } from './useNetWorthTabStore';

export const setTouchedXPosition = (touchedXPosition: NetWorthTabState['touchedXPosition']): void =>
  useNetWorthTabStore.setState({ touchedXPosition });
