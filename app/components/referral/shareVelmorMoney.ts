/*
 * Opens the share sheet with a message and a link on its own line, using the general invitation
 * for any option left out. An error is logged instead of thrown, so a caller cannot tell a failure
 * from a completed share.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { URLS } from '~/config/URLS';
import { share } from '~/platform/share/share';
import { logger } from '~/utilities/logger/logger';

const TITLE = 'Share Velmor Money with a friend';
const TEXT =
  'Check out Velmor Money, one calm place for your money. See every subscription, know what you spend, and save without thinking about it.';

interface Options {
  message?: string;
  title?: string;
  url?: string;
  eventName?: string;
}

export async function shareVelmorMoney({
  message = TEXT,
  title = TITLE,
  url = URLS.VELMOR_MONEY_SHARE_WITH_FRIEND,
  eventName,
}: Options = {}): Promise<void> {
  try {
    const wasShared = await share.shareText({ message: `${message} \n${url}`, title });
    // Runs after the sheet has reported its result, so that the event can say whether the user
    // shared or dismissed. Without an event name, nothing is tracked.
    if (eventName)
      trackEvent(eventName, { action: wasShared ? 'sharedAction' : 'dismissedAction' });
  } catch (error) {
    logger.error('The share sheet did not open', { error });
  }
}
