/*
 * Shows the store's review prompt unless one was requested within the last month or is already
 * waiting in this session. Each call first reports a "Requested" event, even if it goes no
 * further. It then waits for the foreground, asks the store, and only after success saves the time
 * and reports "Presented". Errors are logged and never reach the caller.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { IGNORE_APP_REVIEW_LIMIT } from '~/config/flags';
import { storeReview } from '~/platform/storeReview/storeReview';
import { getStore } from '~/state/store/getStore';
import { logger } from '~/utilities/logger/logger';
import { perSession } from '~/utilities/session/perSession';
import { untilSessionEnds } from '~/utilities/session/untilSessionEnds';
import { reviewRequestSucceeded } from './nativeReviewReducer';
import { selectLastMonthRequests } from './reviewRequestSelectors';
import { waitForForeground } from './waitForForeground';

const reviewPromptTrackEvent = ({
  event_action,
  ...properties
}: { event_action: 'Requested' | 'Presented' } & Record<string, unknown>): void =>
  trackEvent(`App Review Prompt ${event_action}`, { ...properties, device_platform: 'android' });

const shouldDisplayNativePrompt = (
  state: Parameters<typeof selectLastMonthRequests>[0],
  ignoresLimit: boolean,
): boolean => ignoresLimit || selectLastMonthRequests(state).length === 0;

const inSession = perSession(() => ({ isQueued: false }));

/** Asks the user to review the app in the app store, at most once a month. */
export async function promptForReview(campaignId: string | null, placement: string): Promise<void> {
  const store = getStore();
  const state = store.getState();
  // At most 50, because the reducer keeps no more requests.
  const shownBefore = state.nativeReview.requests.length;
  const gated = !shouldDisplayNativePrompt(state, IGNORE_APP_REVIEW_LIMIT);
  reviewPromptTrackEvent({
    event_action: 'Requested',
    campaignId,
    gated,
    prior_display_count: shownBefore,
  });
  // There is no `await` between this check and setting the flag, so two calls at the same time
  // cannot both pass.
  if (gated || inSession().isQueued) return;
  inSession().isQueued = true;
  try {
    await untilSessionEnds(waitForForeground());
    if (!(await storeReview.isAvailable())) {
      logger.info('This device has no store review prompt');
      return;
    }
    await storeReview.requestReview();
    // Saved only after success, so a failed attempt does not use up the month.
    store.dispatch(reviewRequestSucceeded({ timestamp: Date.now() }));
    reviewPromptTrackEvent({
      event_action: 'Presented',
      campaignId,
      occurrence: shownBefore + 1,
      placement,
    });
  } catch (error) {
    logger.warn('Failed to prompt for review', { error, campaignId, placement });
  } finally {
    inSession().isQueued = false;
  }
}
