/*
 * Turns actions, requests, spans, feature flags and screens into events for an outbox. All of them
 * pass through `record`, which stores them until `start` decides by chance whether this run is
 * recorded, and then sends or drops the stored ones. Requests and spans take two calls: the first
 * keeps the start time in a map, and the second removes it and records the duration.
 */
import { createId } from '../outbox/createId';
import { createOutbox } from '../outbox/createOutbox';
import { getEventsUrl } from '../outbox/getEventsUrl';
import type { Monitoring, MonitoringConfiguration, Tags } from './types';

/**
 * The largest number of events that wait for `start`. Without a limit, they would fill the memory
 * in builds that never call `start`.
 */
const MOST_WAITING = 500;

const outbox = createOutbox(() => getEventsUrl('monitoring'));
let waiting: object[] = [];
let configuration: MonitoringConfiguration | null = null;
/**
 * True before `start`, so that early events are kept until the decision is made.
 */
let isSampled = true;
let userId: string | null = null;
let view: string | null = null;

const resources = new Map<string, { method: string; url: string; startTime: number }>();
const spans = new Map<string, { name: string; tags: Tags; startTime: number }>();

function record(type: string, name: string, details: object = {}): void {
  if (!isSampled) return;
  // Takes the view and user of this moment, so an event that waits for `start` still shows where
  // it happened.
  const event = { type, name, ...details, view, userId, timestamp: Date.now() };
  if (configuration) outbox.send(event);
  else if (waiting.length < MOST_WAITING) waiting.push(event);
}

export const monitoring: Monitoring = {
  start(newConfiguration) {
    // A second call would draw again and could change the decision in the middle of a run.
    if (configuration) return;
    configuration = newConfiguration;
    // The draw is at least 0 and below 100, so a rate of 100 records every run and 0 records none.
    // At a rate of 20, a draw of 15 is recorded.
    isSampled = Math.random() * 100 < newConfiguration.sessionSamplingRate;
    if (isSampled) for (const event of waiting) outbox.send(event);
    waiting = [];
  },
  setUser(id) {
    userId = id;
  },
  addAction: (name, context) => record('action', name, { context }),
  startResource: (key, method, url) =>
    void resources.set(key, { method, url, startTime: Date.now() }),
  stopResource(key, statusCode, kind = 'other') {
    const resource = resources.get(key);
    // Ignores a key that was never started or has already been stopped.
    if (!resource) return;
    resources.delete(key);
    const duration = Date.now() - resource.startTime;
    record('resource', resource.url, { ...resource, duration, statusCode, kind });
  },
  addFeatureFlagEvaluation: (name, value) => record('feature-flag', name, { value }),
  async startSpan(name, tags = {}, startTime = Date.now()) {
    const id = createId();
    spans.set(id, { name, tags, startTime });
    return id;
  },
  async finishSpan(id, tags = {}, endTime = Date.now()) {
    const span = spans.get(id);
    if (!span) return;
    spans.delete(id);
    // A span from 1,000 to 1,250 has a duration of 250. If both calls set the same tag, the value
    // from the end wins.
    record('span', span.name, {
      startTime: span.startTime,
      duration: endTime - span.startTime,
      tags: { ...span.tags, ...tags },
    });
  },
  startViewTracking(navigation) {
    if (!navigation) return;
    const follow = () => {
      const route = navigation.getCurrentRoute();
      // The state can also change within a screen. Comparing names avoids recording the same
      // screen twice in a row.
      if (!route || route.name === view) return;
      // Set before `record`, so that the event of a new screen already carries that screen as its
      // view.
      view = route.name;
      record('view', route.name);
    };
    navigation.addListener('state', follow);
    // Records the screen that is already open, without waiting for the next state change.
    follow();
  },
  getGraphQLHeaders: ({ operationName, operationType }) => ({
    'X-Monitoring-Operation-Name': operationName,
    'X-Monitoring-Operation-Type': operationType,
  }),
};
