/*
 * Waits until the shared analytics client is ready, and turns a failure to create it into a logged
 * error and an undefined result.
 */
import type { PipelineClient } from '~/platform/eventPipeline/types';
import { logger } from '~/utilities/logger/logger';
import { getSegmentClient } from './getSegmentClient';

/**
 * Resolves at the next change of `isReady` and then stops listening. `stop` has a value only after
 * `onChange` returns, so the callback must not run before that.
 */
const nextChange = ({ isReady }: PipelineClient): Promise<void> =>
  new Promise((resolve) => {
    const stop = isReady.onChange(() => {
      stop();
      resolve();
    });
  });

/** Returns the client once it is ready, or undefined if it can't be created. */
export async function initializeSegmentClient(): Promise<PipelineClient | undefined> {
  try {
    const client = getSegmentClient();
    // Checks the value again after each change, because a change alone doesn't mean that the
    // client is ready.
    while (!client.isReady.value) await nextChange(client);
    return client;
  } catch (error) {
    logger.error('Error occurred while creating segment client', { error });
    return undefined;
  }
}
