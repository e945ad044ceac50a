import type { Exchange } from '@urql/core';
import { pipe, tap } from 'wonka';
import { getSecureAPIUrl } from '~/config/getSecureAPIUrl';
import { getQueryName } from '../getQueryName';
import { SECURE_MUTATION_OPERATION_NAMES } from '../SECURE_MUTATION_OPERATION_NAMES';

export const secureMutationUrlExchange: Exchange =
  ({ forward }) =>
  (operations$) =>
    pipe(
      operations$,
      tap((operation) => {
        if (operation.kind !== 'mutation') return;
        if (SECURE_MUTATION_OPERATION_NAMES.has(getQueryName(operation.query) ?? '')) {
          operation.context.url = getSecureAPIUrl('graphql');
        }
      }),
      forward,
    );
