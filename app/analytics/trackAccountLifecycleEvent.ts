import { trackEvent } from './trackEvent';

/** Tracks what happens to a linked account. */
export const trackAccountLifecycleEvent = trackEvent;
