/*
 * Guards against losing a half-typed verification code when the cache is cleared and the query
 * runs again. The fixtures build one subscription whose automated run waits for one code.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { withClearableCache } from '~/testing/withClearableCache';
import { CancelSubscriptionHandleMFA } from './CancelSubscriptionHandleMFA';

/**
 * This input is what makes the screen show a form. A prompt without one would count as nothing to
 * type, and the screen would start watching the run at once.
 */
const formInput = {
  __typename: 'FormInputFieldV2',
  name: 'code',
  label: 'Verification code',
  required: true,
  skipIfBillPhotoPresent: false,
  cannotMatchFieldName: null,
  config: {
    __typename: 'FieldTextConfig',
    type: 'FieldTextConfig',
    initialValue: null,
    defaultValue: null,
    info: null,
    placeholder: null,
    maxLength: null,
    minLength: null,
  },
};
const prompt = { id: 'prompt', title: 'Code', label: '', answer: null, retry: false, formInput };
/**
 * The _id of 7 is the subscriptionId that the screen is given below.
 */
const subscription = {
  __typename: 'Subscription',
  id: 'subscription_7',
  _id: 7,
  custom_name: 'Netflix',
  colors: { __typename: 'ColorFamily', base: 'red' },
  service: null,
  cancellationTicket: {
    __typename: 'CancellationTicket',
    id: 'ticket',
    status: 'bot_run_initiated',
    automationRunState: {
      __typename: 'AutomationRunStateV2',
      errorMessage: null,
      loginResult: null,
      prompts: [{ __typename: 'AutomationPrompt', ...prompt }],
    },
  },
};

test('a code that is being typed stays when the cache is cleared', async () => {
  // The test never leaves the screen, so the navigation callbacks have nothing to do.
  const nothing = () => {};
  const { Screen, clearCache } = withClearableCache(
    <CancelSubscriptionHandleMFA
      subscriptionId={7}
      goBack={nothing}
      navigateToCancelSubscriptionHandleMFA={nothing}
      navigateToCancelSubscriptionNotCancellable={nothing}
      navigateToCancelSubscriptionSuccess={nothing}
    />,
  );
  const { service } = await renderScreen(Screen, {
    route: Route.CancelSubscription_HandleMFA,
    api: {
      CancelSubscriptionHandleMFA: { viewer: { __typename: 'User', id: 'user_sam', subscription } },
    },
  });
  await fireEvent.changeText(await screen.findByLabelText('Verification code'), '4711');
  await clearCache();
  // The second request proves that clearing the cache did reload the data. Without this check, the
  // test would also pass if nothing had happened.
  expect(service.requestsOf('CancelSubscriptionHandleMFA')).toHaveLength(2);
  expect(screen.getByDisplayValue('4711')).toBeTruthy();
});
