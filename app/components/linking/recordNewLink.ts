/*
 * Passes the public token and metadata of a finished sign-in to a mutation and returns the master
 * account that the service answers with. An answer without a master account becomes an exception,
 * so a caller that receives a value can rely on its id.
 */
import { trackAccountLinkedFirstTime } from '~/analytics/trackAccountLinkedFirstTime';
import type { InstitutionConnectPurpose } from '~/graphql/schema.generated';
import { plaidLinkCreate } from '~/mutations/linking/plaidLinkCreate';
import type { BankLinkSuccess } from '~/platform/bankLink/types';
import { getLinkingPlacement } from './getLinkingPlacement';

interface NewLink {
  linkResult: BankLinkSuccess;
  institutionTrackingIdentifier: string | null;
  institutionConnectPurpose: InstitutionConnectPurpose;
  isAppleCardAccount: boolean;
}

/**
 * Saves the connection to a bank to which the user has just signed in. Also sends an analytics
 * event if it is the user's first bank.
 */
export async function recordNewLink({
  linkResult,
  institutionTrackingIdentifier,
  institutionConnectPurpose,
  isAppleCardAccount,
}: NewLink): Promise<{ id: string }> {
  const { publicToken, metadata } = linkResult;
  const { data } = await plaidLinkCreate({
    publicToken,
    metadata,
    institutionConnectPurpose,
    isAppleCardAccount,
  });
  const { isFirstTimeLinkForUser, masterAccount } = data?.plaidLinkCreate ?? {};
  // Runs before the check for a missing master account, so a first link is reported even then,
  // with a null order id and no account types.
  if (isFirstTimeLinkForUser) {
    // One entry per account. The Set below removes repeats, so types a, a, b are sent as a, b.
    const types = masterAccount?.accounts.edges.map(({ node }) => node.customType) ?? [];
    void trackAccountLinkedFirstTime({
      appsFlyerOrderId: masterAccount?.id ?? null,
      institutionName: institutionTrackingIdentifier,
      accountTypes: [...new Set(types)],
      linkingPlacement: getLinkingPlacement(institutionConnectPurpose),
    });
  }
  if (!masterAccount) throw new Error('No MasterAccount returned after link');
  return masterAccount;
}
