/*
 * Holds the rule that the editor's screens share and offers setters that each replace one part of
 * it. The setters go through two small merge functions, one for filters and one for updates, which
 * leave the other parts as they were. Clearing a part restores its default filter or sets its
 * update to null, along with any value that belongs to the same switch.
 */
import { useAtom } from 'jotai';
import { RESET } from 'jotai/utils';
import { useMemo } from 'react';
import {
  defaultRuleState,
  type RuleFilter,
  type RuleUpdates,
} from '~/models/transactionRules/RuleState';
import { atomForFlow } from '~/state/atoms/atomForFlow';

/**
 * The values are property names of the rule's updates, since `clearUpdate` uses them directly as
 * keys.
 */
export const RuleUpdateClearKey = {
  Category: 'category',
  Name: 'name',
  Subscription: 'subscription',
  Ignored: 'ignoredFrom',
  Tags: 'tags',
} as const;

export const RuleFilterClearKey = {
  Amount: 'amount',
  Name: 'name',
  Account: 'accounts',
  Date: 'date',
} as const;

/**
 * The union of a map's values, such as 'amount' | 'name' | 'accounts' | 'date' for the filter
 * keys.
 */
type ValueOf<Keys> = Keys[keyof Keys];

export const ruleStateAtom = atomForFlow(defaultRuleState);

/**
 * Returns the rule that the user is editing, and functions that change it. All screens of the rule
 * editor share this rule.
 */
export function useTransactionRulesState() {
  const [state, setRule] = useAtom(ruleStateAtom);
  // Memoized so that the setters keep their identity between renders and can be listed as effect
  // dependencies without running the effect again.
  const setters = useMemo(() => {
    // Merges into the latest rule, not the one from the last render. Two setters called in a row,
    // as when tags and the tax flag are saved together, therefore both take effect. The merge is
    // shallow: a given part replaces the old value whole.
    const setFilter = (part: Partial<RuleFilter>) =>
      setRule((rule) => ({ ...rule, filter: { ...rule.filter, ...part } }));
    const setUpdates = (part: Partial<RuleUpdates>) =>
      setRule((rule) => ({ ...rule, updates: { ...rule.updates, ...part } }));
    return {
      setRule,
      resetRuleStateAtom: () => setRule(RESET),
      // Leaves `services` as it is, so a caller that changes the name must deal with the merchant
      // separately.
      setNameFilter: (name: RuleFilter['name']) => setFilter({ name }),
      setDateFilter: (date: RuleFilter['date']) => setFilter({ date }),
      setAccountFilter: (accounts: RuleFilter['accounts']) => setFilter({ accounts }),
      setAmountFilter: (amount: RuleFilter['amount']) => setFilter({ amount }),
      setRenameUpdate: (name: RuleUpdates['name']) => setUpdates({ name }),
      setChangeCategoryUpdate: (category: RuleUpdates['category']) => setUpdates({ category }),
      setAssignToBillUpdate: (subscription: RuleUpdates['subscription']) =>
        setUpdates({ subscription }),
      setIgnoreUpdate: (ignoredFrom: RuleUpdates['ignoredFrom']) => setUpdates({ ignoredFrom }),
      setTaxDeductibleUpdate: (taxDeductible: boolean) => setUpdates({ taxDeductible }),
      setTagsUpdate: (tags: RuleUpdates['tags']) => setUpdates({ tags }),
      // The tags share a switch with "Tax Deductible", and the name shares one with the merchant.
      // So both values of a switch are cleared together.
      clearUpdate: (key: ValueOf<typeof RuleUpdateClearKey>) =>
        setUpdates({ [key]: null, ...(key === 'tags' && { taxDeductible: false }) }),
      clearFilter: (key: ValueOf<typeof RuleFilterClearKey>) =>
        setFilter({
          [key]: defaultRuleState.filter[key],
          ...(key === 'name' && { services: { val: null } }),
        }),
    };
  }, [setRule]);
  return { state, filter: state.filter, updates: state.updates, ...setters };
}
