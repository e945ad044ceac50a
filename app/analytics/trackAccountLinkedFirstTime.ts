import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { GetEmail1Document } from './GetEmail1.generated';
import { trackAccountLifecycleEvent } from './trackAccountLifecycleEvent';
import type { LinkingPlacement } from './trackAccountLinked';

interface FirstAccountLink {
  institutionName: string | null;
  linkingPlacement: LinkingPlacement;
  appsFlyerOrderId?: string | null;
  accountTypes?: string[];
}

/**
 * Returns the user's email, or null if that fails, because the event must be sent even without it.
 */
async function getEmail(): Promise<string | null> {
  try {
    const { data } = await executeGraphQLQuery(GetEmail1Document);
    return data?.viewer?.email || null;
  } catch {
    return null;
  }
}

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
