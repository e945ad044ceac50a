/*
 * Takes the network name from the test device's settings.
 */
import { getTestDevice } from '../testing/testDevice';
import type { Cellular } from './types';

export const cellular: Cellular = { getCarrierName: async () => getTestDevice().carrier ?? null };
