/*
 * Binds the generated mutation document to the function that `trackOfferEvent` calls.
 */
import { createMutation } from '~/graphql/createMutation';
import { RecordOfferEventDocument } from './RecordOfferEvent.generated';

export const recordOfferEvent = createMutation(() => RecordOfferEventDocument);
