import { createStore } from 'zustand/vanilla';

export interface OtaInternalState {
  startCheckCallTime: Date | undefined;
  endCheckCallTime: Date | undefined;
  /** A check has been asked for and has not ended. */
  checkLoopRequested: boolean;
  /** Too many checks came in too short a time: there is none until the next start. */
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
