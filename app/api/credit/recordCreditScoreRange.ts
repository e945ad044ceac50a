/*
 * Turns the first score in the list into a range and posts that range, not the score itself, to
 * the service. The caller does not wait for the request, and a failed one is only logged.
 */
import { getApiUrl } from '~/config/getApiUrl';
import type { ScorePoint } from '~/models/credit/CreditReport';
import { getRangeForScore } from '~/models/credit/scoreBands';
import { getCarvolinHttpHeaders } from '~/sso/getCarvolinHttpHeaders';
import { logger } from '~/utilities/logger/logger';
import { parseIntFromPossibleString } from '~/utilities/text/parseIntFromPossibleString';
import { fetchWithTimeout } from '../fetchWithTimeout';

/**
 * Reports the range of the user's credit score anonymously. Doesn't use `sendJson`, because that
 * would also send the session and the access token.
 */
export function recordCreditScoreRange(
  basicCreditData: readonly ScorePoint[] | null | undefined,
): void {
  // A missing or empty list sends nothing.
  const current = basicCreditData?.[0];
  if (!current) return;
  // Takes these two headers out by name and keeps the rest, so a new header that identifies the
  // user must be taken out here as well.
  const {
    'X-Carvolin-Session': _session,
    Authorization: _token,
    ...headers
  } = getCarvolinHttpHeaders();
  const range = getRangeForScore(parseIntFromPossibleString(current.score));
  fetchWithTimeout(getApiUrl('experian/logs'), {
    method: 'POST',
    credentials: 'omit',
    headers: { Accept: 'application/json', 'Content-Type': 'application/json', ...headers },
    body: JSON.stringify({ type: 'creditRangeData', range }),
  }).catch((error: unknown) => logger.error('Fail to send experian log', { error }));
}
