/*
 * Accepts `cut-waste-journey_savings` and `cut-waste-journey_spend`; others become
 * `cut-waste-journey_off`.
 */
import { createCohortCast } from './createCohortCast';

export const castStringToUserJourneyCohort = createCohortCast('cut-waste-journey', [
  'savings',
  'spend',
]);

export type UserJourneyCohort = ReturnType<typeof castStringToUserJourneyCohort>;
