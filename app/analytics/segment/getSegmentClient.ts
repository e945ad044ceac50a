import type { PipelineClient } from '~/platform/eventPipeline/types';
import { createSegmentClient } from './createSegmentClient';

let client: PipelineClient | null = null;

/** The one client of the event pipeline. It takes events before it is ready, and keeps them. */
export function getSegmentClient(): PipelineClient {
  client ??= createSegmentClient();
  return client;
}
