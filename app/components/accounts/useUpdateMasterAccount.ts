import type { UpdateMasterAccountOptions } from '~/components/linking/ConnectAccountOptions';
import { useConnectAccount } from '~/components/linking/useConnectAccount';
import { useUpdateAkoyaLink } from './useUpdateAkoyaLink';

type LinkFlows = ReturnType<typeof useConnectAccount>;

/**
 * A bank connection with the data that the link flows need. `source` decides which flow is used.
 */
type MasterAccount = Parameters<LinkFlows['updateMasterAccount']>[0] & {
  id: string;
  source: string;
  institution: { id: string };
};

/**
 * Returns a function that links a bank again. Banks with the source `akoya` have a link flow of
 * their own.
 */
export function useUpdateMasterAccount(masterAccount: MasterAccount) {
  const { updateMasterAccount } = useConnectAccount();
  const updateAkoyaLink = useUpdateAkoyaLink();

  return async (options: UpdateMasterAccountOptions): Promise<void> => {
    if (masterAccount.source === 'akoya') {
      const { institutionConnectPurpose, onSuccess, onLoading, onError } = options;
      await updateAkoyaLink({
        institutionConnectPurpose,
        institutionId: masterAccount.institution.id,
        // Passes the id of the existing connection, because the bank's web pages do not return it.
        onSuccess: () => onSuccess?.({ masterAccountId: masterAccount.id }),
        onLoading,
        onError,
      });
    } else {
      updateMasterAccount(masterAccount, options);
    }
  };
}
