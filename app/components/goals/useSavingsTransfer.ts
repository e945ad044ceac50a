import { CombinedError } from '@urql/core';
import { useEffect, useRef } from 'react';
import { handleMutationError } from '~/graphql/handleMutationError';
import { isOutcomeUnknown } from '~/graphql/isOutcomeUnknown';
import { GraphQLErrorCode } from '~/graphql/GraphQLErrorCode';
import { parseGraphQLError } from '~/graphql/parseGraphQLError';
import type { LastTry } from '~/graphql/withRequestKey';
import type { GoalTransferType } from '~/models/goals/getErrorMessageForGoalTransfer';
import { readTransferKeys, transferKeys } from '~/mutations/goals/transferKeys';
import { depositToSavingsPlan } from '~/mutations/savingsAccount/depositToSavingsPlan';
import { withdrawFromSavingsPlan } from '~/mutations/savingsAccount/withdrawFromSavingsPlan';
import { showAlert } from '~/navigation/helpers/showAlert';
import { showSupportChat } from '~/navigation/helpers/support/showSupportChat';
import { useBlockSystemBack } from '~/navigation/helpers/useBlockSystemBack';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { useBusy } from '~/utilities/react/useBusy';
import { showGoalsToast } from './showGoalsToast';

export interface SentTransfer {
  amount: number;
  transactionId: string;
  estimatedArrivalDate: string | null;
}

interface Options {
  type: GoalTransferType;
  savingsPlanNodeId: string;
  /**
   * Called if the transfer succeeds while the screen is open. If the user has left the screen, a
   * message appears instead.
   */
  onSent: (transfer: SentTransfer) => void;
}

type Input = { savingsPlanNodeId: string; amount: number };

const KINDS = {
  deposit: {
    noun: 'deposit',
    send: async (input: Input) => (await depositToSavingsPlan(input)).data?.depositToSavingsPlan,
  },
  withdraw: {
    noun: 'withdrawal',
    send: async (input: Input) =>
      (await withdrawFromSavingsPlan(input)).data?.withdrawFromSavingsPlan,
  },
};

function reportRefusal(error: unknown): void {
  const parsed = error instanceof CombinedError ? parseGraphQLError(error) : null;
  if (parsed?.code !== GraphQLErrorCode.EXCEED_MAXIMUM_PERIODIC_WITHDRAW_ERROR)
    return handleMutationError(error);
  void showAlert({
    title: 'Withdrawal limit reached.',
    message: parsed.message,
    buttons: [
      { text: 'Got it', variant: 'primary' },
      { text: 'Contact Support', variant: 'secondary', onPress: () => showSupportChat() },
    ],
  });
}

/**
 * Provides `transfer`, which moves money into or out of a savings plan. If the response is lost,
 * the user can safely try again, because the money never moves twice.
 */
export function useSavingsTransfer({ type, savingsPlanNodeId, onSent }: Options) {
  const { noun, send } = KINDS[type];
  const [isSending, runAlone] = useBusy();
  useBlockSystemBack(isSending);
  useEffect(() => void readTransferKeys(), []);

  const report = useRef<Options['onSent'] | null>(null);
  useEffect(() => {
    report.current = onSent;
    return () => {
      report.current = null;
    };
  });

  async function attempt(amount: number, lastTry: LastTry): Promise<void> {
    const subject = `${noun} of ${formatCurrency({ amount })}`;
    try {
      await readTransferKeys();
      const input = { savingsPlanNodeId, amount };
      const answer = await transferKeys.withRequestKey(type, input, send, lastTry);
      // In demo mode, the response is empty, because no money was moved.
      if (!answer?.transaction) return;
      const { _id: transactionId, estimatedArrivalDate } = answer.transaction;
      const isWatched = report.current !== null;
      report.current?.({ amount, transactionId, estimatedArrivalDate });
      if (answer.isRepeat) {
        void showAlert({
          title: 'Already sent',
          message: `Your earlier ${subject} went through. Nothing more was sent.`,
        });
      } else if (!isWatched) {
        showGoalsToast({ variant: 'success', description: `Your ${subject} is on its way.` });
      }
    } catch (error) {
      if (!isOutcomeUnknown(error)) return reportRefusal(error);
      void showAlert({
        title: `Your ${noun} may have gone through`,
        message: `We didn’t hear back about your ${subject}. It’s safe to try again: the money won’t move twice.`,
        buttons: [
          {
            text: 'Try Again',
            variant: 'primary',
            shouldWait: false,
            onPress: () => runAlone(() => attempt(amount, lastTry)),
          },
          { text: 'Not Now', variant: 'secondary' },
        ],
      });
    }
  }
  return {
    transfer: (amount: number): Promise<void> => runAlone(() => attempt(amount, {})),
    isSending,
    /**
     * Returns whether the same transfer was sent before and its outcome is unknown. The money may
     * already have left the account, so a low balance must not prevent another try.
     */
    isRetry: (amount: number) => transferKeys.hasRequestKey(type, { savingsPlanNodeId, amount }),
  };
}
