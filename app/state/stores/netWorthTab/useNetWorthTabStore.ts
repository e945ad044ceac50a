/*
 * Holds the state of the net worth tab: the chart touch, the tab bar's visibility and the
 * `useEquity` choice. Only that choice survives a restart.
 */
import { boolean } from 'zod/mini';

import { createStore } from '../createStore';

export interface TouchPointDisplayData {
  date: string;
  total?: number | undefined;
  groups: readonly { label: string; value: number; stackOrder: number; color?: string }[];
  chartTopPosition: number;
}

export interface NetWorthTabState {
  hideTabBar: boolean;
  /** The finger's horizontal position on the chart in px, or null without a touch. */
  touchedXPosition: number | null;
  touchPointDisplayData: TouchPointDisplayData | null;
  useEquity: boolean;
}

/**
 * A field is saved only if it is listed here. The others start from their defaults again.
 */
export const NET_WORTH_TAB_SCHEMA_SHAPE = { useEquity: boolean() };

/**
 * A change to nothing but the two redacted fields logs nothing, because `logChanges` skips empty
 * lists.
 */
export const useNetWorthTabStore = createStore<NetWorthTabState>(
  {
    id: 'netWorthTab',
    persistToDeviceStorage: 'partial',
    schema: NET_WORTH_TAB_SCHEMA_SHAPE,
    redactFromLogging: ['touchedXPosition', 'touchPointDisplayData'],
  },
  () => ({
    hideTabBar: true,
    touchedXPosition: null,
    touchPointDisplayData: null,
    useEquity: false,
  }),
);
