/*
 * Separates successful responses from failures, and gives the error the body in the most useful
 * form.
 */
import { ApiError } from './ApiError';

async function readBody(response: Response): Promise<unknown> {
  // Reads the body as text first, because it can be read only once and must still be available if
  // parsing fails.
  const text = await response.text();
  if (!response.headers.get('Content-Type')?.includes('application/json')) return text;
  try {
    return JSON.parse(text) as unknown;
  } catch {
    return text;
  }
}

/** Returns a successful response. Throws an `ApiError` for any other. */
export async function withErrorHandling(pending: Promise<Response>): Promise<Response> {
  const response = await pending;
  if (response.status < 300) return response;
  throw new ApiError(response.status, await readBody(response));
}
