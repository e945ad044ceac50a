/*
 * Stores `false` for a flag, so that its hint can appear again.
 */
import type { DismissableFlag } from './dismissableDefaults';
import { setDismissableValue } from './setDismissableValue';

export const undismiss = (key: DismissableFlag): void => setDismissableValue(key, false);
