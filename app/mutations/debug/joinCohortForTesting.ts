/*
 * Makes the function that sends the JoinCohortForTesting mutation, without a wrap step.
 */
import { createMutation } from '~/graphql/createMutation';
import { JoinCohortForTestingDocument } from './JoinCohortForTesting.generated';

export const joinCohortForTesting = createMutation(() => JoinCohortForTestingDocument);
