/*
 * Reads the stored value of one key, with the type that belongs to this key.
 */
import { useRedux } from '../store/useRedux';
import type { DismissableKey, DismissablesState } from './dismissableDefaults';

export const useDismissedValue = <Key extends DismissableKey>(key: Key): DismissablesState[Key] =>
  useRedux((state) => state.dismissables[key]);
