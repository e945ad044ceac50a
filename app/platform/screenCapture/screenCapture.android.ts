import { allowScreenCaptureAsync, preventScreenCaptureAsync } from 'expo-screen-capture';
import type { ScreenCapture } from './types';

let reason = 0;

export const screenCapture: ScreenCapture = {
  async setForbidden(isForbidden) {
    const before = String(reason);
    // Forbids screen captures at each call, because Android may have created a new activity, which
    // allows them. Uses a new `reason` each time, because the package ignores a repeated one.
    try {
      if (isForbidden) await preventScreenCaptureAsync(String((reason += 1)));
    } finally {
      await allowScreenCaptureAsync(before);
    }
  },
};
