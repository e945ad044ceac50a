import { trackEvent } from '~/analytics/trackEvent';
import type { LinkedMasterAccount } from '~/components/linking/ConnectAccountOptions';
import { useMasterAccountMessaging } from '~/components/linking/useMasterAccountMessaging';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { handleMutationError } from '~/graphql/handleMutationError';
import type { InstitutionConnectPurpose } from '~/graphql/schema.generated';
import { unlinkMasterAccount } from '~/mutations/accounts/unlinkMasterAccount';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { getHideAccountsOptions } from './getHideAccountsOptions';
import { getLinkPurpose } from './getLinkPurpose';
import { showUnlinkAlert } from './showUnlinkAlert';
import { UseMasterAccountActions_MasterAccountFragmentDoc as masterAccountDocument } from './UseMasterAccountActions.generated';
import { useUpdateMasterAccount } from './useUpdateMasterAccount';

interface TrackedInstitution {
  name: string;
  plaid_institution_id?: string | null | undefined;
}

/**
 * Returns a bank's name for analytics. Adds the bank's id, because several banks can have the same
 * name.
 */
const getInstitutionTrackingName = ({
  name,
  plaid_institution_id: id,
}: TrackedInstitution): string => (id ? `${name} ${id}` : name);

interface Options {
  masterAccount: FragmentType<typeof masterAccountDocument>;
  /** The number of accounts in the connection. Null if the caller does not know it. */
  numberOfAccounts: number | null;
  onLoading?: ((isLoading: boolean) => void) | undefined;
  /**
   * Called after the bank has been linked again. Unlinking needs no callback, because the cache
   * removes the connection from all lists.
   */
  onSuccess?: ((linked: LinkedMasterAccount) => void) | undefined;
}

interface LinkFlowOptions {
  institutionConnectPurpose?: InstitutionConnectPurpose | undefined;
}

/**
 * The statuses of connections that will never deliver data again. When the user dismisses the
 * warning, the app offers to hide the accounts.
 */
const UNREPAIRABLE_STATUSES = ['unsupported', 'migrated'];

/** Returns the actions for a bank connection: link it again, unlink it, or dismiss its warning. */
export function useMasterAccountActions(options: Options) {
  const { numberOfAccounts, onLoading, onSuccess } = options;
  const masterAccount = getFragment(masterAccountDocument, options.masterAccount);
  const { id, status, institution, newInstitution } = masterAccount;
  const action = useMasterAccountMessaging({ masterAccount })?.action;
  const updateMasterAccount = useUpdateMasterAccount(masterAccount);

  async function startAccountLinkFlow(flow: LinkFlowOptions = {}): Promise<void> {
    const institutionConnectPurpose = getLinkPurpose(action, flow.institutionConnectPurpose);
    try {
      await updateMasterAccount({ institutionConnectPurpose, onLoading, onSuccess });
    } catch (error) {
      handleMutationError(error);
      return;
    }
    if (action === 're-link') {
      const institutionName = getInstitutionTrackingName(institution);
      trackEvent('Fix Connection Button Pressed', { institutionName });
    } else if (action === 'migration-link') {
      const institutionName = newInstitution?.name
        ? getInstitutionTrackingName(newInstitution)
        : 'Unknown';
      trackEvent('Migrate Connection Button Pressed', { institutionName });
    }
  }

  async function unlink(masterAccountId: string): Promise<void> {
    onLoading?.(true);
    try {
      await unlinkMasterAccount({ id: masterAccountId });
    } catch (error) {
      handleMutationError(error);
    } finally {
      onLoading?.(false);
    }
  }

  return {
    startAccountLinkFlow,
    onUnlinkMasterAccount: (): void => showUnlinkAlert(() => unlink(id)),
    onMasterAccountMessageDismissed: (): void =>
      void openModal(Route.AppModal_DismissAccount, {
        masterAccountId: id,
        institutionName: institution.name,
        institutionUrl: institution.url,
        unlinkMasterAccount: unlink,
        ...(UNREPAIRABLE_STATUSES.includes(status) && {
          screenTitle: 'Hide accounts from Dashboard?',
          dismissOptions: getHideAccountsOptions(id, numberOfAccounts),
        }),
      }),
  };
}
