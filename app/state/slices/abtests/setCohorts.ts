import { createBoundAction } from '~/api/createBoundAction';
import type { CohortFlags } from './abtestsReducer';

/** Sets all flags at once, so that screens never use only some of the new ones. */
export const setCohorts = createBoundAction<CohortFlags>('abtests/SET_COHORTS');
