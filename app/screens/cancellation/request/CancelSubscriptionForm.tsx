/*
 * Shows the form that requests a cancellation, and decides what follows once the service has
 * answered. CancelSubscriptionForm loads the data and mounts RequestForm, which picks the fields
 * and sends the typed values through request. An automated cancellation that may need a code is
 * handed to the run watch, which then takes over the screen with its status text. Other successful
 * requests lead straight to the success screen. Failures of either path end up in run.error, which
 * is shown above the button.
 */
import { useMemo, useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Button, ScreenLoader, Text, Toast } from '~/component-library';
import type { DynamicValues } from '~/components/dynamicForm/DynamicField';
import { useDynamicForm } from '~/components/dynamicForm/useDynamicForm';
import { PageWithFooter } from '~/components/formPage/PageWithFooter';
import { useAppName } from '~/config/useAppName';
import { getFragment } from '~/graphql/getFragment';
import { makeCancellationSubscriptionName } from '~/models/cancellation/names';
import type { FormParams } from '~/navigation/helpers/cancellation/cancellationParams';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { useTellFailure } from '~/navigation/helpers/useTellFailure';
import { setEntryPoint } from '~/state/slices/session/setEntryPoint';
import { getStore } from '~/state/store/getStore';
import { logger } from '~/utilities/logger/logger';
import { CancelSubscriptionPageHeader } from '../CancelSubscriptionPageHeader';
import { getTargetVariables } from '../useCancellationTarget';
import { CancellationFormInputs } from './CancellationFormInputs';
import { ErrorLine } from './errorLines';
import { getFormOptions, parseFailure, splitValues } from './formValues';
import type { RunNavigation } from './pollMFA';
import {
  CancellationForm_ServiceFragmentDoc,
  CancelSubscriptionFormDocument,
  ServiceAutomationDataFragmentDoc,
  type CancelSubscriptionFormQuery,
} from './Request.generated';
import { sendRequest } from './sendRequest';
import { useFirstResponse } from './useFirstResponse';
import { useRunWatch } from './useRunWatch';
import { VerifyingCredentials } from './VerifyingCredentials';

/**
 * The navigation callbacks next to params are gathered as leads and passed on to the run watch in
 * one object.
 */
interface Props extends RunNavigation {
  params: FormParams;
}

/**
 * Lives outside the component so that the fallback is the same array in every render, not a new
 * one each time.
 */
const NO_FIELDS: [] = [];

