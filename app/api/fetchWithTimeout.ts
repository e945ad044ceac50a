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
 * Fetches a URL with a time limit, because React Native would wait forever on a dead connection. To
 * include the response's body in the limit, pass a function as `read` that loads the body.
 */
export const fetchWithTimeout = <Answer = Response>(
  url: string,
  options: RequestInit = {},
  timeoutMs = 30_000,
  read: (response: Response) => Answer | Promise<Answer> = (response) => response as Answer,
): Promise<Answer> => untilSessionEnds(fetchWithin(url, options, timeoutMs, read));
