/*
 * Turns a sign-in failure into the text for the user and decides how it is logged. The error's
 * message is first looked up in a table of known failures. After that come network failures, and
 * then responses sent during maintenance. Whatever is left is logged as an error and gets a
 * general text.
 */
import { getAppName } from '~/config/getAppName';
import { logger } from '~/utilities/logger/logger';
import { isInMaintenanceMode } from './isInMaintenanceMode';
import { isNetworkFailure } from './isNetworkFailure';
import { HandledLoginErrorMessages as Handled, TOO_MANY_ATTEMPTS_TEXT } from './sessionConstants';

interface KnownFailure {
  /**
   * Null means that no message is shown.
   */
  text: string | null;
  /**
   * If set, the failure is logged as a warning. Without it, a known failure leaves no log entry
   * here.
   */
  isLogged?: boolean;
}

/**
 * The keys are compared with the whole error message, so a message with extra text does not match.
 */
const KNOWN_FAILURES: Record<string, KnownFailure> = {
  [Handled.CANCELLED]: { text: null },
  [Handled.ACCOUNT_NOT_EXISTS]: { text: 'Account with the provided email does not exist' },
  [Handled.INVALID_EMAIL]: { text: 'Invalid email or password', isLogged: true },
  [Handled.ACCOUNT_EXISTS]: {
    text: 'An account already exists for this email.',
    isLogged: true,
  },
  [Handled.ACCOUNT_UNVERIFIED]: {
    text: 'Cannot log into an unverified account via google.',
    isLogged: true,
  },
  [Handled.LOGIN_DISABLED]: { text: 'Temporarily unavailable.' },
  [Handled.TOO_MANY_ATTEMPTS]: { text: TOO_MANY_ATTEMPTS_TEXT },
  [Handled.LEAKED_PASSWORD]: {
    text: `We found your password on a public list of leaked information. To keep your ${getAppName()} account secure, we've sent you a password reset email.`,
  },
};

const CONNECTION: KnownFailure = {
  text: 'Request failed. Please check your internet connection',
  isLogged: true,
};

function hasMaintenanceResponse(error: unknown): boolean {
  // The `in` operator throws on values that are not objects, so the first two checks must come
  // before it.
  return (
    typeof error === 'object' &&
    error !== null &&
    'graphQLErrors' in error &&
    'response' in error &&
    isInMaintenanceMode(error.response as Response | undefined)
  );
}

/**
 * Returns the message to show after a failed sign-in. Returns null if the user canceled the sign-in
 * or the app shows the maintenance screen.
 */
export function getLoginError(error: unknown): string | null {
  const message = error instanceof Error ? error.message : String(error);
  // Object.hasOwn ignores inherited names, so a message such as "constructor" does not find a
  // member of Object.prototype.
  const known = Object.hasOwn(KNOWN_FAILURES, message)
    ? KNOWN_FAILURES[message]
    : isNetworkFailure(error)
      ? CONNECTION
      : undefined;
  if (known) {
    if (known.isLogged) logger.warn(`Login error: ${message}`, { error });
    return known.text;
  }
  if (hasMaintenanceResponse(error)) return null;
  logger.error('Unknown error while logging in', { error });
  return 'Unexpected error. Please try again later';
}
