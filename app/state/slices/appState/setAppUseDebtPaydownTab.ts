/*
 * Updates the tab flag, the debt signal and the plan flag together.
 */
import { createBoundAction } from '~/api/createBoundAction';

export const setAppUseDebtPaydownTab = createBoundAction<{
  shouldUseDebtPaydownTab: boolean;
  hasDebtSignal: boolean;
  hasDebtPaydownPlan: boolean;
}>('appState/SET_APP_USER_DEBT_PAYDOWN_TAB');
