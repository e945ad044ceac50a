/*
 * Supplies the two steps that are specific to linking a new bank, the token request and the saving
 * of the result, and leaves the rest to `showPlaidLinker`. The caller's `onSuccess` runs only
 * after the save, because a rejected save goes back to the linker, which reports it through
 * `onError`.
 */
import { createNewLinkToken } from '~/mutations/linking/createNewLinkToken';
import { getLinkTokenSettings } from './getLinkTokenSettings';
import type { NewLinkOptions } from './linkTypes';
import { recordNewLink } from './recordNewLink';
import { showPlaidLinker } from './showPlaidLinker';

export function runNewLink({
  institutionId,
  isAppleCardAccount = false,
  onSuccess,
  ...session
}: NewLinkOptions): Promise<void> {
  const { institutionConnectPurpose } = session;
  return showPlaidLinker({
    ...session,
    // An empty `institutionId` is left out of the request. A missing answer gives undefined, which
    // the linker treats as an empty token.
    async getLinkToken() {
      const { data } = await createNewLinkToken({
        institutionConnectPurpose,
        ...(institutionId && { institutionId }),
        ...getLinkTokenSettings(),
      });
      return data?.createNewLinkToken?.newTokenResponse;
    },
    async onSuccess({ linkResult, institutionTrackingIdentifier }) {
      onSuccess(
        await recordNewLink({
          linkResult,
          institutionTrackingIdentifier,
          institutionConnectPurpose,
          isAppleCardAccount,
        }),
      );
    },
  });
}
