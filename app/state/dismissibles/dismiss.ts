/*
 * Stores `true` for a flag. Keys with counts, dates or times are excluded.
 */
import type { DismissableFlag } from './dismissableDefaults';
import { setDismissableValue } from './setDismissableValue';

export const dismiss = (key: DismissableFlag): void => setDismissableValue(key, true);
