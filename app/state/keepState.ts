import { resetSessionAtoms } from './atoms/resetSessionAtoms';
import { setTimePeriod } from './slices/reports/setTimePeriod';
import { getStore } from './store/getStore';
import { REDUX_STORAGE_LOAD } from './store/storageActions';
import { registeredStores } from './stores/registry';

/**
 * Returns a function that restores the current state of all stores. If the session has changed in
 * the meantime, that function does nothing and returns false.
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
    // Restores everything but the experiment variants. The service may have sent newer ones since
    // the call of `keepState`.
    store.dispatch({ type: REDUX_STORAGE_LOAD, payload: { ...before, abtests } });
    setTimePeriod(before.reports.timePeriod);
    for (const small of registeredStores.values()) {
      small.setState(smallStores.get(small) ?? small.getInitialState(), true);
    }
    resetSessionAtoms();
    return true;
  };
}
