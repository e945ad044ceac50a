import { allowScreenCaptureAsync, preventScreenCaptureAsync } from 'expo-screen-capture';
import type { ScreenCapture } from './types';

let reason = 0;

export const screenCapture: ScreenCapture = {
  async setForbidden(isForbidden) {
    const before = String(reason);
    // Forbids screen captures again each time, because a ban ends with the current activity. The
    // package passes a ban on to Android only if its reason is new.
    try {
      if (isForbidden) await preventScreenCaptureAsync(String((reason += 1)));
    } finally {
      await allowScreenCaptureAsync(before);
    }
  },
};
