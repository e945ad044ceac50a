/*
 * Defines the mutation that records the user's agreement to a consent.
 */
import { createMutation } from '~/graphql/createMutation';
import { TrackConsentAgreementDocument } from './TrackConsentAgreement.generated';

export const trackConsentAgreement = createMutation(() => TrackConsentAgreementDocument);
