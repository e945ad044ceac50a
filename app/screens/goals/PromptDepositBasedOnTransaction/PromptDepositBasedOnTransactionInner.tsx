/*
 * Offers a small deposit into a savings goal after money has arrived, then replaces itself with a
 * confirmation once the deposit is sent. The chosen goal supplies the source account and savings
 * plan for the transfer, and the chosen quick amount drives the button label, the balance check
 * and the transfer itself. A problem found by the check disables the button and appears as a
 * banner below the goal. While a transfer is being sent, neither the amount nor the goal can be
 * changed here.
 */
import { useState } from 'react';
import {
  BannerInline,
  Box,
  Card,
  CloseButton_Deprecated,
  ContentRow,
  Text,
} from '~/component-library';
import { getIconPropsOrDefault } from '~/components/goals/getIconPropsOrDefault';
import { ContentContainer } from '~/components/goals/layout/ContentContainer';
import { FooterButton } from '~/components/goals/layout/FooterButton';
import { StepFooter } from '~/components/goals/layout/StepFooter';
import { useSavingsTransfer } from '~/components/goals/useSavingsTransfer';
import { formatShortAccountLabel } from '~/models/accounts/formatShortAccountLabel';
import { getErrorMessageForGoalTransfer } from '~/models/goals/getErrorMessageForGoalTransfer';
import { isOpenFinancialGoal, type SavingsGoal } from '~/models/goals/goalKinds';
import { HomeScreenPseudoHeader } from '~/navigation/frames/topTabs/HomeScreenPseudoHeader';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import {
  DollarsAndCentsDisplay,
  InstantDepositSelector,
  QUICK_AMOUNTS,
  RoundedBackgroundBottom,
} from './parts';
import { openGoalSelectorSheet } from './openGoalSelectorSheet';
import {
  CATEGORY_WORDS,
  PromptDepositBasedOnTransactionConfirmation,
  type PromptCategory,
} from './PromptDepositBasedOnTransactionConfirmation';

interface Props {
  promptCategory: PromptCategory;
  /**
   * The amount is in cents and may have either sign, because only its absolute value is displayed.
   */
  transaction: { amount: number; shortName: string };
  /**
   * The tuple type demands at least one goal, so the fallback to `goals[0]` below is always
   * defined.
   */
  goals: [SavingsGoal, ...SavingsGoal[]];
  onClose: () => void;
}

/**
 * The header and the box under it share this color so that they form one band.
 * `RoundedBackgroundBottom` fills its curve with the same token, so change both together.
 */
const BAND = 'qz-color-fill-semantic-success-subtle';

export function PromptDepositBasedOnTransactionInner({
  promptCategory,
  transaction,
  goals,
  onClose,
}: Props) {
  // Lets the user switch only to a goal with a target. A goal without one is preselected only if no
  // goal with a target is active.
  const choices = goals.filter((goal) => !isOpenFinancialGoal(goal));
  // The initializer runs only on the first render, so a later change of `goals` does not move the
  // selection. Goals with a target occur twice in the searched list, which does no harm because
  // `find` stops at the first match. The id is undefined if every goal is complete or paused.
  const [goalId, setGoalId] = useState(
    () => [...choices, ...goals].find(({ isComplete, pausedAt }) => !isComplete && !pausedAt)?.id,
  );
  // Without the explicit `number`, the state would take the literal type 500 from the constant
  // tuple and reject the other amounts.
  const [amountCents, setAmountCents] = useState<number>(QUICK_AMOUNTS[0]);
  // Null means that nothing has been sent yet. A number switches the screen to the confirmation.
  const [amountDeposited, setAmountDeposited] = useState<number | null>(null);
  // Falls back to the first goal if none was active at the start, or if the selected one is no
  // longer in the list.
  const goal = goals.find(({ id }) => id === goalId) ?? goals[0];
  const {
    sourceAccount: source,
    destinationAccount: { savingsPlan: plan },
  } = goal.config;
  const { transfer, isSending, isRetry } = useSavingsTransfer({
    type: 'deposit',
    savingsPlanNodeId: plan?.id ?? '',
    // Takes the amount from the transfer rather than from the selection, so the confirmation
    // states what was sent.
    onSent: ({ amount }) => setAmountDeposited(amount),
  });

  // This return has to stay below the hooks, which must run in the same order on every render.
  if (amountDeposited !== null) {
    return (
      <PromptDepositBasedOnTransactionConfirmation
        amountDeposited={amountDeposited}
        transactionType={promptCategory}
        onContinue={onClose}
      />
    );
  }

  // With `??`, an available balance of 0 is kept instead of giving way to the displayed one. The
  // result is null only if neither balance is known.
  const fromBalance = source.available_balance ?? source.displayedBalance ?? null;
  // The check is skipped, and the deposit allowed, if the balance is unknown or the amount counts
  // as a retry. A minimum source balance of 0 is passed as null, the same as no minimum.
  const problem =
    fromBalance !== null &&
    !isRetry(amountCents) &&
    getErrorMessageForGoalTransfer({
      amountCents,
      fromBalance,
      minimumSourceBalance: plan?.min_source_balance || null,
      type: 'deposit',
    });
  // The goal row opens the selector only if it could lead to a different goal. A single goal with
  // a target is not enough when it is the one shown, but it is enough when the shown goal has no
  // target.
  const canChoose = choices.some(({ id }) => id !== goal.id) && !isSending;

  return (
    <Box flex={1} backgroundColor="qz-color-surface-default">
      <HomeScreenPseudoHeader
        headerColor={BAND}
        headerRight={<CloseButton_Deprecated color="qz-color-icon-alwaysDark" onPress={onClose} />}
      />
      <ContentContainer
        footer={
          <StepFooter>
            <FooterButton
              label={`Deposit ${formatWholeAmount(amountCents)}`}
              isDisabled={Boolean(problem)}
              isLoading={isSending}
              onPress={() => void transfer(amountCents)}
            />
          </StepFooter>
        }
      >
        <Box ph={3} gap={1} alignItems="center" backgroundColor={BAND}>
          <Text.LabelLarge
            align="center"
            color="qz-color-text-alwaysDark"
            accessibilityRole="header"
          >{`Your ${CATEGORY_WORDS[promptCategory]} has arrived`}</Text.LabelLarge>
          <DollarsAndCentsDisplay totalCents={Math.abs(transaction.amount)} />
          <Text.ParagraphRegular align="center" color="qz-color-text-alwaysDark">
            {transaction.shortName}
          </Text.ParagraphRegular>
        </Box>
        <RoundedBackgroundBottom />
        <Box p={3} gap={3}>
          <Text.HeadingXSmall align="center">Put a little toward your goal?</Text.HeadingXSmall>
          <InstantDepositSelector
            selectedAmount={amountCents}
            onAmountSelected={(amount) => !isSending && setAmountCents(amount)}
          />
          <Card variant="secondary">
            <ContentRow
              icon={getIconPropsOrDefault(goal.template)}
              label={goal.name}
              description={`From ${formatShortAccountLabel({ accountName: source.name, accountNumber: source.number })}`}
              indicator={canChoose && 'chevronDown'}
              accessibilityHint={canChoose ? 'Choose another goal' : undefined}
              onPress={
                canChoose
                  ? () =>
                      openGoalSelectorSheet({
                        goals: choices,
                        selectedId: goal.id,
                        onSelect: setGoalId,
                      })
                  : undefined
              }
            />
          </Card>
          {problem ? (
            <BannerInline variant="systemWarning" icon="errorOutline" body={problem} />
          ) : null}
        </Box>
      </ContentContainer>
    </Box>
  );
}
