import type { TimeZone } from './types';

/** Browsers follow the device. */
export const timeZone: TimeZone = { hasChanged: () => false };
