/*
 * Changes the plan flag alone and leaves the other debt flags.
 */
import { createBoundAction } from '~/api/createBoundAction';

export const setUserHasDebtPaydownPlan = createBoundAction<boolean>(
  'appState/SET_APP_USER_HAS_DEBT_PAYDOWN_PLAN',
);
