import { useEffect, type ReactNode } from 'react';
import { DATADOG_ENABLED } from '~/config/flags';
import { monitoring } from '~/platform/monitoring/monitoring';
import { getDatadogProviderConfiguration } from './getDatadogProviderConfiguration';

/**
 * Starts monitoring after the first render. Earlier events are kept until then, so the children
 * don't have to wait.
 */
export function DatadogProvider({ children }: { children: ReactNode }) {
  useEffect(() => {
    if (DATADOG_ENABLED) monitoring.start(getDatadogProviderConfiguration());
  }, []);
  return children;
}
