import { externalLinks } from '~/platform/externalLinks/externalLinks';
import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';
import { logger } from '~/utilities/logger/logger';
import { showAuthenticationAlert } from './authenticationModal';
import { showAlert } from './showAlert';

/**
 * Returns the part of a URL that may be logged. Email addresses and phone numbers are personal, and
 * the part after `?` or `#` may contain a sign-in token.
 */
const describe = (url: string | null | undefined): string =>
  (url ?? '').replace(/^((?:tel|mailto|sms):).*|[?#].*/is, '$1');

/** Opens a link outside the app. If opening fails, shows an alert and does not reject. */
export async function openExternalLink(
  url: string | null | undefined,
  onOpened?: () => void,
): Promise<void> {
  try {
    if (!url) throw new Error('There is no address');
    await externalLinks.openUrl(url);
    onOpened?.();
  } catch (error) {
    logger.error('Cannot open URL', { url: describe(url), error });
    const show = getState_UNSAFE()?.session.sessionId ? showAlert : showAuthenticationAlert;
    show({ title: 'Oops', message: 'Unable to open that link' }).catch((failure: unknown) =>
      logger.error('The alert could not be shown', { error: failure }),
    );
  }
}
