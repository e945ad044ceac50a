/*
 * Predicts whether one notification preference is on or off from the mutation's input alone, so
 * the result does not depend on what the cache holds.
 */
import type { UpdateIndividualNotificationPreferenceInput } from '../../schema.generated';
import type { OptimisticResult } from './types';

export const updateIndividualNotificationPreference: OptimisticResult<
  UpdateIndividualNotificationPreferenceInput
> = ({ input }) => ({
  __typename: 'UpdateIndividualNotificationPreferencePayload',
  individualNotificationPreference: {
    __typename: 'IndividualNotificationPreference',
    id: input.notificationId,
    enabled: input.enabled,
  },
});
