/*
 * Makes the function that sends the UpdateChallenge mutation; advanceChallenge calls it and merges
 * simultaneous equal changes.
 */
import { createMutation } from '~/graphql/createMutation';
import { UpdateChallengeDocument } from './UpdateChallenge.generated';

export const updateChallenge = createMutation(() => UpdateChallengeDocument);
