/*
 * Tests that closing a modal affects just that modal, whether by the back button, a close button,
 * an alert's button or a close function that is called late. The mocked content stores its close
 * function in `mockCloseFunctions`, so that a test can keep one and call it after the stack has
 * changed, as a slow request would. `open` pushes a modal, and `openKeys` shows which ones are
 * left, by key, because names can't tell two modals of one route apart.
 */
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRefs } from '~/navigation/helpers/navigationRefs';
import { openClosableModal } from '~/navigation/helpers/openClosableModal';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { showAlert } from '~/navigation/helpers/showAlert';
import { ModalContext } from '~/navigation/helpers/useCloseModal';
import { renderScreen } from '~/testing/renderScreen';
import { watchBackButton } from '~/testing/watchBackButton';
import { AppModalNavigator } from './AppModalNavigator';

/** The close function of each modal, in the order in which the modals opened. */
const mockCloseFunctions: (() => void)[] = [];

// Most modals get a component that only stores the function that closes the modal. The exceptions
// are two real flows with several steps, and a page that always fails.
jest.mock('../screenFor', () => {
  // Jest moves `jest.mock` above the imports, so the factory loads what it needs with
  // `requireActual`. It may refer to `mockCloseFunctions` only because of the `mock` prefix.
  const { useEffect } = jest.requireActual<typeof import('react')>('react');
  // Contents get their close function under different names. The defaults pick the first one that
  // exists, in the order `onClose`, `onConfirm`, `onRequestClose`.
  function Content({
    onRequestClose,
    onConfirm = onRequestClose,
    onClose = onConfirm,
  }: Record<string, () => void>) {
    useEffect(() => {
      mockCloseFunctions.push(onClose!);
      // oxlint-disable-next-line react/exhaustive-deps -- a running request also keeps its first close function
    }, []);
    return null;
  }
  const Flow = (props: ScreenProps<Route.AppModal_EditSubscription>) => {
    const { EditSubscriptionNavigator } = jest.requireActual<
      typeof import('../recurring/EditSubscriptionNavigator')
    >('../recurring/EditSubscriptionNavigator');
    return <EditSubscriptionNavigator {...props} />;
  };
  const RuleFlow = (props: ScreenProps<Route.AppModal_TransactionRulesUnifiedFlow>) => {
    const { TransactionRuleUnifiedFlowNavigator } = jest.requireActual<
      typeof import('../transactionRules/TransactionRuleUnifiedFlowNavigator')
    >('../transactionRules/TransactionRuleUnifiedFlowNavigator');
    return <TransactionRuleUnifiedFlowNavigator {...props} />;
  };
  const Broken = () => {
    throw new Error('The page is broken');
  };
  const flows: Record<string, unknown> = {
    AppModal_CannyScreen: Broken,
    AppModal_EditSubscription: Flow,
    AppModal_TransactionRulesUnifiedFlow: RuleFlow,
  };
  return { screenFor: (route: string) => flows[route] ?? Content };
});
jest.mock('../homeStack/HomeStackNavigator');

const App = () => (
  <ModalContext value={undefined}>
    <AppModalNavigator />
  </ModalContext>
);

let pressBack: () => Promise<void>;

beforeEach(() => {
  mockCloseFunctions.length = 0;
  pressBack = watchBackButton();
});

const stack = () => navigationRefs.appModal.current!;
/**
 * Leaves out index 0, the home stack, so an empty array means that no modal is open.
 */
const openKeys = () =>
  stack()
    .getState()
    .routes.slice(1)
    .map(({ key }) => key);

async function open(route: Route, params = {}): Promise<string> {
  // `push` adds a new route even if the same one is already open, whereas `navigate` could reuse
  // it.
  await act(async () => stack().dispatch(StackActions.push(route, params)));
  return openKeys().at(-1)!;
}

test.each([
  ['a sheet', Route.AppModal_TransactionNote],
  ['an alert', Route.AppModal_FendWellInfo],
  ['a drawer', Route.AppModal_ChangeTransactionCategory],
  ['a page', Route.AppModal_LeaveFeedback],
  ['a flow’s step', Route.AppModal_EditSubscription],
])('%s closes only itself, not another modal of the same route', async (_, route) => {
  await renderScreen(App, { route: Route.App_Main });
  const below = await open(route);
  await open(route);
  await pressBack();
  expect(openKeys()).toEqual([below]);
  // `left` belongs to the second modal, which the back button has just closed. Called after a
  // third has opened, it must find nothing to close, rather than close the top modal of the same
  // route.
  const [, left] = mockCloseFunctions;

  const anew = await open(route);
  await act(async () => left!());
  expect(openKeys()).toEqual([below, anew]);

  // This is the third modal's own function. The first call closes that modal, and the second must
  // not go on to close `below`.
  const pressTwice = mockCloseFunctions.at(-1)!;
  await act(async () => pressTwice());
  await act(async () => pressTwice());
  expect(openKeys()).toEqual([below]);
});

