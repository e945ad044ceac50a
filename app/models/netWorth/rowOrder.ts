/**
 * Compares accounts for sorting; the criteria are joined with `||`, so a later one matters only if
 * all earlier ones tie at 0.
 */
interface Listed {
  type: string;
  name?: string | null;
  valueCents?: number | null;
  balanceCents?: number | null;
  institution?: { name: string } | null;
}

const compareTexts = (a: string, b: string) => (a < b ? -1 : a > b ? 1 : 0);

function compareAmounts(a: Listed, b: Listed): number {
  // Uses the first field that both entries have. If one has only `valueCents` and the other only
  // `balanceCents`, they tie.
  const field = (['valueCents', 'balanceCents'] as const).find((name) => name in a && name in b);
  return field ? (a[field] ?? 0) - (b[field] ?? 0) : 0;
}

export const getSortAccountFunc =
  (isDescending = true) =>
  (a: Listed, b: Listed): number =>
    Number(a.type === 'manual') - Number(b.type === 'manual') ||
    compareTexts(b.type, a.type) ||
    (isDescending ? compareAmounts(b, a) : compareAmounts(a, b)) ||
    (a.name != null && b.name != null ? compareTexts(a.name, b.name) : 0);

/** Sorts by institution, then by name. Entries without an institution come first. */
export const byInstitutionAndName = (a: Listed, b: Listed): number =>
  compareTexts(a.institution?.name ?? '', b.institution?.name ?? '') ||
  compareTexts(a.name ?? '', b.name ?? '');
