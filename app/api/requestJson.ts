import { sendJson } from './sendJson';
import { withErrorHandling } from './withErrorHandling';

/** Makes one REST call and answers its JSON; raises an `ApiError` when the service refuses. */
export async function requestJson<Answer>(...call: Parameters<typeof sendJson>): Promise<Answer> {
  const response = await withErrorHandling(sendJson(...call));
  return (await response.json()) as Answer;
}
