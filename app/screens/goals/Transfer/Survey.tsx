/*
 * Asks the user one survey question and sends the chosen answer. Survey loads its texts and
 * options by slug, and a choice is either sent at once or goes through a comment modal first.
 * After a successful submission it hands the thank-you texts to onSubmit, in the shape that
 * SurveyConfirmation displays. A failed submission brings the options back, so the user can choose
 * again.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ContentRow } from '~/component-library';
import { FooterButton } from '~/components/goals/layout/FooterButton';
import { Outcome } from '~/components/goals/layout/Outcome';
import { PrimaryLayout } from '~/components/goals/layout/PrimaryLayout';
import { PageLoader } from '~/components/pageLoader/PageLoader';
import { SuccessIcon } from '~/components/pictures/savingsPictograms';
import { getFragment } from '~/graphql/getFragment';
import { handleMutationError } from '~/graphql/handleMutationError';
import { useQuery } from '~/graphql/useQuery';
import { submitFinancialGoalSurveyResponse } from '~/mutations/goals/submitFinancialGoalSurveyResponse';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { logger } from '~/utilities/logger/logger';
import { useBusy } from '~/utilities/react/useBusy';
import { MiscLayout } from '../MiscLayout';
import {
  FinancialGoalsSurveyConfigDocument,
  Survey_ViewerFragmentDoc,
} from './FinancialGoalsSurveyConfig.generated';

export interface SurveyThanks {
  title: string;
  subtitle?: string | null | undefined;
}

interface Props {
  surveySlug: string;
  /**
   * Sent along with the answer to tie it to what the survey is about, such as the id of a
   * withdrawal's transaction.
   */
  contextId: string;
  onSubmit: (thanks: SurveyThanks) => void;
  onClose: () => void;
}

export function Survey({ surveySlug, contextId, onSubmit, onClose }: Props) {
  const [{ data }] = useQuery({
    query: FinancialGoalsSurveyConfigDocument,
    variables: { surveySlug },
    isEssential: true,
  });
  const survey = getFragment(Survey_ViewerFragmentDoc, data?.viewer?.financialGoalFeature)?.survey;
  const [isSending, runAlone] = useBusy();
  // Stays true after a successful submission. The loader then remains in place of the options, so
  // the same survey can't be answered twice while the parent moves on.
  const [isAccepted, setIsAccepted] = useState(false);

  // While the query is loading, data is undefined and the survey is not yet considered missing.
  // Only a result without a survey counts.
  const isMissing = Boolean(data) && !survey;
  // An effect event calls the latest onClose without being a dependency. A parent that passes a
  // new function on each render therefore doesn't make the effect run again.
  const giveUp = useEffectEvent(onClose);
  // Closing is a side effect on the parent, so it happens here and not during rendering, which
  // just returns null.
  useEffect(() => {
    if (!isMissing) return;
    logger.error('Survey config not found');
    giveUp();
  }, [isMissing]);

  if (isMissing) return null;
  if (!survey || isSending || isAccepted) return <PageLoader />;

  // The comment is spread into the input, so the selectionComment key is absent when no comment
  // was requested.
  const send = (selection: string, comment: { selectionComment?: string } = {}) =>
    runAlone(async () => {
      try {
        await submitFinancialGoalSurveyResponse({
          surveySlug: survey.surveySlug,
          contextId,
          selection,
          ...comment,
        });
        // Reached only if the submission did not throw. Set before onSubmit, so the options don't
        // return once isSending ends.
        setIsAccepted(true);
        onSubmit({
          title: survey.confirmationSection.title,
          subtitle: survey.confirmationSection.subtitle,
        });
      } catch (error) {
        handleMutationError(error);
      }
    });
  // Nothing is sent when the option is pressed. If the user leaves the modal without submitting,
  // the survey stays open with its options.
  const askForComment = (selection: string) =>
    openModal(Route.AppModal_FinancialGoalsSurveyComment, {
      title: survey.commentSection.title,
      subtitle: survey.commentSection.subtitle,
      onSubmit: async (selectionComment: string) => {
        // Waits for the modal to close before sending, so that the loader or an error message
        // doesn't compete with it.
        await closeAppModal(Route.AppModal_FinancialGoalsSurveyComment);
        await send(selection, { selectionComment });
      },
    });

  return (
    <MiscLayout
      headerTitle={survey.title}
      title={survey.surveyPrompt}
      subtitle={survey.supportingText ?? undefined}
      disablePadding
      onCloseButtonPress={onClose}
    >
      {survey.options.map(({ label, value, requestCommentOnSelect }) => (
        <ContentRow
          key={value}
          border
          label={label}
          indicator="chevronRight"
          onPress={() => void (requestCommentOnSelect ? askForComment(value) : send(value))}
        />
      ))}
    </MiscLayout>
  );
}

/**
 * The close button and the Done button both call onDone, so either way of leaving has the same
 * effect.
 */
export const SurveyConfirmation = ({
  title,
  subtitle,
  onDone,
}: SurveyThanks & { onDone: () => void }) => (
  <PrimaryLayout
    onCloseButtonPress={onDone}
    footer={<FooterButton label="Done" onPress={onDone} />}
  >
    <Outcome picture={<SuccessIcon />} title={title} description={subtitle} />
  </PrimaryLayout>
);
