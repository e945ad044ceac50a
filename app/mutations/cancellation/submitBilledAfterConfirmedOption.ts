/*
 * Makes the function that sends the SubmitBilledAfterConfirmedOption mutation, without a wrap
 * step.
 */
import { createMutation } from '~/graphql/createMutation';

import { SubmitBilledAfterConfirmedOptionDocument } from './SubmitBilledAfterConfirmedOption.generated';

export const submitBilledAfterConfirmedOption = createMutation(
  () => SubmitBilledAfterConfirmedOptionDocument,
);
