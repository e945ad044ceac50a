/*
 * Stores whether the learning tab is used, passed inside an object.
 */
import { createBoundAction } from '~/api/createBoundAction';

export const setAppUseLearningTab = createBoundAction<{ shouldUseLearningTab: boolean }>(
  'appState/SET_APP_USE_LEARNING_TAB',
);
