/*
 * Checks which link an invitation contains if the service returns a code, returns none or fails. A
 * fake share sheet records the message, and without a code the general link takes the place of the
 * user's own.
 */
import { URLS } from '~/config/URLS';
import { createClientForSessionCacheKey } from '~/graphql/createClientForSessionCacheKey';
import { share } from '~/platform/share/share.fake';
import { scriptApi } from '~/testing/scriptApi';
import { shareVelmorMoneyWithReferral } from './shareVelmorMoneyWithReferral';

// The slash in 'A/B' must be encoded as `%2F`, or it would split the link's path.
test.each([
  [
    { viewer: { referralShareCodeAndIncentiveType: { shareCode: 'A/B' } } },
    `${URLS.VELMOR_MONEY_REFERRAL_UNIQUE}A%2FB`,
  ],
  [{ viewer: {} }, URLS.VELMOR_MONEY_SHARE_WITH_FRIEND],
  [new Error('Down'), URLS.VELMOR_MONEY_SHARE_WITH_FRIEND],
])('if the service responds with %j, the invitation contains the link %s', async (answer, url) => {
  createClientForSessionCacheKey(url + JSON.stringify(answer), false);
  scriptApi({ GetReferralShareCode: answer });
  share.reset();
  await shareVelmorMoneyWithReferral();
  const messages = share.calls.map(({ args }) => (args[0] as { message: string }).message);
  // The link follows a line break, so it is the second line of the message. Comparing whole arrays
  // also checks that the sheet opened exactly once.
  expect(messages.map((message) => message.split('\n')[1])).toEqual([url]);
});
