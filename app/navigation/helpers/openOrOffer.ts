import { externalLinks } from '~/platform/externalLinks/externalLinks';
import { openExternalLink } from './openExternalLink';
import { showAlert } from './showAlert';

interface Offer {
  title: string;
  message: string;
  /** Of the button that opens it. */
  label: string;
}

/** For an address that came with an answer: browsers block a window that no press opened. */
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
