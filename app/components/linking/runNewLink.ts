import { trackAccountLinkedFirstTime } from '~/analytics/trackAccountLinkedFirstTime';
import { createNewLinkToken } from '~/mutations/linking/createNewLinkToken';
import { plaidLinkCreate } from '~/mutations/linking/plaidLinkCreate';
import { getLinkingPlacement } from './getLinkingPlacement';
import { getLinkTokenSettings } from './getLinkTokenSettings';
import type { NewLinkOptions } from './linkTypes';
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
    async getLinkToken() {
      const { data } = await createNewLinkToken({
        institutionConnectPurpose,
        ...(institutionId && { institutionId }),
        ...getLinkTokenSettings(),
      });
      return data?.createNewLinkToken?.newTokenResponse;
    },
    async onSuccess({ linkResult, institutionTrackingIdentifier }) {
      const { publicToken, metadata } = linkResult;
      const { data } = await plaidLinkCreate({
        publicToken,
        metadata,
        institutionConnectPurpose,
        isAppleCardAccount,
      });
      const { isFirstTimeLinkForUser, masterAccount } = data?.plaidLinkCreate ?? {};
      if (isFirstTimeLinkForUser) {
        const types = masterAccount?.accounts.edges.map(({ node }) => node.customType) ?? [];
        void trackAccountLinkedFirstTime({
          appsFlyerOrderId: masterAccount?.id ?? null,
          institutionName: institutionTrackingIdentifier,
          accountTypes: [...new Set(types)],
          linkingPlacement: getLinkingPlacement(institutionConnectPurpose),
        });
      }
      if (!masterAccount) throw new Error('No MasterAccount returned after link');
      onSuccess(masterAccount);
    },
  });
}
