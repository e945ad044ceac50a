/*
 * Supplies the token request and the saving step for an existing connection and leaves the window
 * itself to `showPlaidLinker`.
 */
import { createUpdateLinkToken } from '~/mutations/linking/createUpdateLinkToken';
import { plaidLinkUpdate } from '~/mutations/linking/plaidLinkUpdate';
import { getLinkTokenSettings } from './getLinkTokenSettings';
import type { UpdateLinkOptions } from './linkTypes';
import { showPlaidLinker } from './showPlaidLinker';

export function runUpdateLink({ onSuccess, ...session }: UpdateLinkOptions): Promise<void> {
  // Shared by both requests, so the token and the saved update concern the same connection and
  // purpose.
  const update = {
    masterAccountId: session.masterAccount.id,
    updateInstitutionConnectPurpose: session.institutionConnectPurpose,
  };
  return showPlaidLinker({
    ...session,
    async getLinkToken() {
      const { data } = await createUpdateLinkToken({ ...update, ...getLinkTokenSettings() });
      return data?.createUpdateLinkToken?.updateTokenResponse;
    },
    async onSuccess({ linkResult: { publicToken, metadata } }) {
      // Awaited first, because a rejected save must skip `onSuccess` and reach the linker, which
      // calls `onError`.
      await plaidLinkUpdate({ ...update, publicToken, metadata });
      onSuccess();
    },
  });
}
