/*
 * Makes the function that sends the RequestCancelAbort mutation, without a wrap step.
 */
import { createMutation } from '~/graphql/createMutation';

import { RequestCancelAbortDocument } from './RequestCancelAbort.generated';

export const requestCancelAbort = createMutation(() => RequestCancelAbortDocument);
