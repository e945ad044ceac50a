/*
 * Collects the unlock settings from the options, the store and the device, and sends them to
 * analytics if they differ from the last ones sent. The shared `fasterLoginTraits.current` holds
 * those last settings and also reveals a logout during the waits.
 */
import { setUserTraits } from '~/analytics/setUserTraits';
import { getStoreAsync } from '~/state/store/getStoreAsync';
import { logger } from '~/utilities/logger/logger';
import { fasterLoginTraits, type FasterLoginTraits } from './fasterLoginTraits';
import { getCurrentEnrollment } from './getCurrentEnrollment';
import { getRawSupportedAuthenticationTypes } from './getRawSupportedAuthenticationTypes';

interface Options {
  userId?: string | number;
  biometricsEnabled?: boolean;
  rememberMeEnabled?: boolean;
}

/**
 * With nothing sent yet, the left side is undefined and the result is false. The lists are
 * compared in order.
 */
const isSame = (left: FasterLoginTraits | null, right: FasterLoginTraits): boolean =>
  left?.loginFasterEnabled === right.loginFasterEnabled &&
  left.biometricsMethodEnrolled === right.biometricsMethodEnrolled &&
  left.biometricsMethodAvailable.join() === right.biometricsMethodAvailable.join();

async function sendTraits(options: Options): Promise<void> {
  // Must be read before the first `await`, or a logout during the wait would go unnoticed.
  const { current } = fasterLoginTraits;
  const { session } = (await getStoreAsync()).getState();
  const userId = options.userId ?? session.userId;
  if (!userId) return;
  // An explicit false in the options overrides a stored true.
  const isLocked = options.biometricsEnabled ?? session.touchIdEnabled;
  const isRemembered = options.rememberMeEnabled ?? session.rememberMeEnabled;
  const [kinds, enrollment] = await Promise.all([
    getRawSupportedAuthenticationTypes(),
    getCurrentEnrollment(),
  ]);
  const traits: FasterLoginTraits = {
    loginFasterEnabled: isLocked ? 'Biometrics' : isRemembered ? 'Remember Me' : 'Not Enabled',
    biometricsMethodAvailable: kinds.length ? kinds : ['NONE'],
    biometricsMethodEnrolled: enrollment,
  };
  // No `await` may come between this check and the update of `lastSent`, or two overlapping calls
  // could send the same settings twice.
  const hasUserLeft = current !== fasterLoginTraits.current;
  if (hasUserLeft || isSame(current.lastSent, traits)) return;
  setUserTraits(userId, { ...traits });
  current.lastSent = traits;
}

/**
 * Reports to analytics how the user unlocks the app. Returns immediately, and only logs a failure.
 */
export function setFasterLoginTraits(options: Options): void {
  sendTraits(options).catch((error: unknown) => {
    logger.warn('Error setting faster-login traits', { error });
  });
}
