import { sleep } from '~/utilities/timing/sleep';

interface Options {
  /** Before the second try, the third and so on. The last failure is raised. */
  delaysMs: readonly number[];
  isWorthIt?: (error: unknown) => boolean;
}

/** For a request that may be carried out twice. It learns which try it is, from 1. */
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
