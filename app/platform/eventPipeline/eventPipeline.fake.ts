/*
 * Replaces the pipeline with one shared client that is ready from the start, sends nothing and
 * reports a visitor who is not signed in.
 */
import { createFake } from '../testing/createFake';
import type { EventPipeline, PipelineClient } from './types';

/** The client that every call of `createClient` returns. */
export const pipelineClient = createFake<PipelineClient>(() => ({
  isReady: { value: true, onChange: () => () => {} },
  // Still runs `configure`, so that a plugin's setup code works as with the real client.
  add(plugin) {
    plugin.configure?.(pipelineClient);
  },
  track() {},
  screen() {},
  identify() {},
  setUserTraits() {},
  getUserInfo: () => ({ anonymousId: 'test-anonymous-id', userId: null }),
  updateContext() {},
  forgetUser() {},
  flush: async () => {},
}));

export const eventPipeline = createFake<EventPipeline>(() => ({
  createClient: () => pipelineClient,
}));
