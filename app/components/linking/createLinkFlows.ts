/*
 * Guards both link functions with one shared lock, `openSession`, so a new link and an update
 * cannot run at the same time. A run takes the lock before its code loads, and whichever of
 * `onSuccess`, `onError` or `onExit` comes first releases it.
 */
import { crashReports } from '~/platform/crashReports/crashReports';
import { logger } from '~/utilities/logger/logger';
import type { LinkCallbacks, NewLinkOptions, PlaidLinkFlows, UpdateLinkOptions } from './linkTypes';

type Callback<Args extends unknown[]> = (...args: Args) => void;

interface Success<Args extends unknown[]> {
  onSuccess: Callback<Args>;
}

/**
 * Creates the functions that link a new bank and update an existing connection. Their code loads on
 * first use, so it does not slow down the app's start.
 */
export function createLinkFlows(): PlaidLinkFlows {
  // Lives in this closure, so two calls of `createLinkFlows` would have separate locks.
  // `PlaidLinkProvider` therefore keeps one result in its state.
  let openSession: object | null = null;

  const oneAtATime =
    <Args extends unknown[], Options extends LinkCallbacks>(
      run: (options: Options & Success<Args>) => Promise<void>,
    ) =>
    async (options: Options & Success<Args>): Promise<void> => {
      if (openSession) {
        crashReports.captureMessage(
          'PlaidLink is busy. Returning to prevent PlaidLink from opening multiple times.',
        );
        options.onBusy?.();
        return;
      }
      // Serves only as an identity. An object equals nothing but itself, so a late callback of an
      // earlier session cannot release the lock of a newer one.
      const session = {};
      openSession = session;
      const ending =
        <CallbackArgs extends unknown[]>(callback: Callback<CallbackArgs>) =>
        (...args: CallbackArgs): void => {
          try {
            callback(...args);
          } finally {
            // Keeps `openSession` if the callback has already opened the next window.
            if (openSession === session) openSession = null;
          }
        };
      const onError = ending(options.onError);
      const onExit = ending(options.onExit);
      try {
        await run({ ...options, onSuccess: ending(options.onSuccess), onError, onExit });
      } catch (error) {
        logger.error('The bank link could not be started', { error });
        // Both callbacks run after a failed start, so a caller that listens only for the exit also
        // learns that the attempt is over.
        onError({ errorType: 'unknown', error });
        onExit({ exitContext: 'error' });
      }
    };

  return {
    createNewLink: oneAtATime<[{ id: string }], NewLinkOptions>(async (options) =>
      (await import('./runNewLink')).runNewLink(options),
    ),
    createUpdateLink: oneAtATime<[], UpdateLinkOptions>(async (options) =>
      (await import('./runUpdateLink')).runUpdateLink(options),
    ),
  };
}
