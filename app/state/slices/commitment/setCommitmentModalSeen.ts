/*
 * Stores the day on which the praising pop-up was last shown.
 */
import { createBoundAction } from '~/api/createBoundAction';

export const setCommitmentModalSeen = createBoundAction<string>(
  'commitToFinances/SET_COMMITMENT_MODAL_SEEN',
);
