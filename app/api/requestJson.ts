import { sendJson } from './sendJson';
import { withErrorHandling } from './withErrorHandling';

/**
 * Sends a REST request and returns the JSON of the response. Throws an `ApiError` if the service
 * refuses the request.
 */
export async function requestJson<Answer>(...call: Parameters<typeof sendJson>): Promise<Answer> {
  const response = await withErrorHandling(sendJson(...call));
  return (await response.json()) as Answer;
}
