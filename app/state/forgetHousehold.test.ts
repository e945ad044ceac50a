import { localFiles } from '~/platform/localFiles/localFiles.fake';
import { forgetHousehold } from './forgetHousehold';
import { setLoadedTransactionRules } from './slices/transactionRuleList/setLoadedTransactionRules';
import { getStore } from './store/getStore';

test('after a partner leaves a household, its rules and documents are no longer on the phone', () => {
  const { getState } = getStore();
  const rules = () => getState().transactionRuleList.loadedTransactionRules;
  setLoadedTransactionRules([{ node: { id: 'rent' } }]);
  expect(Object.keys(rules())).toEqual(['rent']);
  localFiles.reset();
  forgetHousehold();
  expect(rules()).toEqual({});
  expect(localFiles.calls.map(({ method }) => method)).toEqual(['removeAll']);
});
