import type { IgnoredFrom } from '~/graphql/schema.generated';
import type { FlatOperation } from './FlatRule';

export interface RuleBound {
  /**
   * Cents or a date. `Infinity` and `-Infinity` mean that there is no limit. Null while the field
   * is empty.
   */
  value: number | string | null;
  inclusive: boolean;
}

export interface RuleRange {
  min: RuleBound;
  max: RuleBound;
}

/** A credit is money in, and a debit is money out. */
export type RuleAmountType = 'any' | 'credit' | 'debit';

export interface RuleAmountFilter extends RuleRange {
  type: RuleAmountType;
}

export interface RuleFilter {
  name: { val: string | null; op?: 'EQ' | 'LIKE' | undefined };
  date: RuleRange | null;
  accounts: {
    val: readonly string[] | null;
    meta?: readonly { id: string; name: string }[] | null | undefined;
  };
  amount: RuleAmountFilter | null;
  /** The merchant. It is set and removed together with `name`. */
  services: { val: readonly string[] | null };
}

export interface RuleTag {
  id: string;
  tagName: string;
  colors?: { base: string } | null | undefined;
}

export interface RuleUpdates {
  name: string | null;
  category: {
    id: string;
    name: string;
    iconKey?: string | undefined;
    colors?: { base: string } | undefined;
  } | null;
  subscription: NonNullable<FlatOperation['subscription']> | null;
  ignoredFrom: IgnoredFrom | null;
  taxDeductible: boolean;
  tags: readonly RuleTag[] | null;
}

/** A rule while the user edits it. */
export interface RuleState {
  id: string | null;
  /** The transaction for which the rule is created. */
  transactionId?: string | undefined;
  /** Waits until the previous save is finished, and returns the id of the saved rule. */
  waitForSave?: (() => Promise<string | null>) | undefined;
  numMatchingTransactions: number;
  filter: RuleFilter;
  updates: RuleUpdates;
}

export const defaultRuleState: RuleState = {
  id: null,
  numMatchingTransactions: 0,
  filter: {
    name: { val: null },
    date: null,
    accounts: { val: null },
    amount: null,
    services: { val: null },
  },
  updates: {
    name: null,
    category: null,
    subscription: null,
    ignoredFrom: null,
    taxDeductible: false,
    tags: null,
  },
};
