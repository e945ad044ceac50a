/*
 * Completes a link from a result that arrives after a restart, when the callbacks of the original
 * attempt are gone. The stored session replaces them: its id must match the result, and a stored
 * `masterAccountId` decides between updating a connection and saving a new one. Both branches
 * return the text for the success message, and a failure in either goes through `handleLinkError`.
 */
import { trackAccountLinked } from '~/analytics/trackAccountLinked';
import { Toast } from '~/component-library';
import type { InstitutionConnectPurpose } from '~/graphql/schema.generated';
import { plaidLinkUpdate } from '~/mutations/linking/plaidLinkUpdate';
import type { BankLinkSuccess } from '~/platform/bankLink/types';
import { beginPolling } from '~/state/slices/masterAccountPolling/beginPolling';
import { ensurePlaidMetadataHydrated } from '~/state/stores/plaidLink/ensurePlaidMetadataHydrated';
import { setPlaidLinkMetadata } from '~/state/stores/plaidLink/setPlaidLinkMetadata';
import { usePlaidLinkStore } from '~/state/stores/plaidLink/usePlaidLinkStore';
import { getLinkingPlacement } from './getLinkingPlacement';
import { handleLinkError } from './handleLinkError';
import { LINK_FAILED_MESSAGE } from './LINK_FAILED_MESSAGE';
import { recordNewLink } from './recordNewLink';
import { showLinkError } from './showLinkError';

async function link(
  linkResult: BankLinkSuccess,
  institutionConnectPurpose: InstitutionConnectPurpose,
): Promise<string> {
  const { institution } = linkResult.metadata;
  // For example "First Bank ins_1". Without an institution, the value stays empty instead of
  // becoming a text with "undefined" in it.
  const institutionTrackingIdentifier = institution && `${institution.name} ${institution.id}`;
  trackAccountLinked({
    institutionName: institutionTrackingIdentifier,
    linkingPlacement: getLinkingPlacement(institutionConnectPurpose),
  });
  // Awaited so that a failure reaches the `catch` in `finishInterruptedLink`, and no success
  // message appears.
  await recordNewLink({
    linkResult,
    institutionTrackingIdentifier,
    institutionConnectPurpose,
    isAppleCardAccount: false,
  });
  return `Your ${institution?.name ?? 'bank'} account is now linked to Velmor Money.`;
}

async function update(
  { publicToken, metadata }: BankLinkSuccess,
  updateInstitutionConnectPurpose: InstitutionConnectPurpose,
  masterAccountId: string,
): Promise<string> {
  await plaidLinkUpdate({
    masterAccountId,
    updateInstitutionConnectPurpose,
    publicToken,
    metadata,
  });
  return `The connection to ${metadata.institution?.name ?? 'your bank'} has been updated.`;
}

/**
 * Finishes linking a bank, or updating its connection, if Android ended the app while the sign-in
 * window was open.
 */
export async function finishInterruptedLink(linkResult: BankLinkSuccess): Promise<void> {
  const { metadata } = linkResult;
  const session = await ensurePlaidMetadataHydrated();
  // Any website or app can open this app with a fake result, so only a result with the id of the
  // stored session counts.
  if (!session?.linkSessionId || session.linkSessionId !== metadata.linkSessionId) return;
  // Read only after the wait above, which loads the stored session.
  const { masterAccountId } = usePlaidLinkStore.getState();
  // Cleared before the request starts, so the stored session is used up even if the request fails.
  setPlaidLinkMetadata(null);
  // The stored purpose can be null, hence the default.
  const purpose = (session.institutionConnectPurpose ??
    'transactions') as InstitutionConnectPurpose;
  try {
    const description = masterAccountId
      ? await update(linkResult, purpose, masterAccountId)
      : await link(linkResult, purpose);
    beginPolling();
    Toast.show({ variant: 'success', description });
  } catch (failure) {
    handleLinkError({
      failure,
      metadata,
      institutionConnectPurpose: purpose,
      // Ignores the kind of error and shows one general message. `handleLinkError` has already
      // logged the details by then.
      onError: () => showLinkError(LINK_FAILED_MESSAGE),
    });
  }
}
