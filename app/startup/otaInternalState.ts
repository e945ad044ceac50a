import { createStore } from 'zustand/vanilla';

export interface OtaInternalState {
  startCheckCallTime: Date | undefined;
  endCheckCallTime: Date | undefined;
  /** Whether a check has been requested and has not finished. */
  checkLoopRequested: boolean;
  /** Set after too many checks in a short time. There are no more checks until the app restarts. */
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
