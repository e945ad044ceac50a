/*
 * Gives tests a `CardPayments` whose token methods resolve with fixed ids, without a typed card or
 * dialog.
 */
import { createFake } from '../testing/createFake';
import type { CardPayments } from './types';

export const cardPayments = createFake<CardPayments>(() => ({
  start() {},
  createToken: async () => ({ id: 'tok_visa_4242_1230_test' }),
  isGooglePaySupported: async () => true,
  createGooglePayToken: async () => ({ id: 'tok_googlepay_test' }),
}));
