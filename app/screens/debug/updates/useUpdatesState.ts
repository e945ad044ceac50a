/*
 * Connects components to two external stores, the one behind `updates` and the internal OTA state,
 * so that they render again when either store reports a change.
 */
import { useSyncExternalStore } from 'react';
import { updates } from '~/platform/updates/updates';
import { getOtaInternalState, subscribeOtaInternalState } from '~/startup/otaInternalState';

/**
 * Calls `subscribe` as a method of `updates`. Defined outside the hook because React subscribes
 * again whenever this function's identity changes.
 */
const subscribe = (listener: () => void) => updates.subscribe(listener);

export const useUpdatesState = () => useSyncExternalStore(subscribe, () => updates.getState());

export const useOtaInternalState = () =>
  useSyncExternalStore(subscribeOtaInternalState, getOtaInternalState);
