import type { PipelineClient } from '~/platform/eventPipeline/types';
import { createSegmentClient } from './createSegmentClient';

let client: PipelineClient | null = null;

/**
 * Returns the client that sends the analytics events. Until the client is ready, it stores the
 * events.
 */
export function getSegmentClient(): PipelineClient {
  client ??= createSegmentClient();
  return client;
}
