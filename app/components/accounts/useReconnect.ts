import { useState } from 'react';
import { handleMutationError } from '~/graphql/handleMutationError';
import { useUpdateMasterAccount } from './useUpdateMasterAccount';

/**
 * Repairs a broken bank connection. Errors inside the bank's link dialog are shown by the dialog
 * itself.
 */
export function useReconnect(
  masterAccount: Parameters<typeof useUpdateMasterAccount>[0],
  onSuccess?: () => void,
) {
  const updateMasterAccount = useUpdateMasterAccount(masterAccount);
  const [isLoading, setIsLoading] = useState(false);

  async function reconnect(): Promise<void> {
    try {
      await updateMasterAccount({
        institutionConnectPurpose: 'reconnect',
        onLoading: setIsLoading,
        onSuccess: () => onSuccess?.(),
      });
    } catch (error) {
      handleMutationError(error);
    }
  }
  return { reconnect: () => void reconnect(), isLoading };
}
