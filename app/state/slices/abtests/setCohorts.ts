import { createBoundAction } from '~/api/createBoundAction';
import type { CohortFlags } from './abtestsReducer';

/** All flags at once, so that no screen ever sees half of an answer. */
export const setCohorts = createBoundAction<CohortFlags>('abtests/SET_COHORTS');
