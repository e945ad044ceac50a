import { createMutation } from '~/graphql/createMutation';
import { onCreditStandingChanged } from '~/state/credit/onCreditStandingChanged';
import { DisenrollVelmorExperianUserDocument } from './DisenrollVelmorExperianUser.generated';

const send = createMutation(() => DisenrollVelmorExperianUserDocument);

export async function disenrollVelmorExperianUser(input: Parameters<typeof send>[0] = {}) {
  const result = await send(input);
  onCreditStandingChanged();
  return result;
}
