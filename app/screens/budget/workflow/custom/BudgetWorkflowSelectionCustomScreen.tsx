/*
 * Lets the user set a custom amount with step buttons, number keys or the graph. All three change
 * one local amount in cents, and each change passes through `clampBudgetAmount`. The caller learns
 * of the result only on "Save"; closing the screen in another way drops it. While the user types,
 * the keys take the place of the step buttons and the graph.
 */
import { useState } from 'react';
import {
  Box,
  Button,
  hapticFeedback,
  Pressable,
  Row,
  SafeAreaBox,
  Text,
  useMediaQueries,
} from '~/component-library';
import { useNumberKeyboard } from '~/components/numberKeyboard/useNumberKeyboard';
import { clampBudgetAmount } from '~/models/budget/budgetAmounts';
import {
  checkedOf,
  type RecentBillTransaction,
  type Records,
} from '~/models/budget/workflowRecords';
import { dollarsToCents } from '~/utilities/money/dollarsToCents';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { AmountButton } from './AmountButton';
import { BudgetWorkflowAmountSelectionGraph } from './BudgetWorkflowAmountSelectionGraph';

export interface CustomAmountProps {
  amount: number;
  onSave: (amount: number) => void;
  onRequestClose: () => void;
}

interface Props extends CustomAmountProps {
  transactions: Records<RecentBillTransaction>;
  isIncome: boolean;
}

/**
 * Defined outside the component, so that every render passes the same array.
 */
const EDGES = ['bottom'] as const;

export function BudgetWorkflowSelectionCustomScreen({
  onSave,
  onRequestClose,
  isIncome,
  ...given
}: Props) {
  const isSmall = useMediaQueries().mediaHeight === 'small';
  // The given amount is only the starting value; a later change of the prop does not replace what
  // the user has set.
  const [amount, setAnyAmount] = useState(given.amount);
  const [isTyping, setIsTyping] = useState(false);
  const setAmount = (wanted: number): void => setAnyAmount(clampBudgetAmount(wanted));
  // Only ticked transactions feed the graph, which is left out if there are none.
  const transactions = checkedOf(given.transactions);
  const Amount = isSmall ? Text.HeadingSmall : Text.HeadingLarge;

  // The keys work in whole dollars: 123,456 cents appear as "1234". The cents stay in the amount
  // until the user types, since only `onChange` writes it back.
  const { keyboard } = useNumberKeyboard({
    value: String(Math.floor(amount / 100)),
    // Deleting the last digit gives an empty text, which counts as $0 before the limits apply.
    onChange: (text) => setAmount(dollarsToCents(text || '0')),
    allowDecimal: false,
  });

  const step = (cents: number) => (): void => {
    hapticFeedback('selection');
    // Must compute from the previous state, not from `amount`. A held `AmountButton` repeats the
    // handler from the render in which the hold began, so a captured amount of 5000 would give
    // 5100 on every tick.
    setAnyAmount((before) => clampBudgetAmount(before + cents));
  };

  // Hands over the amount before asking to close, so the caller has it by the time the screen goes
  // away.
  const save = (): void => {
    onSave(amount);
    onRequestClose();
  };

  // "Set Amount" only ends the typing and returns to the graph; it saves nothing. The separate
  // keys make React mount a new button for "Save" instead of changing the one just pressed.
  return (
    <SafeAreaBox edges={EDGES} pt={2} pb={5} gap={3}>
      <Row ph={3} alignItems="center" justifyContent={isTyping ? 'center' : 'space-between'}>
        {!isTyping && <AmountButton type="decrement" onStep={step(-100)} />}
        <Pressable
          alignItems="center"
          gap={1}
          accessibilityLabel={`Custom Amount ${formatWholeAmount(amount)}`}
          accessibilityHint="Shows or hides the number keys"
          accessibilityLiveRegion="polite"
          onPress={() => setIsTyping(!isTyping)}
        >
          <Text.Tracked color="qz-color-text-subtle">Custom Amount</Text.Tracked>
          <Box bb={2} borderColor={isTyping ? 'qz-color-border-bold' : 'qz-color-border-default'}>
            <Amount>{formatWholeAmount(amount)}</Amount>
          </Box>
        </Pressable>
        {!isTyping && <AmountButton type="increment" onStep={step(100)} />}
      </Row>
      {isTyping && <Box ph={3}>{keyboard}</Box>}
      {!isTyping && transactions.length > 0 && (
        <BudgetWorkflowAmountSelectionGraph
          height={isSmall ? 120 : 180}
          budgetAmount={amount}
          {...{ transactions, setAmount, isIncome }}
        />
      )}
      <Box ph={3}>
        {isTyping ? (
          <Button
            key="set"
            label="Set Amount"
            width="full-width"
            onPress={() => setIsTyping(false)}
          />
        ) : (
          <Button key="save" label="Save" width="full-width" onPress={save} />
        )}
      </Box>
    </SafeAreaBox>
  );
}
