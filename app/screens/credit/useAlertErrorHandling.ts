/*
 * Turns a failure of unknown shape into an alert with at most one button, and records the view in
 * analytics. The hook takes the options first and returns the handler, which reads a code and a
 * message from the error, picks the button and shows the alert. The lockout variant presets the
 * options so that the sole way on is to leave the flow.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { BUREAU_SUPPORT_NUMBER } from '~/config/creditPhoneNumbers';
import type { AlertButton } from '~/navigation/helpers/alertParams';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import type { Route } from '~/navigation/helpers/Route';
import { showAlert } from '~/navigation/helpers/showAlert';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { useModalEntry } from '~/navigation/helpers/useCloseModal';

export const UNEXPECTED_ERROR = 'We encountered an unexpected error.';

interface Options {
  supportPhoneNumber?: string | null | undefined;
  canTryAgain?: boolean;
  canContactSupport?: boolean;
  canClose?: boolean;
  title?: string;
  tryAgainButtonText?: string;
  defaultMessage?: string;
  /** Called whenever the alert closes, whether by a button or not. */
  onCloseAlert?: () => void;
  onTryAgain?: () => unknown;
  onBail?: () => unknown;
}

/**
 * The first match wins: support, then exit, then retry. Support needs a phone number, so a code
 * with CONTACT_SUPPORT but no number falls through to the other choices. A null result means an
 * alert without buttons.
 */
function chooseButton(code: string, options: Options): AlertButton | null {
  const { supportPhoneNumber, canContactSupport, canTryAgain = true, onTryAgain, onBail } = options;
  if ((canContactSupport || code.includes('CONTACT_SUPPORT')) && supportPhoneNumber) {
    return {
      text: '📞   Contact Support',
      onPress: () => void openExternalLink(`tel:${supportPhoneNumber}`),
    };
  }
  if (onBail) return { text: 'Exit', onPress: onBail };
  if (!canTryAgain) return null;
  return { text: options.tryAgainButtonText ?? 'Try Again', onPress: () => onTryAgain?.() };
}

/**
 * Returns a function that shows an alert. For an `Error`, the alert contains only the default
 * message. To show another text, pass an object with `code` and `message`.
 */
export const useAlertErrorHandling =
  (options: Options = {}) =>
  (error: unknown): void => {
    const { title = 'Hmm...', canClose = true, defaultMessage = UNEXPECTED_ERROR } = options;
    // The fallback object lets null and undefined be passed as errors. A thrown string has neither
    // field, so it gives NO_CODE and the default message.
    const given = (error ?? {}) as { code?: string | null; message?: string | null };
    // Converted to a string because chooseButton searches it with includes, which a numeric code
    // would lack.
    const code = String(given.code ?? 'NO_CODE');
    // An empty message also falls back to the default, since || treats it as missing. The code of
    // an Error is still used, even though its message is not.
    const message = (!(error instanceof Error) && given.message) || defaultMessage;
    trackEvent('Credit Scores User viewed Credit Error Screen', { code, message });
    const button = chooseButton(code, options);
    void showAlert({
      title,
      message,
      canClose,
      onDismiss: options.onCloseAlert,
      buttons: button ? [{ ...button, variant: 'primary' }] : [],
    });
  };

/**
 * No support number is passed, so chooseButton reaches onBail whatever the code is, and the button
 * is Exit. The modal's key is read during render, because a hook can't be called later from the
 * button press.
 */
export function useLockoutAlertHandling({ routeNameToClose }: { routeNameToClose: Route }) {
  const key = useModalEntry()?.key;
  return useAlertErrorHandling({
    title: 'We couldn’t verify your information',
    canClose: false,
    defaultMessage: `You’ve reached the maximum number of attempts allowed, but you can try again in 72 hours.\n\nNeed Help? Call ${BUREAU_SUPPORT_NUMBER.display}`,
    onBail: () => closeAppModal(routeNameToClose, key),
  });
}
