/*
 * Resolves without blocking anything, whatever value `isForbidden` has.
 */
import type { ScreenCapture } from './types';

export const screenCapture: ScreenCapture = { setForbidden: async () => {} };
