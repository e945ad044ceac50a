/**
 * Turns a yearly charge count into a label. An entry without an adverb uses its adjective for both
 * forms.
 */
const LABELS: Record<number, [adjective: string, adverb?: string]> = {
  1: ['Annual', 'Annually'],
  2: ['Bi-annual', 'Bi-annually'],
  4: ['Quarterly'],
  6: ['Bi-monthly'],
  12: ['Monthly'],
  24: ['Twice a Month'],
  26: ['Bi-weekly'],
  52: ['Weekly'],
};

/** Returns the name of a charge's frequency, such as "Monthly". */
export function formatFrequency(
  chargesPerYear: number | string | null | undefined,
  isAdverb = false,
): string {
  const count = Number.parseInt(String(chargesPerYear), 10);
  // Zero ends here, and so does NaN, which null or text without a leading number becomes.
  if (!count) return 'Irregular';
  // A count without a label, such as 3, becomes "3x per year".
  const [adjective, adverb = adjective] = LABELS[count] ?? [`${chargesPerYear}x per year`];
  return isAdverb ? adverb : adjective;
}
