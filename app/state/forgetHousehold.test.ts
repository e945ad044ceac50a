import { localFiles } from '~/platform/localFiles/localFiles.fake';
import { forgetHousehold } from './forgetHousehold';
import { setLoadedTransactionRules } from './slices/transactionRuleList/setLoadedTransactionRules';
import { getStore } from './store/getStore';

test('the rules and documents of the household that a partner leaves are gone', () => {
  setLoadedTransactionRules([{ node: { id: 'rent' } }]);
  localFiles.reset();
  forgetHousehold();
  expect(getStore().getState().transactionRuleList.loadedTransactionRules).toEqual({});
  expect(localFiles.calls.map(({ method }) => method)).toEqual(['removeAll']);
});
