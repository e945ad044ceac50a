import { getTestDevice } from '../testing/testDevice';
import { playUpdates } from './playUpdates.web';
import { reloadApp } from './reloadApp.web';
import type { Updates } from './types';
import { withoutUpdates } from './withoutUpdates';

/** A browser takes no updates, unless a test plays a device that does. */
export const updates: Updates = getTestDevice().updates
  ? playUpdates()
  : { ...withoutUpdates, reload: reloadApp };
