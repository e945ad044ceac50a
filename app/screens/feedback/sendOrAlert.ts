import { handleMutationError } from '~/graphql/handleMutationError';
import { withRequestKey } from '~/graphql/withRequestKey';

/**
 * Sends the user's text, and returns whether it was saved. If the response was lost, sending it
 * again does not save it twice.
 */
export async function sendOrAlert<Input extends object>(
  name: string,
  input: Input,
  send: (input: Input & { clientMutationId: string }) => Promise<unknown>,
): Promise<boolean> {
  try {
    await withRequestKey(name, input, send);
    return true;
  } catch (error) {
    handleMutationError(error);
    return false;
  }
}
