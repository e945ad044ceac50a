/*
 * Makes the function that sends the ImportFixtures mutation, without a wrap step.
 */
import { createMutation } from '~/graphql/createMutation';
import { ImportFixturesDocument } from './ImportFixtures.generated';

export const importFixtures = createMutation(() => ImportFixturesDocument);
