/*
 * Sends the DisenrollVelmorExperianUser mutation and then signals the enrollment change to the
 * app's state.
 */
import { createMutation } from '~/graphql/createMutation';
import { onEnrollmentChanged } from '~/state/credit/onEnrollmentChanged';
import { DisenrollVelmorExperianUserDocument } from './DisenrollVelmorExperianUser.generated';

const send = createMutation(() => DisenrollVelmorExperianUserDocument);

export async function disenrollVelmorExperianUser(input: Parameters<typeof send>[0] = {}) {
  const result = await send(input);
  // Reached after the request resolves; a rejected request leaves the state without this signal.
  onEnrollmentChanged();
  return result;
}
