/*
 * Keeps the user's reasons for signing up on the device, limited to a fixed list that `setIntents`
 * also filters by.
 */
import { array, enum as oneOf } from 'zod/mini';

import { createStore } from '../createStore';

export const SIGNUP_INTENTS = [
  'cancel',
  'lower',
  'track',
  'budget',
  'netWorth',
  'savings',
  'creditScore',
] as const;

export type SignupIntent = (typeof SIGNUP_INTENTS)[number];

/**
 * One unknown entry fails the whole array, so `parseStoredFields` then drops all stored intents.
 */
export const SIGNUP_INTENT_STORE_SCHEMA_SHAPE = { intents: array(oneOf(SIGNUP_INTENTS)) };

export const useSignupIntentStore = createStore<{ intents: SignupIntent[] }>(
  { id: 'signupIntent', persistToDeviceStorage: true, schema: SIGNUP_INTENT_STORE_SCHEMA_SHAPE },
  () => ({ intents: [] }),
);
