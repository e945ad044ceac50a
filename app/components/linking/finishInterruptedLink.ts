import { trackAccountLinked } from '~/analytics/trackAccountLinked';
import { Toast } from '~/component-library';
import type { InstitutionConnectPurpose } from '~/graphql/schema.generated';
import type { BankLinkSuccess } from '~/platform/bankLink/types';
import { beginPolling } from '~/state/slices/masterAccountPolling/beginPolling';
import { ensurePlaidMetadataHydrated } from '~/state/stores/plaidLink/ensurePlaidMetadataHydrated';
import { setPlaidLinkMetadata } from '~/state/stores/plaidLink/setPlaidLinkMetadata';
import { getLinkingPlacement } from './getLinkingPlacement';
import { handleLinkError } from './handleLinkError';
import { LINK_FAILED_MESSAGE } from './LINK_FAILED_MESSAGE';
import { recordNewLink } from './recordNewLink';
import { showLinkError } from './showLinkError';

/** Links the bank of a session behind which the system ended the app. */
export async function finishInterruptedLink(linkResult: BankLinkSuccess): Promise<void> {
  const { institution, linkSessionId } = linkResult.metadata;
  const session = await ensurePlaidMetadataHydrated();
  // Any page can send a link to the app. A repaired connection shows by itself whether it works.
  if (!session?.isNewLink || session.linkSessionId !== linkSessionId) return;
  setPlaidLinkMetadata(null);

  const institutionConnectPurpose = (session.institutionConnectPurpose ??
    'transactions') as InstitutionConnectPurpose;
  const institutionTrackingIdentifier = institution && `${institution.name} ${institution.id}`;
  trackAccountLinked({
    institutionName: institutionTrackingIdentifier,
    linkingPlacement: getLinkingPlacement(institutionConnectPurpose),
  });
  try {
    await recordNewLink({
      linkResult,
      institutionTrackingIdentifier,
      institutionConnectPurpose,
      isAppleCardAccount: false,
    });
    beginPolling();
    Toast.show({
      variant: 'success',
      description: `Your ${institution?.name ?? 'bank'} account is now linked to Velmor Money.`,
    });
  } catch (failure) {
    handleLinkError({
      failure,
      metadata: linkResult.metadata,
      institutionConnectPurpose,
      onError: () => showLinkError(LINK_FAILED_MESSAGE),
    });
  }
}
