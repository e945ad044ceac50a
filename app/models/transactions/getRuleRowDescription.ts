/**
 * Words the label for a number of rules, with a singular for one and null for none.
 */
interface Options {
  ruleCount: number;
  showRulesInDescription: boolean;
}

export function getRuleRowDescription({
  ruleCount,
  showRulesInDescription,
}: Options): string | null {
  if (ruleCount <= 0) return null;
  const noun = ruleCount === 1 ? 'Rule' : 'Rules';
  return showRulesInDescription ? `${ruleCount} ${noun} Active` : `${ruleCount} Active`;
}
