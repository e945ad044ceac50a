/*
 * Makes the function that sends the DeviceAssistedCancellationStarted mutation, the counterpart of
 * deviceAssistedCancellationCompleted.
 */
import { createMutation } from '~/graphql/createMutation';
import { DeviceAssistedCancellationStartedDocument } from './DeviceAssistedCancellationStarted.generated';

export const deviceAssistedCancellationStarted = createMutation(
  () => DeviceAssistedCancellationStartedDocument,
);
