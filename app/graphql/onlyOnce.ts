import type { RunMutation } from './createMutation';
import { type LastTry, withRequestKey } from './withRequestKey';

/**
 * For the `wrap` option of `createMutation`. The service carries out the mutation only once, even
 * if it is sent again after a lost response.
 */
export const onlyOnce =
  (name: string) =>
  <Data, Input extends object>(run: RunMutation<Data, { input: Input }>) =>
  (input: Input, lastTry?: LastTry) =>
    withRequestKey(name, input, (keyed) => run({ input: keyed }), lastTry);
