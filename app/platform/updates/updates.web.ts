import { getTestDevice } from '../testing/testDevice';
import { simulateUpdates } from './simulateUpdates.web';
import { reloadApp } from './reloadApp.web';
import type { Updates } from './types';
import { withoutUpdates } from './withoutUpdates';

/** Supports no updates, unless a test simulates a device that does. */
export const updates: Updates = getTestDevice().updates
  ? simulateUpdates()
  : { ...withoutUpdates, reload: reloadApp };
