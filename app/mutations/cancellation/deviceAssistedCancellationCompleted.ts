/*
 * Makes the function that sends the DeviceAssistedCancellationCompleted mutation, the counterpart
 * of deviceAssistedCancellationStarted.
 */
import { createMutation } from '~/graphql/createMutation';
import { DeviceAssistedCancellationCompletedDocument } from './DeviceAssistedCancellationCompleted.generated';

export const deviceAssistedCancellationCompleted = createMutation(
  () => DeviceAssistedCancellationCompletedDocument,
);
