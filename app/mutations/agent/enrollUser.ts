/*
 * Makes the function that sends the AiAgentEnrollUser mutation, without a wrap step.
 */
import { createMutation } from '~/graphql/createMutation';
import { AiAgentEnrollUserDocument } from './AiAgentEnrollUser.generated';

export const enrollUser = createMutation(() => AiAgentEnrollUserDocument);
