import { trackEvent } from '~/analytics/trackEvent';
import type { useMasterAccountActions } from '~/components/accounts/useMasterAccountActions';
import { useConnectAccount } from '~/components/linking/useConnectAccount';
import { PLAID_APPLE_INSTITUTION_ID } from '~/models/accounts/PLAID_APPLE_INSTITUTION_ID';
import { showApplePlaidEditAccountModal } from './showApplePlaidEditAccountModal';

interface MasterAccount {
  status: string;
  institution: { name: string; plaid_institution_id?: string | null | undefined };
}

type StartAccountLinkFlow = ReturnType<typeof useMasterAccountActions>['startAccountLinkFlow'];

/** Returns a function that adds accounts from a bank that is already linked. */
export function useAddAccount(
  { status, institution }: MasterAccount,
  startAccountLinkFlow: StartAccountLinkFlow,
) {
  const { connectNewMasterAccount } = useConnectAccount();
  const { name, plaid_institution_id: plaidInstitutionId } = institution;

  return (): void => {
    trackEvent('Add Account Clicked', {
      master_account_status: status,
      institutionName: `${name} ${plaidInstitutionId ?? ''}`,
      location: 'Linked Accounts',
    });
    if (plaidInstitutionId === PLAID_APPLE_INSTITUTION_ID) {
      showApplePlaidEditAccountModal(startAccountLinkFlow);
    } else if (status === 'unsupported' || status === 'deprecated') {
      // The user cannot add accounts to a connection that is no longer supported, so create a new
      // one.
      void connectNewMasterAccount({
        institutionConnectPurpose: 'transactions',
        shouldPromptForAnotherLink: false,
      });
    } else {
      void startAccountLinkFlow({ institutionConnectPurpose: 'update_accounts' });
    }
  };
}
