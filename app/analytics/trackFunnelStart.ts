/*
 * Reports that a user entered a funnel, with the feature and the entry point.
 */
import type { AnalyticsProperties } from './AnalyticsProperties';
import { trackEvent } from './trackEvent';

interface FunnelStart {
  entryPoint: string;
  feature: string;
  extraData?: AnalyticsProperties;
}

/**
 * `extraData` comes last, so a key such as `feature` in it replaces the value given above.
 */
export const trackFunnelStart = ({ entryPoint, feature, extraData }: FunnelStart): void =>
  trackEvent('Funnel Start', { entryPoint, feature, ...extraData });
