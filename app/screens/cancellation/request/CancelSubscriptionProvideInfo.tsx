/*
 * Asks for details that a cancellation already under way still lacks.
 * CancelSubscriptionProvideInfo loads the subscription and its ticket, and shows the inner form
 * only if the ticket requests something; otherwise it closes the modal and says so. The inner form
 * sends the answers and then opens the success screen, or shows the failure above its button.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { Box, Button, ScreenLoader, ScreenTitle, Text, Toast } from '~/component-library';
import { useDynamicForm } from '~/components/dynamicForm/useDynamicForm';
import { PageWithFooter } from '~/components/formPage/PageWithFooter';
import { submitMissingCancellationInformation } from '~/mutations/cancellation/submitMissingCancellationInformation';
import type { NavigationTo } from '~/navigation/helpers/cancellation/cancellationParams';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { useTellFailure } from '~/navigation/helpers/useTellFailure';
import { useWhileMounted } from '~/utilities/react/useWhileMounted';
import { CancellationFormInputs } from './CancellationFormInputs';
import { ErrorLine } from './errorLines';
import { getFormOptions, parseFailure, splitValues } from './formValues';
import {
  CancelSubscriptionProvideInfoDocument,
  type CancelSubscriptionProvideInfoQuery as Data,
} from './Request.generated';
import { useFirstResponse } from './useFirstResponse';

type Leads = NavigationTo<'NotCancellable' | 'Success'>;
/**
 * The query can return other types of node, so this picks the one that has the subscription's
 * fields.
 */
type Subscription = Extract<Data['subscription'], { __typename: 'Subscription' }>;

/**
 * The outer component has already ruled out null for these, so the form can use them without
 * checks.
 */
interface InnerProps extends Leads {
  subscription: Subscription;
  viewer: Data['viewer'];
  requestedInfo: NonNullable<NonNullable<Subscription['cancellationTicket']>['requestedInfo']>;
}

function CancelSubscriptionProvideInfoInner({
  subscription,
  viewer,
  requestedInfo: { inputFields, instructions },
  ...go
}: InnerProps) {
  // An empty custom_name is skipped as well, because || passes over empty strings where ?? would
  // keep them.
  const name = subscription.custom_name || subscription.service?.name || 'Subscription';
  // Two ids are in use: this one for navigation and the address search, and subscription.id for
  // the mutation. They can't be swapped.
  const subscriptionId = subscription._id;
  const [error, setError] = useState<string>();
  const tellFailure = useTellFailure(`Unable to continue canceling ${name}`, setError);
  const scrollRef = useRef<ScrollViewInstance>(null);
  // Goes through useWhileMounted because the answer can arrive after the user has left the screen.
  const celebrate = useWhileMounted(() =>
    go.navigateToCancelSubscriptionSuccess({ subscriptionId }),
  );
  // The fields come from the ticket, so each request for information can have a different set of
  // inputs.
  const form = useDynamicForm({
    fields: inputFields,
    scrollRef,
    formName: 'Cancellation Needs More Info',
    opts: useMemo(() => getFormOptions(viewer), [viewer]),
    onSubmit(values) {
      const { credentials, rest } = splitValues(values);
      // One filled part of the login is enough here, while the first request form needs both. A
      // password alone is sent with an empty login. As celebrate and the failure handler are the
      // two arguments of one then, an error thrown by celebrate is not reported as a failed
      // submission.
      return submitMissingCancellationInformation({
        subscriptionId: subscription.id,
        missingInfo: rest,
        subscriptionCredentials: credentials.login || credentials.password ? credentials : null,
      }).then(celebrate, (failure: unknown) =>
        tellFailure(parseFailure(failure)?.message || 'Form submission failed. Please try again.'),
      );
    },
  });

  return (
    <PageWithFooter
      scrollRef={scrollRef}
      footer={
        <>
          {error ? <ErrorLine message={error} /> : null}
          <Button
            width="full-width"
            label="Submit"
            isDisabled={form.isSubmitting}
            onPress={form.handleSubmit}
          />
        </>
      }
    >
      <ScreenTitle
        ph={3}
        pt={1}
        pb={2}
        title="We need more information"
        description={`Please provide the following information in order to continue canceling ${name}.`}
      />
      <Box ph={3} pb={3} gap={3}>
        {instructions ? (
          <Text.ParagraphRegular color="qz-color-text-subtle">{instructions}</Text.ParagraphRegular>
        ) : null}
        <CancellationFormInputs
          inputs={inputFields}
          formProps={form.formProps}
          membershipAddressParams={{
            navigateToCancelSubscriptionNotCancellable:
              go.navigateToCancelSubscriptionNotCancellable,
            // The search for a club's address needs the provider's name, not the user's own name
            // for the subscription.
            serviceName: subscription.service?.name ?? name,
            ids: { serviceId: null, subscriptionId },
          }}
        />
      </Box>
    </PageWithFooter>
  );
}

export function CancelSubscriptionProvideInfo({
  subscriptionId = '',
  ...go
}: Leads & { subscriptionId?: string | undefined }) {
  const closeModal = useCloseModal();
  // network-only skips the cache, since an older copy of the ticket could lack the request for
  // information and would close the screen at once.
  const data = useFirstResponse({
    query: CancelSubscriptionProvideInfoDocument,
    variables: { nodeId: subscriptionId },
    requestPolicy: 'network-only',
  });
  // Narrows the node by its type name. For any other type it is null, which is then treated like a
  // ticket without a request.
  const subscription = data?.subscription?.__typename === 'Subscription' ? data.subscription : null;
  const requestedInfo = subscription?.cancellationTicket?.requestedInfo;
  // Stays false until data is there, so that loading isn't taken for an empty request.
  const hasNothingToAsk = Boolean(data) && !requestedInfo;
  // Closing is a side effect and can't happen during rendering. The toast waits until the modal
  // has closed.
  useEffect(() => {
    if (!hasNothingToAsk) return;
    void closeModal().then(() =>
      Toast.show({
        variant: 'warning',
        description: 'This cancellation doesn’t need more information.',
      }),
    );
  }, [hasNothingToAsk, closeModal]);

  // The loader also covers the moment between finding nothing to ask and the modal closing.
  return data && subscription && requestedInfo ? (
    <CancelSubscriptionProvideInfoInner
      {...go}
      subscription={subscription}
      viewer={data.viewer}
      requestedInfo={requestedInfo}
    />
  ) : (
    <ScreenLoader loading />
  );
}
