import { reloadApp } from './reloadApp.web';
import type { Updates } from './types';
import { withoutUpdates } from './withoutUpdates';

export const updates: Updates = { ...withoutUpdates, reload: reloadApp };
