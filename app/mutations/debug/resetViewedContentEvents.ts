/*
 * Makes the function that sends the ResetViewedContentEvents mutation, without a wrap step.
 */
import { createMutation } from '~/graphql/createMutation';
import { ResetViewedContentEventsDocument } from './ResetViewedContentEvents.generated';

export const resetViewedContentEvents = createMutation(() => ResetViewedContentEventsDocument);
