import type { Exchange, Operation, OperationResult } from '@urql/core';
import { filter, map, merge, pipe, share, tap } from 'wonka';
import { alertPromptToUnscramble } from '~/navigation/helpers/canNavigateIfScrambled';
import { logger } from '~/utilities/logger/logger';
import { runLater } from '~/utilities/timing/runLater';
import { getQueryName } from '../getQueryName';

/** Lets the screen that sent the mutation close before the alert opens. */
const ALERT_DELAY_MS = 100;

const isMutation = (operation: Operation): boolean => operation.kind === 'mutation';

/**
 * Blocks all mutations in demo mode (`scrambled`), which replaces real amounts with made-up ones.
 * Otherwise, the user could change real data by mistake.
 */
export const scrambledMutationBlockerExchange: Exchange =
  ({ forward }) =>
  (operations$) => {
    const shared$ = share(operations$);
    const blocked$ = pipe(
      shared$,
      filter(isMutation),
      tap((operation) => {
        logger.info('Mutation not allowed when scrambled', {
          mutationName: getQueryName(operation.query),
        });
        runLater(alertPromptToUnscramble, ALERT_DELAY_MS);
      }),
      map((operation): OperationResult => ({
        operation,
        data: undefined,
        error: undefined,
        stale: false,
        hasNext: false,
      })),
    );
    const forwarded$ = pipe(
      shared$,
      filter((operation) => !isMutation(operation)),
      forward,
    );
    return merge([forwarded$, blocked$]);
  };
