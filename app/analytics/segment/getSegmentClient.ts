import type { PipelineClient } from '~/platform/eventPipeline/types';
import { createSegmentClient } from './createSegmentClient';

let client: PipelineClient | null = null;

/**
 * Returns the app's only client of the event pipeline. It accepts events before it is ready, and
 * sends them later.
 */
export function getSegmentClient(): PipelineClient {
  client ??= createSegmentClient();
  return client;
}
