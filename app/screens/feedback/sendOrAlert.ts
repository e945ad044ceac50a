import { handleMutationError } from '~/graphql/handleMutationError';
import { withRequestKey } from '~/graphql/withRequestKey';

/** Answers whether the user's words were kept. Sent again after a lost answer, they are kept once. */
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
