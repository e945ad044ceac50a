import type { OperationResult } from '@urql/core';
import type { RunMutation } from '~/graphql/createMutation';
import { setDismissableValue } from '~/state/dismissibles/setDismissableValue';
import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';

/**
 * Counts edits of single transactions. After a few of them, the app explains how to edit several at
 * once.
 */
export const countEdit =
  <Data, Input extends object>(run: RunMutation<Data, { input: Input }>) =>
  async (input: Input): Promise<OperationResult<Data, { input: Input }>> => {
    if (!input) throw new TypeError('An edit needs its input.');
    const result = await run({ input: { ...input } });
    const state = getState_UNSAFE();
    if (state && !result.error) {
      setDismissableValue('transactionEditCount', state.dismissables.transactionEditCount + 1);
    }
    return result;
  };
