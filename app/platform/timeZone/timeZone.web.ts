import type { TimeZone } from './types';

/** `hasChanged` returns false, because browsers follow the device's time zone by themselves. */
export const timeZone: TimeZone = { hasChanged: () => false };
