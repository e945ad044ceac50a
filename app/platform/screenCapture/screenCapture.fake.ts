/*
 * Lets tests check calls to `setForbidden`, without blocking real screenshots.
 */
import { createFake } from '../testing/createFake';
import type { ScreenCapture } from './types';

export const screenCapture = createFake<ScreenCapture>(() => ({ setForbidden: async () => {} }));
