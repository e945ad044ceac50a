/*
 * Builds an invitation text with a link, opens the share dialog, and tracks whether the user
 * shared or dismissed it. A failure in one of these steps is logged and not passed on, so callers
 * needn't handle a rejection.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { getWwwUrl } from '~/config/getWwwUrl';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { share } from '~/platform/share/share';
import { logger } from '~/utilities/logger/logger';
import { GetReferralShareCodeDocument } from './ReferralShareCode.generated';

const TITLE = 'Share Velmor Money with a friend';
const TEXT =
  'Check out Velmor Money, the money app that works for you. Get control of your subscriptions, stay on top of your spending, and put your savings on autopilot.';

async function getLink(): Promise<string> {
  const { data } = await executeGraphQLQuery(GetReferralShareCodeDocument);
  const code = data?.viewer?.referralShareCodeAndIncentiveType?.shareCode;
  // A missing or empty code gives the general link. Encoding keeps the code within one segment of
  // the path: 'a/b' becomes 'a%2Fb'.
  return code ? getWwwUrl(`refer/${encodeURIComponent(code)}`) : getWwwUrl('share');
}

/** Lets the user tell a friend about the app, with their own referral link where they have one. */
export async function shareVelmorMoneyWithReferral(): Promise<void> {
  try {
    const wasShared = await share.shareText({
      message: `${TEXT} \n${await getLink()}`,
      title: TITLE,
    });
    trackEvent('ShareVelmorMoneyWithFriend Clicked', {
      action: wasShared ? 'sharedAction' : 'dismissedAction',
    });
  } catch (error) {
    logger.error('Error on shareVelmorMoneyWithReferral', { error });
  }
}
