import { createBoundAction } from '~/api/createBoundAction';
import type { CohortFlags } from './abtestsReducer';

/** Sets all flags in one step, so that no screen sees a mix of old and new flags. */
export const setCohorts = createBoundAction<CohortFlags>('abtests/SET_COHORTS');
