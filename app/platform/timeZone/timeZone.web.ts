import type { TimeZone } from './types';

/** Returns false, because browsers follow the device's time zone themselves. */
export const timeZone: TimeZone = { hasChanged: () => false };
