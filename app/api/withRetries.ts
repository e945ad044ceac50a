import { sleep } from '~/utilities/timing/sleep';

interface Options {
  /**
   * The pauses before the second and each further attempt. If the last attempt also fails, its
   * error is thrown.
   */
  delaysMs: readonly number[];
  isWorthIt?: (error: unknown) => boolean;
}

/**
 * Repeats a request if it fails. Use this function only for requests that may be carried out twice.
 */
export async function withRetries<Answer>(
  request: (attemptNumber: number) => Promise<Answer>,
  { delaysMs, isWorthIt = () => true }: Options,
): Promise<Answer> {
  for (let attemptNumber = 1; ; attemptNumber += 1) {
    try {
      return await request(attemptNumber);
    } catch (error) {
      const delayMs = delaysMs[attemptNumber - 1];
      if (delayMs === undefined || !isWorthIt(error)) throw error;
      await sleep(delayMs);
    }
  }
}
