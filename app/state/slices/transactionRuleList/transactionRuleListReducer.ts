/*
 * Stores transaction rules by id, apart from the ids of the visible ones and the fetching flag.
 * Each action replaces its field as a whole, so loading a new list drops the rules loaded before.
 * The visible ids are not adjusted at that point, so an id may have no loaded rule.
 */
import { RESET_SESSION } from '~/api/sessionConstants';
import { validateActions } from '~/utilities/actions/validateActions';

import { createRecordReducer } from '../createRecordReducer';

export interface TransactionRuleEdge {
  node: { id: string };
}

export interface TransactionRuleListState {
  visibleTransactionRuleIds: readonly string[] | 'ALL';
  /**
   * The key is `node.id`. Keys that look like integers are enumerated in ascending order, so '9'
   * comes before '10' even if it was loaded later.
   */
  loadedTransactionRules: Readonly<Record<string, TransactionRuleEdge>>;
  fetching: boolean;
}

const INITIAL_STATE: TransactionRuleListState = {
  visibleTransactionRuleIds: [],
  loadedTransactionRules: {},
  fetching: false,
};

const handlers = validateActions<TransactionRuleListState>({
  'transactionRulesList/SET_VISIBLE_TRANSACTION_RULE_IDS': (
    state,
    { payload }: { payload: TransactionRuleListState['visibleTransactionRuleIds'] },
  ) => ({ ...state, visibleTransactionRuleIds: payload }),
  'transactionRulesList/SET_LOADED_TRANSACTION_RULES': (
    state,
    { payload }: { payload: readonly TransactionRuleEdge[] },
  ) => ({
    ...state,
    loadedTransactionRules: Object.fromEntries(payload.map((edge) => [edge.node.id, edge])),
  }),
  'transactionRulesList/SET_FETCHING': (state, { payload }: { payload: boolean }) => ({
    ...state,
    fetching: payload,
  }),
  // Deletes the loaded rules. Otherwise, the next user would see them until their own rules have
  // loaded.
  [RESET_SESSION]: () => INITIAL_STATE,
});

export const transactionRuleListReducer = createRecordReducer(INITIAL_STATE, handlers);
