/*
 * Makes the function that sends the DeleteFixtureData mutation, without a wrap step.
 */
import { createMutation } from '~/graphql/createMutation';
import { DeleteFixtureDataDocument } from './DeleteFixtureData.generated';

export const deleteFixtureData = createMutation(() => DeleteFixtureDataDocument);
