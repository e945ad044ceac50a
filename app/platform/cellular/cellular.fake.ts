/*
 * Gives tests a fixed network name without asking a device.
 */
import { createFake } from '../testing/createFake';
import type { Cellular } from './types';

export const cellular = createFake<Cellular>(() => ({ getCarrierName: async () => 'Acme Mobile' }));
