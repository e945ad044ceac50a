/*
 * Makes the function that sends the SubmitNpsResponse mutation, without a wrap step.
 */
import { createMutation } from '~/graphql/createMutation';
import { SubmitNpsResponseDocument } from './SubmitNpsResponse.generated';

export const submitNpsResponse = createMutation(() => SubmitNpsResponseDocument);
