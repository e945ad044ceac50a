/*
 * Gives `trackEvent` a second name for events about linking accounts, with identical behavior.
 */
import { trackEvent } from './trackEvent';

export const trackAccountLifecycleEvent = trackEvent;
