/*
 * Sends the flag that the reports reducer stores as `isEligibleForVelmorCreditScore`.
 */
import { createBoundAction } from '~/api/createBoundAction';

export const setVelmorCreditScoreEligibility = createBoundAction<boolean>(
  'reports/SET_VELMOR_CREDIT_SCORE_ELIGIBILITY',
);
