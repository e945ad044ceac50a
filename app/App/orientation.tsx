/*
 * Holds a landscape flag that is not saved on the device, so it is false again after each start.
 * Components follow it through the hook, while the setter also works outside React.
 */
import type { ReactNode } from 'react';
import { createStore } from '~/state/stores/createStore';

const useOrientationStore = createStore(
  { id: 'orientation', persistToDeviceStorage: false },
  () => ({ hasLandscapeEnabled: false }),
);

export const useHasLandscapeEnabled = (): boolean =>
  useOrientationStore((state) => state.hasLandscapeEnabled);

export const setHasLandscapeEnabled = (hasLandscapeEnabled: boolean): void =>
  useOrientationStore.setState({ hasLandscapeEnabled });

/** Ignores `hasLandscapeEnabled`, because the Android manifest always keeps the app upright. */
export const OrientationProvider = ({ children }: { children: ReactNode }) => children;
