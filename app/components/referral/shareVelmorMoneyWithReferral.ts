import { URLS } from '~/config/URLS';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { logger } from '~/utilities/logger/logger';
import { GetReferralShareCodeDocument } from './ReferralShareCode.generated';
import { shareVelmorMoney } from './shareVelmorMoney';

const eventName = 'ShareVelmorMoneyWithFriend Clicked';

/** Shares an invitation that contains the general link instead of the user's own. */
const staticShareVelmorMoney = () => () => shareVelmorMoney({ eventName });

async function getReferralShareCode(): Promise<string | null> {
  const { data, error } = await executeGraphQLQuery(GetReferralShareCodeDocument);
  if (error) logger.error('Error fetching referral share code and incentive:', { error });
  return data?.viewer?.referralShareCodeAndIncentiveType?.shareCode ?? null;
}

/**
 * Lets the user invite a friend to the app. The invitation contains the user's own referral link if
 * there is one.
 */
export async function shareVelmorMoneyWithReferral(): Promise<void> {
  try {
    const code = await getReferralShareCode();
    if (code)
      await shareVelmorMoney({
        url: URLS.VELMOR_MONEY_REFERRAL_UNIQUE + encodeURIComponent(code),
        eventName,
      });
    else await staticShareVelmorMoney()();
  } catch (error) {
    logger.error('Error on shareVelmorMoneyWithReferral', { error });
  }
}
