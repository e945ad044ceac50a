import { allowScreenCaptureAsync, preventScreenCaptureAsync } from 'expo-screen-capture';
import type { ScreenCapture } from './types';

let reason = 0;

export const screenCapture: ScreenCapture = {
  async setForbidden(isForbidden) {
    const before = String(reason);
    // Forbids screen captures again at each call, because Android allows them when it creates a new
    // activity. The package ignores a `reason` that is already in use, so each call needs a new
    // one.
    try {
      if (isForbidden) await preventScreenCaptureAsync(String((reason += 1)));
    } finally {
      await allowScreenCaptureAsync(before);
    }
  },
};
