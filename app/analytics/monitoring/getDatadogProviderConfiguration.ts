/*
 * Builds the settings for Datadog monitoring from the current environment, the flags and the
 * build's variables. `getDatadogProviderConfiguration` calls `create` on first use and then
 * returns the same object, so environment changes after that call have no effect.
 */
import { BASE_ADDRESSES } from '~/config/baseAddresses';
import { DATADOG_ENABLED } from '~/config/flags';
import { getConfig } from '~/config/getConfig';
import { getCurrentEnvironment } from '~/config/getCurrentEnvironment';
import { isMaestro } from '~/config/isMaestro';
import type { MonitoringConfiguration } from '~/platform/monitoring/types';

/** Returns the hosts of the app's own service. Only requests to these hosts carry trace headers. */
function getFirstPartyHosts(environment: string): string[] {
  if (environment === 'development') return ['localhost'];
  // Takes the addresses of both environments, whichever one the app currently uses.
  const addresses = [BASE_ADDRESSES.production, BASE_ADDRESSES.development].flatMap(
    ({ baseClientApiUrl, baseSecureApiUrl }) => [baseClientApiUrl, baseSecureApiUrl],
  );
  const known = addresses.filter((address) => address !== undefined);
  // Falls back to the configured address if neither environment defines one, so that the list of
  // hosts isn't empty.
  const used = known.length > 0 ? known : [getConfig('baseClientApiUrl')];
  return [...new Set(used.map((address) => new URL(address).hostname))];
}

function create(): MonitoringConfiguration {
  const environment = getCurrentEnvironment();
  const isAutomated = isMaestro();
  // The low rate applies only to production outside Maestro. A Maestro run in production gets 100,
  // like the other environments.
  const samplingRate = environment === 'production' && !isAutomated ? 1 : 100;
  return {
    clientToken: process.env.EXPO_PUBLIC_DATADOG_CLIENT_TOKEN ?? '',
    environment: isAutomated ? `${environment}_maestro` : environment,
    applicationId: process.env.EXPO_PUBLIC_DATADOG_APPLICATION_ID ?? '',
    trackInteractions: DATADOG_ENABLED,
    trackResources: DATADOG_ENABLED,
    trackErrors: DATADOG_ENABLED,
    site: 'US1',
    nativeCrashReportEnabled: true,
    sessionSamplingRate: samplingRate,
    resourceTracingSamplingRate: samplingRate,
    firstPartyHosts: getFirstPartyHosts(environment),
  };
}

let configuration: MonitoringConfiguration | null = null;

export function getDatadogProviderConfiguration(): MonitoringConfiguration {
  configuration ??= create();
  return configuration;
}
