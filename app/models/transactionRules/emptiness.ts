import type { RuleFilter, RuleUpdates } from './RuleState';

export const areRulesEmpty = (rules: object): boolean =>
  Object.values(rules).every((value) => value == null);

export const areFiltersEmpty = (filter: RuleFilter | undefined): boolean =>
  !filter ||
  areRulesEmpty([
    filter.name.val,
    filter.date,
    filter.accounts.val,
    filter.amount,
    filter.services.val,
  ]);

export function areUpdatesEmpty(updates: RuleUpdates | undefined): boolean {
  if (!updates) return true;
  const { taxDeductible, tags, ...others } = updates;
  // Treats an empty list of tags like null. The list is empty after the user has removed all tags.
  return !taxDeductible && !tags?.length && areRulesEmpty(others);
}
