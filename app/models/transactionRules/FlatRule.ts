import type { IgnoredFrom } from '~/graphql/schema.generated';

interface Bound {
  value: unknown;
  inclusive: boolean;
}

interface Range {
  min: Bound;
  max: Bound;
}

interface Service {
  id: string;
  name: string;
  square_logo?: string | null | undefined;
}

interface Colors {
  base: string;
  faded?: string;
  light?: string;
}

/** The conditions that a transaction must meet for a rule to apply. */
export interface FlatMatchRules {
  transactionNameIs?: string | undefined;
  transactionNameContains?: string | undefined;
  service?: Service | undefined;
  amountIs?: number | undefined;
  amountIsGreater?: number | undefined;
  amountIsLess?: number | undefined;
  amountBetween?: { min: number; max: number } | undefined;
  absAmountBetween?: Range | undefined;
  amountCreditBetween?: Range | undefined;
  amountDebitBetween?: Range | undefined;
  accountIdIsIn?: readonly string[] | undefined;
  accountsIn?: readonly { id: string; name: string }[] | undefined;
  postedDateBetween?: Range | undefined;
}

/** The changes that a rule makes to a transaction. */
export interface FlatOperation {
  transactionCategory?:
    { id: string; label: string; iconKey?: string; colors?: Colors } | null | undefined;
  customName?: string | null | undefined;
  subscription?:
    | {
        id: string;
        name: string;
        custom_name: string | null;
        service: Service | null;
        colors: Colors;
      }
    | null
    | undefined;
  ignoredFrom?: IgnoredFrom | null | undefined;
  taxDeductible?: boolean | undefined;
  transactionTags?:
    | readonly { id: string; tagName: string; colors?: Colors | null | undefined }[]
    | null
    | undefined;
}

/** A rule in the form in which other screens pass it to the rule editor. */
export interface FlatRule {
  id?: string | undefined;
  numberMatchingTransactions: number;
  matchRules: FlatMatchRules;
  operation: FlatOperation;
  onSave?: (() => void) | undefined;
}
