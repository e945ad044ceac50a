import { logger } from '~/utilities/logger/logger';
import { showAlert } from './showAlert';

/** Follows any link; of one whose tab `isOpen` it does all else. What links can open loads with the first of them. */
export function openLink(url: string, isOpen = false): void {
  import('~/navigation/links/openLink')
    .then((links) => links.openLink(url, isOpen))
    .catch((error: unknown) => {
      logger.error('A link could not be opened', { error });
      void showAlert({ title: 'Oops', message: 'Unable to open that link' });
    });
}
