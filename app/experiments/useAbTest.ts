import type { AbTestsState } from '~/state/slices/abtests/abtestsReducer';
import { useRedux } from '~/state/store/useRedux';

/** Returns the signed-in user's variant of an experiment. */
export const useAbTest = <Key extends keyof AbTestsState>(key: Key): AbTestsState[Key] =>
  useRedux((state) => state.abtests[key]);
