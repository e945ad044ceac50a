import { trackEvent } from './trackEvent';

/** An event in the life of a linked account. */
export const trackAccountLifecycleEvent = trackEvent;
