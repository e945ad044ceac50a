/*
 * Shows the criteria of a rule as one sentence, or a prompt to add some if there are none.
 * `describeMatchRules` supplies the parts in reading order.
 */
import { Text } from '~/component-library';
import { describeMatchRules, type RuleCriteria } from './describeMatchRules';

interface Props {
  matchRules: RuleCriteria | null | undefined;
  shouldUnderline?: boolean | undefined;
}

export function TransactionRuleDescription({ matchRules, shouldUnderline = false }: Props) {
  if (!matchRules) {
    return (
      <Text.ParagraphRegular color="qz-color-text-subtle">
        Tap to add matching criteria...
      </Text.ParagraphRegular>
    );
  }
  // Highlighted parts become nested text elements and the others stay plain strings, so the
  // sentence wraps as one text. The spaces between parts come from the parts themselves.
  return (
    <Text.LabelRegular weight="regular">
      {describeMatchRules(matchRules).map(({ text, isHighlighted }, index) =>
        isHighlighted ? (
          <Text.LabelRegular
            // The index can be the key, because the parts of the sentence never change their order.
            // oxlint-disable-next-line react/no-array-index-key
            key={index}
            weight="regular"
            color="qz-color-text-brand-bold"
            decoration={shouldUnderline ? 'underline' : undefined}
          >
            {text}
          </Text.LabelRegular>
        ) : (
          text
        ),
      )}
    </Text.LabelRegular>
  );
}
