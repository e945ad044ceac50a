/*
 * Stores a value under one key. The type parameter ties the value to its key, which the payload
 * type alone does not do.
 */
import { createBoundAction } from '~/api/createBoundAction';

import type { DismissableKey, DismissablesState } from './dismissableDefaults';
import type { SetDismissablePayload } from './dismissablesReducer';

const setValue = createBoundAction<SetDismissablePayload>('dismissables/SET_DISMISSABLE_VALUE');

export function setDismissableValue<Key extends DismissableKey>(
  key: Key,
  value: DismissablesState[Key],
): void {
  setValue({ key, value });
}
