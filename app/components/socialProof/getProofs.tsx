/*
 * Builds short sentences about savings, split into bill reductions and savings goals. A shared
 * helper puts them together and highlights the phrase in the middle, and the results have the
 * shape of a `Proof` with `text`.
 */
import type { ReactNode } from 'react';
import { Text, type ColorName } from '~/component-library';
import { financialGoalFeatureName } from '~/models/goals/financialGoalFeatureName';

/**
 * The order in a row is name, amount, pronoun, provider. The amounts have no dollar sign, because
 * `getProofs` adds it: '37.52' becomes "saved $37.52".
 */
const LOWERED_BILLS = [
  ['Daniel', '235.06', 'his', 'Verizon'],
  ['Priya', '173.20', 'her', 'Comcast'],
  ['Laura', '443.88', 'her', 'AT&T'],
  ['Marcus', '37.52', 'his', 'ADT Security'],
  ['Owen', '189.45', 'his', 'Time Warner'],
  ['Victor', '120.00', 'his', 'DirectTV'],
  ['Andre', '80.00', 'his', 'Dish Network'],
  ['Peter', '235.50', 'his', 'Charter Spectrum'],
] as const;

/**
 * Returns texts about the savings of other users, such as "Felix just added $25 into his Rainy Day
 * goal."
 */
export function getProofs({
  highlightColor = 'qz-color-text-default',
}: { highlightColor?: ColorName } = {}) {
  // Adds the spaces around the phrase itself, so `phrase` and `rest` must not bring their own.
  const line = (name: string, phrase: string, rest: string): { text: ReactNode } => ({
    text: (
      <>
        {`${name} just `}
        <Text.Decoration weight="medium" color={highlightColor}>
          {phrase}
        </Text.Decoration>
        {` ${rest}`}
      </>
    ),
  });
  // Both arrays are new after each call, so a component should keep the result instead of calling
  // this in each render.
  return {
    lower: LOWERED_BILLS.map(([name, amount, pronoun, provider]) =>
      line(name, `saved $${amount}`, `by lowering ${pronoun} ${provider} bill.`),
    ),
    savings: [
      line('Noah', 'reached $500', `in his ${financialGoalFeatureName.titleCaseSingular}.`),
      line('Felix', 'added $25', 'into his Rainy Day goal.'),
      line('Grace', 'reached $800', 'in her Vacation goal.'),
    ],
  };
}
