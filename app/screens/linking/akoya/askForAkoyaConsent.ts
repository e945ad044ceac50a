import { trackAkoyaEvent } from '~/analytics/trackAkoyaEvent';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';

/** Asks the user before the pages of a bank open. */
export const askForAkoyaConsent = (
  institutionName: string,
  onConsent: () => unknown,
): Promise<void> =>
  openModal(Route.AppModal_AkoyaLinkConsent, {
    institutionName,
    onConsent: async () => {
      trackAkoyaEvent({ action: 'flowConsentContinue' });
      // It has been answered, and must not be there when the bank's pages have been left.
      await closeAppModal(Route.AppModal_AkoyaLinkConsent);
      onConsent();
    },
  });
