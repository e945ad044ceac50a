/*
 * Renders the prompts of an automated login and sends the answers back. Prompts with an input
 * become form fields, and submitting them calls onAnswered, after which the parent follows the
 * run. If no prompt has an input, the submit button gives way to a flying plane, and only the
 * request for a new link remains. Asking again leaves the form as it is.
 */
import { useMemo } from 'react';
import { Box, Button, Toast, type ServiceLogoProps } from '~/component-library';
import { DynamicFormInputs } from '~/components/dynamicForm/DynamicFormInputs';
import { useDynamicForm } from '~/components/dynamicForm/useDynamicForm';
import { PageWithFooter } from '~/components/formPage/PageWithFooter';
import { handleMutationError } from '~/graphql/handleMutationError';
import { requestNewMFACode } from '~/mutations/cancellation/requestNewMFACode';
import { submitUserMFAPrompts } from '~/mutations/cancellation/submitUserMFAPrompts';
import { useBusy } from '~/utilities/react/useBusy';
import { CancelSubscriptionPageHeader } from '../CancelSubscriptionPageHeader';
import { FlyingPaperPlane } from '../pictures/FlyingPaperPlane';
import { ErrorLine } from './errorLines';
import type { AutomationRunStateFragment } from './Request.generated';

interface Props {
  subscription: ServiceLogoProps['subscription'] & { id: string };
  prompts: AutomationRunStateFragment['prompts'];
  onAnswered: () => void;
}

/**
 * Asks for the code that the provider has sent to the user. If the provider has sent a link
 * instead, the form only asks the user to open it.
 */
export function PromptForm({ subscription, prompts, onAnswered }: Props) {
  const subscriptionId = subscription.id;
  // Prompts without an input drop out, so one code and one link give a single field. The memo
  // keeps the array the same until the prompts change.
  const fields = useMemo(() => prompts.flatMap(({ formInput }) => formInput ?? []), [prompts]);
  const hasInput = fields.length > 0;
  const form = useDynamicForm({
    fields,
    formName: 'Cancellation MFA',
    onSubmit(values) {
      // The form stores values by field name, but the service expects prompt ids. A value of 4711
      // in the field "code" of the prompt "prompt" becomes the promptId "prompt" with the code
      // "4711", as text even if it was a number.
      const answers = prompts.flatMap(({ id, formInput }) =>
        formInput ? { promptId: id, code: `${values[formInput.name] as string | number}` } : [],
      );
      // onAnswered runs only after the codes were accepted for sending. A failure goes to
      // handleMutationError, and the form stays open for another try.
      return submitUserMFAPrompts({ subscriptionId, prompts: answers }).then(
        onAnswered,
        handleMutationError,
      );
    },
  });
  // Kept apart from form.isSubmitting, so that each button shows only its own progress.
  const [isAsking, ask] = useBusy();
  const askAgain = () =>
    requestNewMFACode({ subscriptionId }).then(
      () => Toast.show({ variant: 'success', description: 'A new email is on its way.' }),
      handleMutationError,
    );

  // With several prompts, the header takes the title of the first and joins all labels with
  // spaces. One prompt marked for retry is enough to show the error line.
  return (
    <PageWithFooter
      footer={
        <>
          {hasInput && (
            <Button
              width="full-width"
              label="Submit"
              isLoading={form.isSubmitting}
              onPress={form.handleSubmit}
            />
          )}
          <Button
            width="full-width"
            variant="secondary"
            label={hasInput ? 'Send a new code' : 'Send a new link'}
            isLoading={isAsking}
            onPress={() => ask(askAgain)}
          />
        </>
      }
    >
      <CancelSubscriptionPageHeader
        subscription={subscription}
        title={prompts[0]?.title ?? ''}
        subtitle={prompts.map(({ label }) => label).join(' ')}
      />
      <Box ph={3} pb={3}>
        <DynamicFormInputs inputs={fields} formProps={form.formProps} />
        {prompts.some(({ retry }) => retry) && (
          <ErrorLine message="That code wasn’t right. Please try again." />
        )}
        {!hasInput && (
          <Box pt={3} alignItems="center">
            <FlyingPaperPlane />
          </Box>
        )}
      </Box>
    </PageWithFooter>
  );
}
