import { resetSessionAtoms } from './atoms/resetSessionAtoms';
import { setTimePeriod } from './slices/reports/setTimePeriod';
import { getStore } from './store/getStore';
import { REDUX_STORAGE_LOAD } from './store/storageActions';
import { registeredStores } from './stores/registry';

/**
 * Answers how to bring back what the user has chosen, selected or put away since then. That works
 * only while the same user is signed in.
 */
export function keepState(): () => boolean {
  const store = getStore();
  const before = store.getState();
  const smallStores = new Map(
    [...registeredStores.values()].map((small) => [small, small.getState()]),
  );
  return () => {
    const { abtests, session } = store.getState();
    if (session.sessionId !== before.session.sessionId) return false;
    // The variants may have arrived since.
    store.dispatch({ type: REDUX_STORAGE_LOAD, payload: { ...before, abtests } });
    setTimePeriod(before.reports.timePeriod);
    for (const small of registeredStores.values()) {
      small.setState(smallStores.get(small) ?? small.getInitialState(), true);
    }
    resetSessionAtoms();
    return true;
  };
}
