/*
 * Shows the last screen of the quiz, combining quiz progress from the store with data from the
 * parent. The length of `correctAnswers` is the score, and the stored `interests` decide which
 * links appear below it.
 */
import { Button, ScreenLoader, ScrollBoxWithFooter_Deprecated } from '~/component-library';
import { useRedux } from '~/state/store/useRedux';
import { ResultsCard } from './ResultsCard';
import { SpendingQuizInterests } from './SpendingQuizInterests';

interface Props {
  /**
   * The yearly cost of the user's subscriptions in cents, and whether they have a budget. Null
   * until the data has loaded.
   */
  data: { amount: number; isBudgetSetUp: boolean } | null;
  onContinue: () => void;
}

export function SpendingQuizResults({ data, onContinue }: Props) {
  const { correctAnswers, interests } = useRedux((state) => state.spendingQuiz);
  // Must stay after `useRedux`, because hooks have to run in the same order on every render.
  // Without this wait there would be no cost for the subscription card to show.
  if (!data) return <ScreenLoader loading />;
  return (
    <ScrollBoxWithFooter_Deprecated
      color="qz-color-surface-subtle"
      footerColor="qz-color-surface-subtle"
      footer={<Button mt={3} mh={3} label="Back to Spending" onPress={onContinue} />}
    >
      <ResultsCard numberOfCorrectAnswers={correctAnswers.length} />
      <SpendingQuizInterests
        interests={interests}
        yearlySubscriptionCost={data.amount}
        isBudgetSetUp={data.isBudgetSetUp}
      />
    </ScrollBoxWithFooter_Deprecated>
  );
}
