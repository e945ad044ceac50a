/*
 * Signs the user in to the bill provider so that the bill can be linked. The query yields the
 * service and its credential fields, the form collects them, and the link hook sends them and
 * reports back through callbacks. Those lead to the info screen on success, to the verification
 * screen when the provider wants another step, or to an error shown here. Uploading the bill stays
 * available as another way.
 */
import { useRef, useState } from 'react';
import { Keyboard, type ScrollViewInstance } from 'react-native';
import { Button, ScreenLoader } from '~/component-library';
import type { FormField } from '~/components/dynamicForm/DynamicField';
import { DynamicFormInputs } from '~/components/dynamicForm/DynamicFormInputs';
import { useDynamicForm } from '~/components/dynamicForm/useDynamicForm';
import { getFragment } from '~/graphql/getFragment';
import { useQuery } from '~/graphql/useQuery';
import { submitBillCredentials } from '~/mutations/billNegotiation/submitBillCredentials';
import {
  trackBillNegotiationLoginFailed,
  trackBillNegotiationLoginStart,
  trackBillNegotiationLoginSuccess,
  trackBillNegotiationMFARequest,
} from '~/mutations/billNegotiation/trackBillNegotiationLoginEvent';
import { ErrorLine } from '../ErrorLine';
import { Step } from '../Step';
import {
  BillNegotiationCredentialsDocument,
  LinkBillCredentialsFormPolling_ServiceFragmentDoc,
} from './BillNegotiationCredentials.generated';
import type { MFAParams } from './LinkBillMFAScreenPolling';
import { UNEXPECTED_ERROR } from './pollLinkBillStatus';
import { useBillLink } from './useBillLink';

interface Props {
  serviceId: string;
  serviceName: string | null | undefined;
  subscriptionId: string | null | undefined;
  navigateToBillNegotiationInfo: () => void;
  navigateToBillNegotiationMFA: (params: MFAParams) => void;
  navigateToBillNegotiationUpload: () => void;
  /**
   * Called before the credentials are sent, whereas handleLoginError is called for each failure
   * shown on this screen.
   */
  handleOnSubmitLoginCredentials: () => void;
  handleLoginError: () => void;
}

const purpose = 'bill_negotiation';
/**
 * One shared array, so the form hook gets the same fields on every render while no service is
 * loaded.
 */
const NO_FIELDS: FormField[] = [];

export function BillNegotiationCredentials({
  serviceId,
  serviceName,
  subscriptionId,
  navigateToBillNegotiationInfo,
  navigateToBillNegotiationMFA,
  navigateToBillNegotiationUpload,
  handleOnSubmitLoginCredentials,
  handleLoginError,
}: Props) {
  // The subscription is preferred for the query and the submission. Tracking uses the service ID
  // in both cases.
  const nodeId = subscriptionId ?? serviceId;
  const [{ data }] = useQuery({
    query: BillNegotiationCredentialsDocument,
    variables: { nodeId },
    isEssential: true,
  });
  const node = data?.subscriptionOrService;
  // The node is either a subscription that carries a service or the service itself. For anything
  // else the service is empty, so there are no fields and no link button, and only the upload
  // remains.
  const service = getFragment(
    LinkBillCredentialsFormPolling_ServiceFragmentDoc,
    node?.__typename === 'Subscription'
      ? node.service
      : node?.__typename === 'Service'
        ? node
        : null,
  );
  const fields = service?.credentialFormInputs ?? NO_FIELDS;

  const scrollRef = useRef<ScrollViewInstance>(null);
  const [error, setError] = useState<string | null>(null);
  const { isProcessing, start } = useBillLink();
  const event = { serviceNodeId: serviceId, serviceName, screenName: 'BillNegotiationCredentials' };
  // Also handed to the verification screen as its onError, so a failure there is shown here, above
  // the login form.
  const showError = (message: string) => {
    setError(message);
    handleLoginError();
  };

  const { formProps, handleSubmit } = useDynamicForm({
    fields,
    scrollRef,
    formName: 'BillNegotiationCredentials',
    // The promise is discarded, so the form's own submission ends at once and the button takes its
    // loading state from isProcessing instead.
    onSubmit: (credentials) =>
      void start({
        async send() {
          // Clears the message of the previous attempt so that it does not remain visible during
          // the new one.
          setError(null);
          Keyboard.dismiss();
          trackBillNegotiationLoginStart(event);
          handleOnSubmitLoginCredentials();
          const answer = await submitBillCredentials({ nodeId, credentials, purpose, serviceName });
          const { subscription, billMasterAccountStatus: status } =
            answer.data?.submitBillCredentials ?? {};
          // The link hook needs both the subscription and its status to go on, and an answer may
          // lack either. Throwing here keeps an incomplete result from being returned.
          if (!subscription || !status) throw new Error(UNEXPECTED_ERROR);
          return { subscription, status, purpose };
        },
        onSuccess() {
          trackBillNegotiationLoginSuccess(event);
          navigateToBillNegotiationInfo();
        },
        // Only the challenge types are tracked, not the prompts. The challenges themselves travel
        // in the navigation params together with the purpose, which the next screen sends back
        // with its answers.
        onMFA(subscription, mfaChallenges) {
          trackBillNegotiationMFARequest({
            ...event,
            additionalData: { mfaTypes: mfaChallenges.challenges.map(({ type }) => type) },
          });
          navigateToBillNegotiationMFA({
            subscription,
            mfaChallenges,
            purpose,
            onError: showError,
          });
        },
        onError(errorMessage) {
          trackBillNegotiationLoginFailed({ ...event, additionalData: { errorMessage } });
          showError(errorMessage);
        },
      }),
  });

  // Nothing is drawn before the data arrives, so the missing link button of an unloaded service is
  // not mistaken for a provider without login.
  if (!data) return <ScreenLoader loading />;
  return (
    <Step
      title={`Sign in to ${serviceName || 'your provider'}`}
      description="We use your login once, to get your latest bill. We don’t keep your password."
      scrollRef={scrollRef}
      footer={
        <>
          {service && (
            <Button
              label="Link my bill"
              isLoading={isProcessing}
              onPress={() => void handleSubmit()}
            />
          )}
          <Button
            variant="secondary"
            label="Upload my bill instead"
            onPress={navigateToBillNegotiationUpload}
          />
        </>
      }
    >
      <ErrorLine text={error} />
      <DynamicFormInputs
        inputs={fields}
        formProps={formProps}
        inputProps={{ password: { resetPasswordUrl: service?.reset_password_url } }}
      />
    </Step>
  );
}
