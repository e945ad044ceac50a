/*
 * Turns a step of the Akoya linking flow into an event name and sends it with optional properties.
 */
import type { AnalyticsProperties } from './AnalyticsProperties';
import { trackEvent } from './trackEvent';

/**
 * These texts become part of the event names, so changing one changes the name that the analytics
 * services receive. For example, `flowStart` is sent as "AkoyaLink Flow Start".
 */
const TITLES = {
  authUrlMissing: 'Auth Url Missing',
  flowStart: 'Flow Start',
  flowConsentGoBack: 'Flow Consent Go Back',
  flowConsentClose: 'Flow Consent Close',
  flowConsentContinue: 'Flow Consent Continue',
  flowStartGoBack: 'Flow Start Go Back',
  flowCompleteGoBack: 'Flow Complete Go Back',
  flowError: 'Flow Error',
  flowCompleteSuccess: 'Flow Complete Success',
  flowCompleteFailed: 'Flow Complete Failed',
  flowCompleteFailedUnsupportedMobile: 'Flow Complete Failed Unsupported Mobile',
} as const;

/**
 * Derived from `TITLES`, so a new action needs only a new entry there, and an unknown action
 * doesn't compile.
 */
export type AkoyaAction = keyof typeof TITLES;

/** Tracks one step of linking a bank through the bank's own website. */
export const trackAkoyaEvent = ({
  action,
  eventProps,
}: {
  action: AkoyaAction;
  eventProps?: AnalyticsProperties;
}): void => trackEvent(`AkoyaLink ${TITLES[action]}`, eventProps);
