/*
 * Makes the function that sends the EnrollVelmorExperianUser mutation; unlike disenrolling, it
 * does not call onEnrollmentChanged.
 */
import { createMutation } from '~/graphql/createMutation';
import { EnrollVelmorExperianUserDocument } from './EnrollVelmorExperianUser.generated';

export const enrollVelmorExperianUser = createMutation(() => EnrollVelmorExperianUserDocument);
