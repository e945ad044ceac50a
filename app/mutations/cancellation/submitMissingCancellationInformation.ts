/*
 * Makes the function that sends the SubmitMissingCancellationInformation mutation, without a wrap
 * step.
 */
import { createMutation } from '~/graphql/createMutation';
import { SubmitMissingCancellationInformationDocument } from './SubmitMissingCancellationInformation.generated';

export const submitMissingCancellationInformation = createMutation(
  () => SubmitMissingCancellationInformationDocument,
);
