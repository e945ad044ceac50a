import { fetchWithTimeout } from '~/api/fetchWithTimeout';
import { getAnonymousId } from './getAnonymousId';
import { guard } from './guard';
import { getSegmentIdentifyUrl, getSegmentWriteKey } from './segment/segmentSettings';

/**
 * Tells the event service which user the events from before the sign-in belong to. Does not send
 * the device's id.
 */
export const identifyNoDeviceId = (userId: string): Promise<void> =>
  guard('Failed to send deviceId-free identify call to Segment', async () => {
    const anonymousId = await getAnonymousId();
    await fetchWithTimeout(getSegmentIdentifyUrl(), {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ userId, anonymousId, writeKey: getSegmentWriteKey() }),
    });
  });
