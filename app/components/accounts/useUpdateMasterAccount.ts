import type { UpdateMasterAccountOptions } from '~/components/linking/ConnectAccountOptions';
import { useConnectAccount } from '~/components/linking/useConnectAccount';
import { useUpdateAkoyaLink } from './useUpdateAkoyaLink';

type LinkFlows = ReturnType<typeof useConnectAccount>;

/** What the link flows read, and how the connection was made. */
type MasterAccount = Parameters<LinkFlows['updateMasterAccount']>[0] & {
  id: string;
  source: string;
  institution: { id: string };
};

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
