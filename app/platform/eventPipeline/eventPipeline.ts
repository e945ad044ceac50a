/*
 * Offers the real client factory behind the `EventPipeline` interface.
 */
import { createPipelineClient } from './createPipelineClient';
import type { EventPipeline } from './types';

export const eventPipeline: EventPipeline = { createClient: createPipelineClient };
