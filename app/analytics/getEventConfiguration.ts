export interface EventConfiguration {
  braze: boolean;
  firebase: boolean;
  segment: boolean;
  singular: boolean;
}

const DEFAULT: EventConfiguration = { braze: true, firebase: true, segment: true, singular: false };
const WITH_ATTRIBUTION: EventConfiguration = { ...DEFAULT, singular: true };

/**
 * Events that are also sent to the ad attribution service. They show which ad campaigns bring the
 * most valuable users.
 */
const ATTRIBUTED = new Set([
  'Account Link First Time',
  'Bill Negotiation First Time',
  'Mobile Login',
  'Mobile Signup',
  'Quality User Detected',
  'Savings Plan Created High Balance FE',
]);

/** Returns which services receive an event. */
export const getEventConfiguration = (eventName: string): EventConfiguration =>
  ATTRIBUTED.has(eventName) ? WITH_ATTRIBUTION : DEFAULT;
