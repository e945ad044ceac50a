/*
 * Loads a transaction and the user's goals, and passes them to the inner screen that prompts for a
 * deposit. The goals are converted, reduced to savings goals and split into the first and the
 * rest, so the inner screen receives a list with at least one entry. A loader is shown until both
 * a goal and the transaction are present. If the data arrives without one of them, an effect logs
 * the problem, shows a toast and calls `onError`.
 */
import { useEffect, useEffectEvent } from 'react';
import { showGoalsToast } from '~/components/goals/showGoalsToast';
import { useFreshData } from '~/components/goals/useFreshData';
import { PageLoader } from '~/components/pageLoader/PageLoader';
import { narrowNodeType } from '~/graphql/narrowNodeType';
import { useQuery } from '~/graphql/useQuery';
import { isSavingsFinancialGoal } from '~/models/goals/goalKinds';
import { readGoal } from '~/models/goals/readGoal';
import { logger } from '~/utilities/logger/logger';
import { PromptDepositBasedOnTransactionDocument } from './PromptDepositBasedOnTransaction.generated';
import type { PromptCategory } from './PromptDepositBasedOnTransactionConfirmation';
import { PromptDepositBasedOnTransactionInner } from './PromptDepositBasedOnTransactionInner';

interface Props {
  transactionId: string;
  promptCategory: PromptCategory;
  onError: () => void;
  onClose: () => void;
}

export function PromptDepositBasedOnTransaction({
  transactionId,
  promptCategory,
  onError,
  onClose,
}: Props) {
  const [state] = useQuery({
    query: PromptDepositBasedOnTransactionDocument,
    variables: { transactionId },
    requestPolicy: 'network-only',
    isEssential: true,
  });
  const data = useFreshData(state);
  const transaction = narrowNodeType(data?.transaction, 'Transaction');
  // A goal that is being closed accepts no deposits.
  const [first, ...others] = (data?.viewer?.financialGoalFeature?.goals ?? [])
    .map(readGoal)
    .filter(isSavingsFinancialGoal)
    .filter((goal) => !goal.markedForClosureAt);

  // Requires `data`, because otherwise the time spent loading would count as a failure.
  const isImpossible = Boolean(data) && !(first && transaction);
  // As an effect event, it sees the latest data and `onError` without being a dependency of the
  // effect. A new `onError` function on a later render therefore does not repeat the toast.
  const giveUp = useEffectEvent(() => {
    // If both are missing, the message mentions only the goals.
    logger.error(
      `Error prompting savings for User#${data?.viewer?.id} transaction#${transactionId}. ${first ? 'No transaction found' : 'No financial goals found'}.`,
    );
    showGoalsToast({
      variant: 'warning',
      description: 'Sorry! We ran into an error. Please try again.',
    });
    onError();
  });
  useEffect(() => {
    if (isImpossible) giveUp();
  }, [isImpossible]);

  // Stays visible after a failure too, until the parent reacts to `onError`.
  if (!first || !transaction) return <PageLoader />;
  return (
    <PromptDepositBasedOnTransactionInner
      {...{ promptCategory, transaction, onClose }}
      goals={[first, ...others]}
    />
  );
}
