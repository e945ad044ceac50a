import { allowScreenCaptureAsync, preventScreenCaptureAsync } from 'expo-screen-capture';
import type { ScreenCapture } from './types';

let reason = 0;

export const screenCapture: ScreenCapture = {
  async setForbidden(isForbidden) {
    const before = String(reason);
    // The ban belongs to the current activity and ends with it. The package passes a ban on to
    // Android only if its reason is new, so each ban gets a new one.
    try {
      if (isForbidden) await preventScreenCaptureAsync(String((reason += 1)));
    } finally {
      await allowScreenCaptureAsync(before);
    }
  },
};
