/**
 * Turns an account's custom type into display labels and picks the singular or plural form for a
 * count. A null, undefined or unlisted type gets the Account labels.
 */
interface Labels {
  singular: string;
  plural: string;
  shortSingular?: string;
  shortPlural?: string;
}

const same = (label: string): Labels => ({ singular: label, plural: label });
const counted = (label: string): Labels => ({ singular: label, plural: `${label}s` });

const UNKNOWN = counted('Account');

const customTypeToLabel: Record<string, Labels> = {
  checking: same('Checking'),
  saving: same('Savings'),
  credit: { ...counted('Credit card'), shortSingular: 'Card', shortPlural: 'Cards' },
  investment: counted('Investment'),
  loan: counted('Loan'),
  mortgage: counted('Mortgage'),
  peerToPeer: same('Peer-to-peer'),
  prepaid: same('Prepaid'),
  debit: same('Debit'),
  unknown: UNKNOWN,
  other: counted('Other'),
};

export const labelsOf = (customType: string | null | undefined): Labels =>
  customTypeToLabel[customType ?? 'unknown'] ?? UNKNOWN;

export function getTallyAccountType(count: number, customType: string | null | undefined): string {
  // The defaults fill in where a type has no short form, so two credit accounts give "Cards" while
  // two loans give "Loans".
  const { singular, plural, shortSingular = singular, shortPlural = plural } = labelsOf(customType);
  return count === 1 ? shortSingular : shortPlural;
}
