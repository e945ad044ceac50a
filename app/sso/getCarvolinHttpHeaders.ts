/*
 * Builds request headers from a shared base object and from values that are read anew on each
 * call. Importing the module also starts a lookup of the advertising ID, which joins the base
 * object once it arrives. Headers built before then lack it.
 */
import { getAnalyticSessionIdForSegment } from '~/analytics/analyticSessionId';
import { deviceInfo } from '~/platform/deviceInfo/deviceInfo';
import { CarvolinManager } from '~/platform/nativeModule/CarvolinManager';
import { getUserAgent } from '~/platform/deviceInfo/getUserAgent';
import { getTimeZone } from '~/utilities/dates/getTimeZone';
import { logger } from '~/utilities/logger/logger';
import { getSsoTokensSynchronous } from './ssoStore';

type Headers = Record<string, string>;

const baseHeaders: Headers = {
  'User-Agent': getUserAgent(),
  'X-Carvolin-Device-UID': deviceInfo.uniqueId,
  'X-CarvolinApp': 'android',
};

async function addAdvertisingId(): Promise<void> {
  try {
    const advertisingId = await CarvolinManager.getIDFA();
    if (advertisingId) baseHeaders['X-Carvolin-IDFA'] = advertisingId;
  } catch (error) {
    logger.warn('Cannot getIDFA', { error });
  }
}

// Nothing waits for this call. The function catches a failed lookup itself, so no rejection goes
// unhandled.
void addAdvertisingId();

/**
 * Returns the headers for a REST request without waiting. Uses the access token in memory, even if
 * it has expired.
 */
export function getCarvolinHttpHeaders(): Headers {
  const sessionId = CarvolinManager.getSessionId();
  const accessToken = getSsoTokensSynchronous()?.accessToken;
  // Copies the base headers, so a caller's changes do not reach later requests. A missing session
  // ID or token leaves its header out.
  return {
    ...baseHeaders,
    'X-Carvolin-Timezone': getTimeZone(),
    ...(sessionId && { 'X-Carvolin-Session': sessionId }),
    ...(accessToken && { Authorization: `Bearer ${accessToken}` }),
    'X-Analytics-Session': String(getAnalyticSessionIdForSegment()),
  };
}
