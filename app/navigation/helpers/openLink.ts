import { logger } from '~/utilities/logger/logger';
import { showAlert } from './showAlert';

/**
 * Loads the code for links, which is large, and follows the link. Set `isOpen` if the link's home
 * tab is already open, so that it is not selected again.
 */
export function openLink(url: string, isOpen = false): void {
  import('~/navigation/links/openLink')
    .then((links) => links.openLink(url, isOpen))
    .catch((error: unknown) => {
      logger.error('A link could not be opened', { error });
      void showAlert({ title: 'Oops', message: 'Unable to open that link' });
    });
}
