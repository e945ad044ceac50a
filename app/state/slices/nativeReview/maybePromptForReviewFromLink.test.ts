/*
 * Follows a series of campaign links with a fake store and checks which review requests and
 * analytics events result. The steps build on each other, because the store remembers the
 * successful request.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { storeReview } from '~/platform/storeReview/storeReview.fake';
import { maybePromptForReviewFromLink } from './maybePromptForReviewFromLink';

jest.mock('~/analytics/trackEvent');

const follow = (query: string) =>
  maybePromptForReviewFromLink({ query: new URLSearchParams(query) });
const requests = () => storeReview.calls.filter(({ method }) => method === 'requestReview').length;
const events = () => jest.mocked(trackEvent).mock.calls.map(([name]) => name);

test('links in campaigns ask for an app store review at most once a month', async () => {
  await follow('appReview=false&campaignId=c1');
  expect(events()).toEqual([]);

  // A failed request records no timestamp, so it does not block the next link.
  storeReview.script({ requestReview: () => Promise.reject(new Error('no store')) });
  await follow('appReview=true');
  storeReview.reset();
  // The last non-empty value of a repeated parameter counts, so this link means "true" and "c1".
  await follow('appReview=&appReview=true&campaignId=c1&campaignId=');
  await follow('appReview=true');
  expect(requests()).toBe(1);
  const [requested, presented] = ['App Review Prompt Requested', 'App Review Prompt Presented'];
  // The failed link and the blocked one report only "Requested".
  expect(events()).toEqual([requested, requested, presented, requested]);
  expect(trackEvent).toHaveBeenCalledWith(presented, {
    campaignId: 'c1',
    occurrence: 1,
    placement: 'in-app',
    device_platform: 'android',
  });
});
