/*
 * Reads the flags that decide which optional pages the more menu offers, from an experiment and
 * from the app's state.
 */
import { useAbTest } from '~/experiments/useAbTest';
import { useRedux } from '~/state/store/useRedux';

export const useBudgetInMoreMenu = (): boolean => Boolean(useAbTest('budgetInMoreMenu'));

export const useLearningTab = (): { appUseLearningTab: boolean } => ({
  appUseLearningTab: useRedux((state) => state.appState.appUseLearningTab),
});

/**
 * The returned object is new on each render, so take the fields out of it before using them as
 * hook dependencies.
 */
export const useDebtPaydownTab = () => ({
  showDebtPaydownTab: useRedux((state) => state.appState.appUseDebtPaydownTab),
  userHasDebtSignal: useRedux((state) => state.appState.userHasDebtSignal),
  userHasDebtPaydownPlan: useRedux((state) => state.appState.userHasDebtPaydownPlan),
});
