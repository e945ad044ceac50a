import { useEffect, type ReactNode } from 'react';
import { DATADOG_ENABLED } from '~/config/flags';
import { monitoring } from '~/platform/monitoring/monitoring';
import { getDatadogProviderConfiguration } from './getDatadogProviderConfiguration';

/** Monitoring keeps what happens before it has started, so nothing waits for it here. */
export function DatadogProvider({ children }: { children: ReactNode }) {
  useEffect(() => {
    if (DATADOG_ENABLED) monitoring.start(getDatadogProviderConfiguration());
  }, []);
  return children;
}
