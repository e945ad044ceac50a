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
 * Opens a link that the service has just returned. By then, the user's press is too long ago, so a
 * browser may block the new window. In that case, an alert offers a button that opens the link.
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
