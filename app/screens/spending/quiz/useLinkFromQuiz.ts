/*
 * Returns a handler that logs an analytics event and then starts connecting a new account for
 * transactions, without waiting for that to finish.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { useConnectAccount } from '~/components/linking/useConnectAccount';

export function useLinkFromQuiz() {
  const { connectNewMasterAccount } = useConnectAccount();
  return (): void => {
    trackEvent('Spend Quiz Link Account');
    void connectNewMasterAccount({
      institutionConnectPurpose: 'transactions',
      shouldPromptForAnotherLink: false,
      shouldPromptForLinkedAccountUpdateFirst: true,
    });
  };
}
