/*
 * Reports the stages of a bill negotiation login through one mutation. A shared factory binds the
 * event name, so the exported functions differ in that name alone.
 */
import { createMutation } from '~/graphql/createMutation';
import { logger } from '~/utilities/logger/logger';
import { TrackBillNegotiationLoginEventDocument } from './TrackBillNegotiationLoginEvent.generated';

const trackBillNegotiationLoginEvent = createMutation(() => TrackBillNegotiationLoginEventDocument);

interface LoginEvent {
  screenName: string;
  serviceNodeId?: string | null | undefined;
  serviceName?: string | null | undefined;
  additionalData?: Record<string, unknown>;
}

/**
 * Callers get nothing to wait for. A rejected request ends as a logged warning, so it causes no
 * unhandled rejection in the login flow. A null, missing or empty serviceName is sent as
 * 'unknown'.
 */
const tracker =
  (eventName: string) =>
  (event: LoginEvent): void =>
    void trackBillNegotiationLoginEvent({
      ...event,
      eventName,
      serviceName: event.serviceName || 'unknown',
    }).catch((error: unknown) => logger.warn('A login event was not sent', { eventName, error }));

export const trackBillNegotiationLoginStart = tracker('BILL_NEGOTIATION_LOGIN_START');
export const trackBillNegotiationLoginSuccess = tracker('BILL_NEGOTIATION_LOGIN_SUCCESS');
export const trackBillNegotiationLoginFailed = tracker('BILL_NEGOTIATION_LOGIN_FAILURE');
export const trackBillNegotiationMFARequest = tracker('BILL_NEGOTIATION_MFA_REQUEST');
