import { logger } from '~/utilities/logger/logger';
import { showAlert } from './showAlert';

/**
 * Follows any link. If `isOpen`, the app already shows the link's home tab and does not switch to
 * it again. The code for links is large, so it loads with the first link.
 */
export function openLink(url: string, isOpen = false): void {
  import('~/navigation/links/openLink')
    .then((links) => links.openLink(url, isOpen))
    .catch((error: unknown) => {
      logger.error('A link could not be opened', { error });
      void showAlert({ title: 'Oops', message: 'Unable to open that link' });
    });
}
