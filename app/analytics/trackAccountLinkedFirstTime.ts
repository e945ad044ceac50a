/*
 * Reports a user's first account link together with the email address, which is first loaded
 * through GraphQL. A failed query delays the event but doesn't prevent it.
 */
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { GetEmail1Document } from './GetEmail1.generated';
import { trackAccountLifecycleEvent } from './trackAccountLifecycleEvent';
import type { LinkingPlacement } from './trackAccountLinked';

interface FirstAccountLink {
  institutionName: string | null;
  linkingPlacement: LinkingPlacement;
  /**
   * If undefined, the event has no `af_order_id`. If null, the property is sent as null.
   */
  appsFlyerOrderId?: string | null;
  accountTypes?: string[];
}

/** Returns null if the email can't be loaded, so that the account link is still tracked. */
async function getEmail(): Promise<string | null> {
  try {
    const { data } = await executeGraphQLQuery(GetEmail1Document);
    // `||` also turns an empty email into null.
    return data?.viewer?.email || null;
  } catch {
    return null;
  }
}

/**
 * The promise resolves after the event was passed on, so a caller that doesn't wait may continue
 * before the event is sent.
 */
export async function trackAccountLinkedFirstTime({
  institutionName,
  linkingPlacement,
  appsFlyerOrderId,
  accountTypes,
}: FirstAccountLink): Promise<void> {
  trackAccountLifecycleEvent('Account Link First Time', {
    email: await getEmail(),
    institution_name: institutionName,
    linkingPlacement,
    ...(appsFlyerOrderId !== undefined && { af_order_id: appsFlyerOrderId }),
    ...(accountTypes && { account_types: accountTypes }),
  });
}
