/*
 * Makes the function that sends the CreateChallenge mutation, without a wrap step.
 */
import { createMutation } from '~/graphql/createMutation';
import { CreateChallengeDocument } from './CreateChallenge.generated';

export const createChallenge = createMutation(() => CreateChallengeDocument);
