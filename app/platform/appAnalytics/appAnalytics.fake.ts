/*
 * Replaces analytics in tests with methods that by default do nothing and resolve.
 */
import { createFake } from '../testing/createFake';
import type { AppAnalytics } from './types';

export const appAnalytics = createFake<AppAnalytics>(() => ({
  logEvent: async () => {},
  setUserId: async () => {},
  initiateOnDeviceConversionMeasurement: async () => {},
}));
