import type { TimeZone } from './types';

/** Browsers follow the device's time zone by themselves. */
export const timeZone: TimeZone = { hasChanged: () => false };
