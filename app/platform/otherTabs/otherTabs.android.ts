/*
 * Fulfils the interface with methods that do nothing, so `takeTurn` resolves without waiting.
 */
import type { OtherTabs } from './types';

export const otherTabs: OtherTabs = {
  watch() {},
  follow() {},
  takeTurn: async () => {},
  endTurn() {},
};
