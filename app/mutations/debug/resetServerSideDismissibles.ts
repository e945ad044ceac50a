/*
 * Makes the function that sends the ResetServerSideDismissibles mutation, without a wrap step.
 */
import { createMutation } from '~/graphql/createMutation';
import { ResetServerSideDismissiblesDocument } from './ResetServerSideDismissibles.generated';

export const resetServerSideDismissibles = createMutation(
  () => ResetServerSideDismissiblesDocument,
);