test('the close button of a page closes only that page, even if it is pressed twice', async () => {
  await renderScreen(App, { route: Route.App_Main });
  const below = await open(Route.AppModal_LeaveFeedback);
  await open(Route.AppModal_LeaveFeedback);
  // The handler is read once and both calls happen in one `act`, so the second press comes before
  // React has rendered the result of the first.
  const { onClick } = screen.getAllByLabelText('Close Modal').at(-1)!.props as Record<
    string,
    (event?: object) => void
  >;
  await act(async () => [0, 1].forEach(() => onClick!({})));
  expect(openKeys()).toEqual([below]);
});

test('a page that fails shows exactly one button to leave it', async () => {
  // Silences `console.error`, because React logs each error that an error boundary catches.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  await renderScreen(App, { route: Route.App_Main });
  await open(Route.AppModal_CannyScreen);
  expect(screen.getByRole('button', { name: 'Try again' })).toBeTruthy();
  expect(screen.getAllByLabelText(/^(Close Modal|Back)$/)).toHaveLength(1);
});

test('a slow action closes only its own alert, not an identical one that opened later', async () => {
  await renderScreen(App, { route: Route.App_Main });
  // The action stays pending until the test resolves it, so the first alert can be dismissed while
  // its save is still running.
  const saved = Promise.withResolvers<void>();
  const alert = { title: 'Save?', buttons: [{ text: 'Save', onPress: () => saved.promise }] };
  await act(() => showAlert(alert));
  await fireEvent.press(screen.getByText('Save'));
  await pressBack();
  await act(() => showAlert(alert));
  const anew = openKeys();
  await act(async () => saved.resolve());
  expect(openKeys()).toEqual(anew);
  await fireEvent.press(screen.getByText('Save'));
  expect(openKeys()).toEqual([]);
});

test('the back button closes an alert, unless the alert needs an answer', async () => {
  await renderScreen(App, { route: Route.App_Main });
  const onDismiss = jest.fn();
  await act(() => showAlert({ title: 'Saved', onDismiss }));
  await pressBack();
  expect(openKeys()).toEqual([]);
  expect(onDismiss).toHaveBeenCalledTimes(1);

  const onPress = jest.fn();
  const buttons = [{ text: 'Stop it', onPress }];
  await act(() => showAlert({ title: 'Stop the other request?', canClose: false, buttons }));
  // Must have no effect here. If the alert had closed, the press below would not find its button.
  await pressBack();
  await fireEvent.press(screen.getByText('Stop it'));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(openKeys()).toEqual([]);
});

test('openClosableModal returns a function that closes only the modal that this call opened', async () => {
  await renderScreen(App, { route: Route.App_Main });
  const route = Route.AppModal_AdvertiserDisclosure;
  const ways: (() => Promise<void>)[] = [];
  const openAgain = () => act(async () => void ways.push(await openClosableModal(route)));
  await openAgain();
  // Closes the first modal without `ways[0]`, which now refers to a modal that is gone, while the
  // one pushed next has the same route.
  await pressBack();
  await open(route);
  const anew = openKeys();
  await act(() => ways[0]!());
  expect(openKeys()).toEqual(anew);
  await act(() => stack().dispatch(StackActions.popToTop()));
  await openAgain();
  await act(() => ways[1]!());
  expect(openKeys()).toEqual([]);
});

test('saving a rule closes its flow, unless the user has gone back to edit the rule in the meantime', async () => {
  await renderScreen(App, { route: Route.App_Main });
  // `initial: false` puts the flow's initial step below the confirm step, so that the back button
  // has a step to return to within the flow.
  const openConfirm = () =>
    open(Route.AppModal_TransactionRulesUnifiedFlow, {
      screen: Route.TransactionRuleUnifiedFlow_Confirm,
      initial: false,
    });
  const flow = await openConfirm();
  const saved = mockCloseFunctions.at(-1)!;
  // Goes back from confirming to editing, so `saved` no longer belongs to the step in front and
  // must leave the flow open.
  await pressBack();
  await act(async () => saved());
  expect(openKeys()).toEqual([flow]);

  await openConfirm();
  // Here a second flow lies above the first and its confirm step is still in front, so the
  // function closes that flow and only `flow` remains.
  const savedInFront = mockCloseFunctions.at(-1)!;
  await act(async () => savedInFront());
  expect(openKeys()).toEqual([flow]);
});