function RequestForm({ data, params, ...leads }: Props & { data: CancelSubscriptionFormQuery }) {
  const closeModal = useCloseModal();
  const { viewer } = data;
  const subscription = viewer?.subscription;
  // The service of the subscription comes first. The one directly in the data serves a
  // cancellation that starts from a service without a known subscription.
  const service = getFragment(
    CancellationForm_ServiceFragmentDoc,
    subscription?.service ?? data.service,
  );
  const automation = getFragment(ServiceAutomationDataFragmentDoc, service);
  const isAutomated = automation?.automation_data?.enable_automated_runs === true;
  // The defaults step in only if the service has null or no value here. An empty list from the
  // service is kept and gives a form without inputs.
  const fields = service?.cancellationFields ?? viewer?.defaultCancellationFields ?? NO_FIELDS;
  const serviceName = service?.name ?? params.customServiceName;
  const name = makeCancellationSubscriptionName({
    subscription,
    service: { name: serviceName ?? null },
  });
  const appName = useAppName();
  const run = useRunWatch(leads, automation);

  async function request(values: DynamicValues): Promise<void> {
    // Takes the login out of the answers first, so that it can't end up in details along with the
    // rest.
    const { credentials, rest } = splitValues(values);
    // The login is sent only if both parts are filled in. With a login of "sam" and no password,
    // subscriptionCredentials is null.
    const result = await sendRequest(
      {
        nodeId: subscription?.id ?? service?.id ?? '',
        details: { ...rest, terms: true },
        subscriptionCredentials: credentials.login && credentials.password ? credentials : null,
        serviceId: service?.id ?? null,
        serviceName: serviceName ?? null,
        entryPoint: getStore().getState().session.entryPoint.cancelSubscription ?? null,
      },
      appName,
    );
    // No result means there is nothing to follow up, so the modal closes, unless the run is
    // already closed.
    if (!result) return run.isClosed() ? undefined : closeModal();

    const answer = result.data?.requestCancelV3;
    // Must come after sendRequest, which reads the entry point from the store. Clearing it keeps
    // the next cancellation from being counted under this one's source.
    setEntryPoint({ cancelSubscription: undefined });
    if (isAutomated) {
      trackEvent('Cancellation Bot Run', {
        status: 'Bot Run Initiated',
        handleMFA: answer?.handleMFA ? 'True' : 'False',
      });
    }
    // The event above is tracked even if the run was closed in the meantime, but from here on the
    // code would navigate, which must not happen then.
    if (run.isClosed()) return;
    // If the form was opened for a service alone, the subscription is known only from the answer.
    const cancelled = subscription ?? answer?.subscription;
    // Both conditions are needed. An automated service whose answer has no handleMFA goes on to
    // the success screen below, and so does a manual one.
    if (answer?.handleMFA && isAutomated) return run.watch(cancelled);
    if (cancelled)
      return leads.navigateToCancelSubscriptionSuccess({ subscriptionId: cancelled._id });
    // Reached only if neither the form's data nor the answer has a subscription, so there is no id
    // to open the success screen with.
    logger.error('there is no way to have an in progress cancellation without a subscription');
    await closeModal();
    Toast.show({
      variant: 'warning',
      description: 'An error occurred while processing your Cancellation request',
    });
  }

  // The callback puts the message into run.error, the same place that the watch uses, so the
  // footer has one error at a time.
  const tellFailure = useTellFailure(`Unable to cancel ${name}`, (message) =>
    run.setError(<ErrorLine message={message} />),
  );
  const scrollRef = useRef<ScrollViewInstance>(null);
  // getFormOptions builds a new object on each call. The memo keeps the options identical until
  // the viewer changes.
  const form = useDynamicForm({
    fields,
    scrollRef,
    formName: 'Cancellation',
    opts: useMemo(() => getFormOptions(viewer), [viewer]),
    // Removes the error of the last try before sending again. A failure that parseFailure can't
    // read, or one with an empty message, gets the general sentence instead.
    onSubmit(values) {
      run.setError(null);
      return request(values).catch((error: unknown) =>
        tellFailure(parseFailure(error)?.message || 'An error occurred. Please try again.'),
      );
    },
  });

  // Has to stay below all hooks, since React needs them in the same order in every render.
  // RequestForm itself stays mounted, so its hooks keep their state while the login is verified.
  if (run.isVerifying) return <VerifyingCredentials statusText={run.statusText} />;
  return (
    <PageWithFooter
      scrollRef={scrollRef}
      footer={
        <>
          {run.error}
          <Button
            width="full-width"
            label="Cancel subscription"
            isLoading={form.isSubmitting}
            onPress={form.handleSubmit}
          />
        </>
      }
    >
      <CancelSubscriptionPageHeader
        subscription={subscription}
        service={service}
        title={`Cancel ${name}`}
        subtitle={
          isAutomated
            ? `Enter your ${serviceName} login. We use it once to cancel, and don’t keep it.`
            : 'Tell us whose account it is, and we’ll take it from there.'
        }
      />
      <Box ph={3} pb={3} gap={3}>
        <CancellationFormInputs
          inputs={fields}
          formProps={form.formProps}
          membershipAddressParams={{
            navigateToCancelSubscriptionNotCancellable:
              leads.navigateToCancelSubscriptionNotCancellable,
            serviceName: serviceName ?? name,
            ids: { serviceId: service?._id, subscriptionId: subscription?._id },
          }}
        />
        <Text.CaptionRegular align="center" color="qz-color-text-subtle">
          By continuing, you authorize {appName} to cancel this subscription on your behalf.
        </Text.CaptionRegular>
      </Box>
    </PageWithFooter>
  );
}

/**
 * RequestForm mounts only when data has arrived, so its form starts out with the real fields and
 * defaults.
 */
export function CancelSubscriptionForm(props: Props) {
  const data = useFirstResponse({
    query: CancelSubscriptionFormDocument,
    variables: getTargetVariables(props.params),
  });
  return data ? <RequestForm {...props} data={data} /> : <ScreenLoader loading />;
}
