import { trackAkoyaEvent } from '~/analytics/trackAkoyaEvent';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';

/** Asks for the user's consent before a bank's own pages open. */
export const askForAkoyaConsent = (
  institutionName: string,
  onConsent: () => unknown,
): Promise<void> =>
  openModal(Route.AppModal_AkoyaLinkConsent, {
    institutionName,
    onConsent: async () => {
      trackAkoyaEvent({ action: 'flowConsentContinue' });
      // Closes this consent question first. Otherwise, it would still be open when the user returns
      // from the bank's pages.
      await closeAppModal(Route.AppModal_AkoyaLinkConsent);
      onConsent();
    },
  });
