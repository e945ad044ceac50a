/*
 * Compares the phone's current time zone with the one found at the first call.
 */
import { getCalendars } from 'expo-localization';
import { DateTime } from 'luxon';
import type { TimeZone } from './types';

let zoneAtStart: string | null = null;

export const timeZone: TimeZone = {
  hasChanged() {
    const { timeZone: zone } = getCalendars()[0];
    // If no zone is known yet, the next call tries again.
    zoneAtStart ??= zone;
    if (!zone || zone === zoneAtStart) return false;
    const now = DateTime.now();
    // Compares offsets, not names: in winter, moving from Berlin to Paris gives 60 and 60, so
    // false, but London gives 0, so true.
    return now.setZone(zone).offset !== now.offset;
  },
};
