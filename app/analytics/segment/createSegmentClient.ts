/*
 * Creates an event pipeline client and attaches the plugins that log events or add data to them.
 * Every call creates another client, so other code gets the shared one from `getSegmentClient`.
 * Events and settings use the same proxy address.
 */
import { eventPipeline } from '~/platform/eventPipeline/eventPipeline';
import type { PipelineClient } from '~/platform/eventPipeline/types';
import { AdvertisingContextPlugin } from './AdvertisingContextPlugin';
import { AmplitudePlugin } from './AmplitudePlugin';
import { DeviceCarrierPlugin } from './DeviceCarrierPlugin';
import { handleSegmentError } from './handleSegmentError';
import { SegmentLoggerPlugin } from './SegmentLoggerPlugin';
import { getSegmentProxy, getSegmentWriteKey } from './segmentSettings';

export function createSegmentClient(): PipelineClient {
  const client = eventPipeline.createClient({
    eventProxy: getSegmentProxy(),
    settingsProxy: getSegmentProxy(),
    writeKey: getSegmentWriteKey(),
    debug: false,
    trackAppLifecycleEvents: true,
    collectDeviceId: true,
    defaultIntegrations: { All: true, AppsFlyer: false },
    errorHandler: handleSegmentError,
  });
  client.add(new SegmentLoggerPlugin());
  // This plugin and the carrier plugin look up their values asynchronously, so the context
  // receives them only after the lookup has finished.
  client.add(new AdvertisingContextPlugin());
  client.add(new AmplitudePlugin());
  client.add(new DeviceCarrierPlugin());
  return client;
}
