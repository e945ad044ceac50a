/*
 * Asks why a goal is being deleted, then closes the goal and sends the reason in one request.
 * Choosing a reason is therefore what starts the closure, except for "other", which first opens a
 * sheet for free text. While the request runs, the list gives way to a loader and the ways back
 * are blocked.
 */
import { useRef, useState } from 'react';
import { ContentRow } from '~/component-library';
import { PageLoader } from '~/components/pageLoader/PageLoader';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useBlockSystemBack } from '~/navigation/helpers/useBlockSystemBack';
import { MiscLayout } from '../../MiscLayout';
import {
  tryCloseFinancialGoalAndSubmitSurvey,
  type ClosureResult,
} from './tryCloseFinancialGoalAndSubmitSurvey';

interface Props {
  goal: { id: number };
  onContinue: (result: ClosureResult) => void;
  onCloseButtonPress: () => void;
}

/**
 * Pairs of the text shown and the value sent. `choose` compares against "other", so that value
 * must stay the same in both places.
 */
const REASONS = [
  ['Savings goal reached', 'reached_goal'],
  ['Need the money sooner', 'need_money'],
  ['Unsure where money is going', 'unsure_money_going'],
  ['Deposit frequency or amount not right', 'incorrect_frequency_size'],
  ['Want to earn interest', 'interest'],
  ['Prefer my own savings account', 'own_account'],
  ['Other', 'other'],
] as const;

export function DeleteGoalSurvey({ goal, onContinue, onCloseButtonPress }: Props) {
  const [isSubmitting, setIsSubmitting] = useState(false);
  // Stays true even if the request fails, because the screen closes in any case.
  const wasSubmitted = useRef(false);
  // Works together with the close button, which loses its handler during the request.
  useBlockSystemBack(isSubmitting);

  const submit = async (deletionReason: string, feedback?: string) => {
    // The ref changes at once, while the state is seen only on the next render. Two quick taps
    // would otherwise both get through and send two requests.
    if (wasSubmitted.current) return;
    wasSubmitted.current = true;
    setIsSubmitting(true);
    const result = await tryCloseFinancialGoalAndSubmitSurvey({
      goalId: goal.id,
      deletionReason,
      freeformDeletionFeedback: feedback ?? null,
    });
    // Without a result there is nothing to confirm, so the screen closes instead of continuing.
    if (result) onContinue(result);
    else onCloseButtonPress();
  };
  const choose = (reason: string) =>
    reason === 'other'
      ? openModal(Route.AppModal_FinancialGoalsDeleteGoalSurveyOtherSheet, {
          title: 'Why are you deleting your Goal?',
          // Closing the sheet without submitting sends nothing from here, and the list stays
          // usable.
          onSubmit: (text) => void submit(reason, text),
        })
      : submit(reason);

  return (
    <MiscLayout
      title="Tell us why you want to delete your goal"
      disablePadding
      onCloseButtonPress={isSubmitting ? undefined : onCloseButtonPress}
    >
      {isSubmitting ? (
        <PageLoader />
      ) : (
        REASONS.map(([text, reason]) => (
          <ContentRow
            key={reason}
            border
            label={{ text, numberOfLines: 2 }}
            indicator="chevronRight"
            onPress={() => void choose(reason)}
          />
        ))
      )}
    </MiscLayout>
  );
}
