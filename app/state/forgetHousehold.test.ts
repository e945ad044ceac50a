/*
 * Checks that leaving a household clears the loaded transaction rules and the local files, using
 * the real store and a fake for the files.
 */
import { localFiles } from '~/platform/localFiles/localFiles.fake';
import { forgetHousehold } from './forgetHousehold';
import { setLoadedTransactionRules } from './slices/transactionRuleList/setLoadedTransactionRules';
import { getStore } from './store/getStore';

test('when a partner leaves a household, their phone deletes the household’s rules and documents', () => {
  const { getState } = getStore();
  const rules = () => getState().transactionRuleList.loadedTransactionRules;
  setLoadedTransactionRules([{ node: { id: 'rent' } }]);
  expect(Object.keys(rules())).toEqual(['rent']);
  // Drops the calls recorded so far, so that the list below holds only those made by
  // `forgetHousehold`.
  localFiles.reset();
  forgetHousehold();
  expect(rules()).toEqual({});
  expect(localFiles.calls.map(({ method }) => method)).toEqual(['removeAll']);
});
