/*
 * Keeps the analytics services informed of who is signed in. Both the first effect and the app
 * state listener end in identifyUser, which loads the identity data and passes it to identify.
 * Rejected proofs take another path: the subscription calls handleAuthenticationError, which
 * tracks the error and, for the signed-in user, has a new token fetched.
 */
import { useEffect, useRef } from 'react';
import { messaging } from '~/platform/messaging/messaging';
import type { MessagingAuthenticationError } from '~/platform/messaging/types';
import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';
import { useRedux } from '~/state/store/useRedux';
import { logger } from '~/utilities/logger/logger';
import { useAppStateListener } from '~/utilities/react/useAppStateListener';
import { whenIdle } from '~/utilities/timing/whenIdle';
import { fetchIdentity } from './fetchIdentity';
import { identify } from './identify';
import { trackEvent } from './trackEvent';

const REIDENTIFY_AFTER_MS = 300_000;

/**
 * The messaging SDK reports this error code while it changes users. The error is not logged,
 * because the SDK recovers by itself.
 */
const CHANGING_USER = '22';

async function identifyUser(userId: string | number, failureMessage: string): Promise<void> {
  try {
    const identity = await fetchIdentity();
    // Skips a user who has signed out while the data was loading.
    if (getState_UNSAFE()?.session.userId === userId) identify(userId, identity);
  } catch (error) {
    logger.error(failureMessage, { error });
  }
}

/**
 * Gives the SDK a newly fetched token. A missing token and a failed request are only logged, so
 * the caller has no rejection to handle.
 */
async function refreshSignature(userId: string): Promise<void> {
  try {
    const { brazeWebToken } = await fetchIdentity();
    if (brazeWebToken) messaging.setSdkAuthenticationSignature(brazeWebToken);
    else logger.error('Braze token null for user', { userId });
  } catch (error) {
    logger.error('Failed to refetch Braze token', { error });
  }
}

function handleAuthenticationError(
  userId: string | number | null,
  { errorCode, reason, userId: rejectedUserId }: MessagingAuthenticationError,
): void {
  // The session's id can be a number, so 7 must become '7' to match the SDK's text. With nobody
  // signed in, the result is false.
  const isSignedInUser = userId !== null && rejectedUserId === String(userId);
  trackEvent('Braze SDK Authentication Error', {
    error_code: errorCode,
    reason,
    user_id: rejectedUserId,
    for_authenticated_user: isSignedInUser,
  });
  if (!isSignedInUser) return;
  if (String(errorCode) !== CHANGING_USER) {
    logger.error('Braze SDK authentication error', { errorCode, reason });
  }
  // CHANGING_USER only skips the log above, and the token is renewed for that code too.
  void refreshSignature(rejectedUserId);
}

/**
 * Identifies the user to the analytics services when the app starts, after signing in, and after 5
 * minutes in the background.
 */
export function useIdentifyUser(): void {
  const userId = useRedux((state) => state.session.userId);
  // A ref keeps the time across renders without causing a new one.
  const leftAt = useRef(0);

  useEffect(() => {
    if (!userId) return undefined;
    // React uses the return value of whenIdle as the effect's cleanup when the user changes or the
    // component unmounts.
    return whenIdle(() => void identifyUser(userId, 'Failed to identify user'));
  }, [userId]);

  useAppStateListener((state) => {
    if (state === 'background') leftAt.current = Date.now();
    if (state !== 'active' || !userId) return;
    if (Date.now() - leftAt.current > REIDENTIFY_AFTER_MS) {
      void identifyUser(userId, 'Failed to identify user on foreground');
    }
  });

  // Subscribes again when userId changes, because the callback would otherwise keep comparing
  // errors with the previous user.
  useEffect(
    () =>
      messaging.subscribeToAuthenticationErrors((error) =>
        handleAuthenticationError(userId, error),
      ),
    [userId],
  );
}
