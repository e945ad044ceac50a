/*
 * Asks the user for information that a running negotiation still lacks and submits the answers.
 * The outer component fetches the open questions, keeps the first set it gets in state, and leaves
 * the screen when there turns out to be nothing to ask. The inner component owns the form and,
 * after a successful submission, swaps it for a confirmation whose button calls the close
 * callback.
 */
import { useEffect, useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { Button, ScreenLoader, Toast, useAccidentalPressGuard } from '~/component-library';
import type { FormField } from '~/components/dynamicForm/DynamicField';
import { DynamicFormInputs } from '~/components/dynamicForm/DynamicFormInputs';
import { useDynamicForm } from '~/components/dynamicForm/useDynamicForm';
import { getFragment } from '~/graphql/getFragment';
import { handleMutationError } from '~/graphql/handleMutationError';
import { useQuery } from '~/graphql/useQuery';
import { haggleraySubmitMissingInformation } from '~/mutations/billNegotiation/haggleraySubmitMissingInformation';
import {
  NegotiationTicketMissingDataFieldsFragmentDoc,
  SubscriptionHagglerayBillMissingDataFieldsFragmentDoc,
} from '~/mutations/billNegotiation/HaggleraySubmitMissingInformation.generated';
import { returnToHome } from '~/navigation/helpers/returnToHome';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { logger } from '~/utilities/logger/logger';
import { Step } from '../Step';
import { BillNegotiationNeedsInfoDocument } from './BillNegotiationNeedsInfo.generated';

interface Props {
  subscriptionId: string;
  onRequestClose: () => void;
}

/**
 * Text goes out unchanged and everything else as indented JSON, so true becomes "true". A missing
 * value becomes "null", because JSON.stringify would return undefined for undefined and break the
 * string return type.
 */
const toResponse = (value: unknown): string =>
  typeof value === 'string' ? value : JSON.stringify(value ?? null, null, 2);

function Questions({
  subscriptionId,
  onRequestClose,
  name,
  fields,
}: Props & { name: string; fields: readonly FormField[] }) {
  const scrollRef = useRef<ScrollViewInstance>(null);
  const [submitted, setSubmitted] = useState(false);
  useAccidentalPressGuard(submitted);
  const { formProps, handleSubmit, isSubmitting } = useDynamicForm({
    fields,
    scrollRef,
    formName: 'BillNegotiationNeedsInfo',
    onSubmit: async (values) => {
      // The form keys its values by field name, and that key is what goes out as the question.
      const missingInformation = Object.entries(values).map(([question, value]) => ({
        missing_information_question: question,
        missing_information_response: toResponse(value),
      }));
      try {
        await haggleraySubmitMissingInformation({ subscriptionId, missingInformation });
        // Reached only when the mutation has resolved. After a failure the form stays mounted with
        // its answers, so the user can submit again.
        setSubmitted(true);
      } catch (error) {
        logger.error('Failure to commit HaggleraySubmitMissingInformationMutation', { error });
        handleMutationError(error);
      }
    },
  });

  return submitted ? (
    <Step
      title="Information Submitted"
      description="Thanks for providing this information. We will be in touch with you if anything else is needed."
      footer={<Button label="Done" onPress={onRequestClose} />}
    />
  ) : (
    <Step
      title="Provide Information"
      description={`We received your request to negotiate your ${name} bill. However, in order for us to complete the negotiation with ${name} we need a bit more info.`}
      scrollRef={scrollRef}
      footer={
        <Button
          label="Submit Information"
          isDisabled={isSubmitting}
          isLoading={isSubmitting}
          onPress={() => void handleSubmit()}
        />
      }
    >
      <DynamicFormInputs inputs={fields} formProps={formProps} />
    </Step>
  );
}

export function BillNegotiationNeedsInfo(props: Props) {
  const closeModal = useCloseModal();
  // Asks the network instead of settling for a cached result, since the cache may hold questions
  // that were answered earlier.
  const [{ data, fetching, stale }] = useQuery({
    query: BillNegotiationNeedsInfoDocument,
    variables: { subscriptionId: props.subscriptionId },
    requestPolicy: 'network-only',
    isEssential: true,
  });
  const subscription = data?.viewer?.subscription;
  const negotiation = subscription?.negotiation;
  // The negotiation can be one of two types, each with its own fragment. The second branch also
  // runs while nothing is loaded or no negotiation exists, hence the optional access there.
  const missing =
    negotiation?.__typename === 'NegotiationTicket'
      ? getFragment(NegotiationTicketMissingDataFieldsFragmentDoc, negotiation).missingDataFields
      : getFragment(SubscriptionHagglerayBillMissingDataFieldsFragmentDoc, negotiation)
          ?.missingDataFields;
  // An absent question list means something only when the result is final. While a fetch runs or
  // the data is stale, it must not make the screen close.
  const isKnown = Boolean(data) && !fetching && !stale;

  // Keeps the questions after the user has submitted the answers. Otherwise, the screen would close
  // before the user has seen the confirmation.
  const [asked, setAsked] = useState<readonly FormField[] | null>(null);
  // Setting state during render makes React render again at once, before the children. The check
  // on asked ends that loop and also stops later results from replacing the questions.
  if (isKnown && missing && !asked) setAsked(missing.fields);

  const hasNothingToAsk = isKnown && !missing && !asked;
  const isFound = Boolean(subscription);
  // Navigation is a side effect, so it waits for the commit instead of happening during render. A
  // bill that exists but needs nothing leads home. If there is no such bill, the modal closes
  // first and the warning appears after that, so the toast is not shown over a closing screen.
  useEffect(() => {
    if (!hasNothingToAsk) return;
    if (isFound) void returnToHome();
    else {
      void closeModal().then(() =>
        Toast.show({ variant: 'warning', description: 'We couldn’t find that bill.' }),
      );
    }
  }, [hasNothingToAsk, isFound, closeModal]);

  if (!asked) return <ScreenLoader loading={!hasNothingToAsk} />;
  // The service name comes first, then the custom name. An empty name is skipped as well as a
  // missing one.
  return (
    <Questions
      {...props}
      fields={asked}
      name={subscription?.service?.name || subscription?.custom_name || ''}
    />
  );
}
