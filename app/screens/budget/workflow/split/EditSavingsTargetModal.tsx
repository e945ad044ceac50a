/*
 * Lets the user type one of the two amounts in whole dollars and shows what remains for the other.
 * Only the typed text is state; the amount, the warning and the remainder are derived from it on
 * each render. Confirming builds a complete split, passes it to `onDone` and closes the modal.
 */
import { useState } from 'react';
import { Button, SafeAreaBox, Text } from '~/component-library';
import { useNumberKeyboard } from '~/components/numberKeyboard/useNumberKeyboard';
import { splitBySpending } from '~/models/budget/spendingSavingSplit';
import { dollarsToCents } from '~/utilities/money/dollarsToCents';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import type { SplitToEdit } from './SavingsTargetInputs';

const EDGES = ['bottom'] as const;
const WORDS = {
  spendingBudget: { title: 'Spending Budget', other: 'savings target' },
  savingsTarget: { title: 'Savings Target', other: 'spending budget' },
};

/**
 * `openedWith` selects both the wording and the field to edit, such as `savingsTargetCents`.
 */
interface Props extends SplitToEdit {
  openedWith: keyof typeof WORDS;
  onRequestClose: () => void;
}

/**
 * Edits the spending budget or the savings target. The other amount becomes the rest of the total.
 */
export function EditSavingsTargetModal({ openedWith, onDone, onRequestClose, ...split }: Props) {
  const total = split.totalAmountToAllocateCents;
  // Null means that nothing was typed yet, so the opening amount keeps its exact cents. An empty
  // string means that the user cleared the field, which counts as 0.
  const [typed, setTyped] = useState<string | null>(null);
  const opening = split[`${openedWith}Cents`];
  const wanted = typed === null ? opening : dollarsToCents(typed || '0');
  // The total is shown rounded to whole dollars. The user may type the shown amount, even if it was
  // rounded up.
  const isTooMuch = (cents: number): boolean =>
    cents > Math.max(total, Math.round(total / 100) * 100);
  // Caps an amount that was accepted because of rounding. With a total of 123,456 cents, shown as
  // $1,235, typing 1235 gives 123,500, which is cut to 123,456 and leaves 0.
  const amount = Math.min(wanted, total);

  // An opening amount that rounds to $0 is shown as an empty field, so the user does not type
  // after a zero.
  const { display, keyboard, setHasError } = useNumberKeyboard({
    value: typed ?? String(Math.round(opening / 100) || ''),
    // Checks the new text directly, because `typed` still has its old value until the next render.
    onChange: (text) => {
      setTyped(text);
      setHasError(isTooMuch(dollarsToCents(text || '0')));
    },
    allowZero: true,
    allowDecimal: false,
  });

  // `splitBySpending` expects the spending part, so a savings target is converted first: 50,000 of
  // 300,000 becomes a spending budget of 250,000.
  const done = (): void => {
    onDone(splitBySpending(total, openedWith === 'spendingBudget' ? amount : total - amount));
    onRequestClose();
  };

  return (
    <SafeAreaBox edges={EDGES} ph={3} pt={2} pb={5} gap={2}>
      <Text.LabelRegular align="center" accessibilityRole="header">
        {WORDS[openedWith].title}
      </Text.LabelRegular>
      {display}
      <Text.ParagraphRegular
        align="center"
        accessibilityLiveRegion="polite"
        color={isTooMuch(wanted) ? 'qz-color-text-semantic-metricWarning' : 'qz-color-text-subtle'}
      >
        {isTooMuch(wanted)
          ? `You have ${formatWholeAmount(total)} to split.`
          : `That leaves ${formatWholeAmount(total - amount)} for your ${WORDS[openedWith].other}.`}
      </Text.ParagraphRegular>
      {keyboard}
      <Button label="Set Amount" width="full-width" isDisabled={isTooMuch(wanted)} onPress={done} />
    </SafeAreaBox>
  );
}
