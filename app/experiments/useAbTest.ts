import type { AbTestsState } from '~/state/slices/abtests/abtestsReducer';
import { useRedux } from '~/state/store/useRedux';

/** One feature's variant for the signed-in user. */
export const useAbTest = <Key extends keyof AbTestsState>(key: Key): AbTestsState[Key] =>
  useRedux((state) => state.abtests[key]);
