import { externalLinks } from '~/platform/externalLinks/externalLinks';
import { openExternalLink } from './openExternalLink';
import { showAlert } from './showAlert';

interface Offer {
  title: string;
  message: string;
  /** The text of the button that opens the link. */
  label: string;
}

/**
 * Opens a link that came with a response. Browsers block a window that opens without a press, so an
 * alert then offers a button for it.
 */
export const openOrOffer = (url: string, { title, message, label }: Offer): Promise<void> =>
  externalLinks.openUrl(url).catch(async () => {
    await showAlert({
      title,
      message,
      buttons: [
        {
          text: label,
          variant: 'primary',
          shouldWait: false,
          onPress: () => openExternalLink(url),
        },
      ],
    });
  });
