/*
 * Supplies `weekly_replay` as the value for the input field `AddStreakEntryInput.actionType`.
 */
import type { Probes } from '../../domain.ts';

export default { values: { 'AddStreakEntryInput.actionType': 'weekly_replay' } } satisfies Probes;
