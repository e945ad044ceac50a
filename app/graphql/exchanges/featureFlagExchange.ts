/*
 * Hands the operation and data of each result to the feature flag tracking as the result passes
 * by.
 */
import type { Exchange } from '@urql/core';
import { pipe, tap } from 'wonka';
import { logger } from '~/utilities/logger/logger';
import { trackFeatureFlagsFromQuery } from './trackFeatureFlagsFromQuery';

export const featureFlagExchange: Exchange =
  ({ forward }) =>
  (operations$) =>
    pipe(
      forward(operations$),
      tap(({ operation, data }) => {
        // An error thrown inside `tap` would keep the result from reaching its caller.
        try {
          trackFeatureFlagsFromQuery(operation, data);
        } catch (error) {
          logger.error('Error tracking feature flags', { error });
        }
      }),
    );
