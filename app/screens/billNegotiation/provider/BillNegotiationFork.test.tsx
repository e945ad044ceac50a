import { fireEvent, screen } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { withClearableCache } from '~/testing/withClearableCache';
import { BillNegotiationFork } from './BillNegotiationFork';

const service = { __typename: 'Service', id: 'service_xfinity' };
const login = {
  __typename: 'FormInputFieldV2',
  name: 'login',
  label: 'Username',
  required: true,
  skipIfBillPhotoPresent: false,
  cannotMatchFieldName: null,
  config: {
    type: 'FieldTextConfig',
    __typename: 'FieldTextConfig',
    initialValue: null,
    defaultValue: null,
    info: null,
    placeholder: null,
    maxLength: 120,
    minLength: null,
  },
};
const api = {
  BillNegotiationFork: {
    service: { ...service, negotiationRequiresBill: true },
    viewer: {
      __typename: 'User',
      id: 'user_sam',
      appFeatures: { __typename: 'AppFeatures', bnCredentials: true },
    },
  },
  BillNegotiationCredentials: {
    subscriptionOrService: { ...service, credentialFormInputs: [login], reset_password_url: null },
  },
};

test('a login that is being typed stays when the cache is cleared', async () => {
  const nothing = () => {};
  const { Screen, clearCache } = withClearableCache(
    <BillNegotiationFork
      billNegotiationData={{ serviceId: service.id, billImages: [] }}
      addBillImage={nothing}
      removeBillImage={nothing}
      navigateToBillNegotiationInfo={nothing}
      navigateToBillNegotiationPayWhatsFair={nothing}
      navigateToBillNegotiationMFA={nothing}
      navigateToBillNegotiationUpload={nothing}
      handleOnSubmitLoginCredentials={nothing}
      handleLoginError={nothing}
    />,
  );
  const { service: sent } = await renderScreen(Screen, { route: Route.BillNegotiation_Fork, api });
  await fireEvent.changeText(await screen.findByLabelText('Username'), 'sam.rivers');
  await clearCache();
  expect(sent.requestsOf('BillNegotiationFork')).toHaveLength(2);
  expect(screen.getByDisplayValue('sam.rivers')).toBeTruthy();
});
