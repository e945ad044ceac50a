/*
 * Records nothing. `startSpan` returns the span's name as its id, which makes ids predictable in
 * tests.
 */
import { createFake } from '../testing/createFake';
import type { Monitoring } from './types';

export const monitoring = createFake<Monitoring>(() => ({
  start() {},
  setUser() {},
  addAction() {},
  startResource() {},
  stopResource() {},
  addFeatureFlagEvaluation() {},
  startSpan: async (name) => name,
  finishSpan: async () => {},
  startViewTracking() {},
  getGraphQLHeaders: () => ({}),
}));
