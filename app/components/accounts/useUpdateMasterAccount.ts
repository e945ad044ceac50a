import type { UpdateMasterAccountOptions } from '~/components/linking/ConnectAccountOptions';
import { useConnectAccount } from '~/components/linking/useConnectAccount';
import type { UseMasterAccountActions_MasterAccountFragment as MasterAccount } from './UseMasterAccountActions.generated';
import { useUpdateAkoyaLink } from './useUpdateAkoyaLink';

/** Starts the link flow that fits how the connection was made. */
export function useUpdateMasterAccount(masterAccount: MasterAccount) {
  const { updateMasterAccount } = useConnectAccount();
  const updateAkoyaLink = useUpdateAkoyaLink();

  return async (options: UpdateMasterAccountOptions): Promise<void> => {
    if (masterAccount.source === 'akoya') {
      const { institutionConnectPurpose, onSuccess, onLoading, onError } = options;
      await updateAkoyaLink({
        institutionConnectPurpose,
        institutionId: masterAccount.institution.id,
        // The bank's pages don't know which connection it was.
        onSuccess: () => onSuccess?.({ masterAccountId: masterAccount.id }),
        onLoading,
        onError,
      });
    } else {
      updateMasterAccount(masterAccount, options);
    }
  };
}
