import { untilSessionEnds } from '~/utilities/session/untilSessionEnds';

async function fetchWithin<Answer>(
  url: string,
  options: RequestInit,
  timeoutMs: number,
  read: (response: Response) => Answer | Promise<Answer>,
): Promise<Answer> {
  const controller = new AbortController();
  options.signal?.addEventListener('abort', () => controller.abort());
  let hasTimedOut = false;
  const timer = setTimeout(() => {
    hasTimedOut = true;
    controller.abort();
  }, timeoutMs);
  try {
    return await read(await fetch(url, { ...options, signal: controller.signal }));
  } catch (error) {
    throw hasTimedOut ? new TypeError('Network request failed') : error;
  } finally {
    clearTimeout(timer);
  }
}

/**
 * React Native waits for ever on a connection that has died. The time is for the answer's beginning,
 * or for as much of it as `read` takes in. What comes after the end of the session reaches nobody.
 */
export const fetchWithTimeout = <Answer = Response>(
  url: string,
  options: RequestInit = {},
  timeoutMs = 30_000,
  read: (response: Response) => Answer | Promise<Answer> = (response) => response as Answer,
): Promise<Answer> => untilSessionEnds(fetchWithin(url, options, timeoutMs, read));
