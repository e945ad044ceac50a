import { useEffect, type ReactNode } from 'react';
import { DATADOG_ENABLED } from '~/config/flags';
import { monitoring } from '~/platform/monitoring/monitoring';
import { getDatadogProviderConfiguration } from './getDatadogProviderConfiguration';

/**
 * Starts monitoring only after the first render, so that the app appears faster. Earlier events are
 * stored and sent afterward.
 */
export function DatadogProvider({ children }: { children: ReactNode }) {
  useEffect(() => {
    if (DATADOG_ENABLED) monitoring.start(getDatadogProviderConfiguration());
  }, []);
  return children;
}
