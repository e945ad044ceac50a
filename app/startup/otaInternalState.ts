import { createStore } from 'zustand/vanilla';

export interface OtaInternalState {
  startCheckCallTime: Date | undefined;
  endCheckCallTime: Date | undefined;
  /** Whether a check for updates has been requested and has not finished. */
  checkLoopRequested: boolean;
  /**
   * True after too many checks for updates in a short time. The app does not check again until it
   * restarts.
   */
  forceHalt: boolean;
}

export const {
  getState: getOtaInternalState,
  setState: setOtaInternalState,
  subscribe: subscribeOtaInternalState,
} = createStore<OtaInternalState>(() => ({
  startCheckCallTime: undefined,
  endCheckCallTime: undefined,
  checkLoopRequested: false,
  forceHalt: false,
}));
