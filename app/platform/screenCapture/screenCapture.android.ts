import { allowScreenCaptureAsync, preventScreenCaptureAsync } from 'expo-screen-capture';
import type { ScreenCapture } from './types';

let reason = 0;

export const screenCapture: ScreenCapture = {
  async setForbidden(isForbidden) {
    const before = String(reason);
    // The ban is its activity's, and ends with it. The kit passes on a reason that is new to it.
    try {
      if (isForbidden) await preventScreenCaptureAsync(String((reason += 1)));
    } finally {
      await allowScreenCaptureAsync(before);
    }
  },
};
