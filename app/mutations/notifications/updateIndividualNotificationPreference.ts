/*
 * Defines the mutation that turns one notification on or off for one medium, taking the preference
 * as an object and flattening it for the request.
 */
import { createMutation, type RunMutation } from '~/graphql/createMutation';
import {
  UpdateIndividualNotificationPreferenceDocument,
  type UpdateIndividualNotificationPreferenceMutation as Answer,
  type UpdateIndividualNotificationPreferenceMutationVariables as Variables,
} from './UpdateIndividualNotificationPreference.generated';

interface Choice {
  preference: { notificationId: string; medium: string };
  enabled: boolean;
}

export const updateIndividualNotificationPreference = createMutation(() => ({
  query: UpdateIndividualNotificationPreferenceDocument,
  // The fields are picked by name, so a caller can pass a larger preference object without its
  // other fields reaching the input. `enabled` is the new setting, not the current one.
  wrap:
    (run: RunMutation<Answer, Variables>) =>
    ({ preference: { notificationId, medium }, enabled }: Choice) =>
      run({ input: { notificationId, medium, enabled } }),
}));
