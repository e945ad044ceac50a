/*
 * Shows an alert whose buttons start the account link flow or open a help article. The caller
 * supplies the flow, so the alert needs to know nothing about the connection being updated.
 * useAddAccount shows it for the Apple institution instead of starting the flow directly.
 */
import { trackPlaidEvent } from '~/analytics/trackPlaidEvent';
import type { InstitutionConnectPurpose } from '~/graphql/schema.generated';
import { HELP_ARTICLES } from '~/models/help/HELP_ARTICLES';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { showAlert } from '~/navigation/helpers/showAlert';

type StartAccountLinkFlow = (options: {
  institutionConnectPurpose: InstitutionConnectPurpose;
}) => Promise<void>;

/**
 * Explains how to share another Apple account with this app in the device’s settings. Only shared
 * accounts appear in the window for linking banks.
 */
export const showApplePlaidEditAccountModal = (startAccountLinkFlow: StartAccountLinkFlow): void =>
  void showAlert({
    title: 'Add Apple Account',
    message:
      'In order to add an additional Apple account to Velmor Money, you must enable permissions through Settings > Apps > Velmor Money > Wallet on your device. Then, launch the Plaid link below to synchronize the accounts:',
    canClose: true,
    buttons: [
      {
        text: 'Plaid Link',
        variant: 'primary',
        // The flow waits for this press, which gives the user time to enable the permissions in
        // the device’s settings first. Returning the promise lets whoever calls onPress wait for
        // the flow.
        onPress: () => {
          trackPlaidEvent('Apple Card via Plaid Update Flow Launched');
          return startAccountLinkFlow({ institutionConnectPurpose: 'update_accounts' });
        },
      },
      {
        text: 'Learn More',
        variant: 'secondary',
        iconRight: 'exit',
        onPress: () =>
          openModal(Route.HelpArticleWebView, {
            helpArticleId: HELP_ARTICLES.AppleCardPlaidMigration,
          }),
      },
    ],
  });
