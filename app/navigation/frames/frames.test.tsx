/*
 * Tests sheets, alerts, tab names and Android's back button by rendering the components and
 * sending them events. The sheet and alert tests share one `onClosed` mock, which is cleared
 * before each test, and reach the area around a dialog through `outside`. Drags go through
 * `pullContent`, which plays the part of the native gesture system: it sends touches to the
 * gesture detector and tracks the gesture's state itself.
 */
import { StackActions } from '@react-navigation/native';
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard, Text } from 'react-native';
import { GestureHandlerRootView, State } from 'react-native-gesture-handler';
import type { AppNavigation } from '~/navigation/helpers/navigationRefs';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { watchBackButton } from '~/testing/watchBackButton';
import { AlertModalScreen } from './alert/AlertModalScreen';
import { SheetModalScreen } from './sheet/SheetModalScreen';
import { SystemBack } from './SystemBack';
import { TabNavigationPrimary } from './topTabs/TabNavigationPrimary';
import { useTabBarOptions } from './topTabs/useTabBarOptions';
import { useAndroidBackButtonNavigation } from './tracking/useAndroidBackButtonNavigation';

// Replaces only `useIsFocused`, which throws outside a navigator, where the sheet and alert tests
// render. The spread keeps the real `StackActions` and navigation hooks that the back button test
// needs.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useIsFocused: () => true,
}));

const onClosed = jest.fn();
const content = () => <Text>Content</Text>;
/**
 * Includes hidden elements because a sheet sets `accessibilityViewIsModal`, which makes its
 * siblings count as hidden in queries. Returns null if there is no such area, so that a test can
 * also check its absence.
 */
const outside = () => screen.queryByLabelText('Close dialog', { includeHiddenElements: true });

beforeEach(() => onClosed.mockClear());

test('a sheet whose header was removed closes only once if the user taps twice outside the sheet', async () => {
  await render(
    <GestureHandlerRootView>
      <SheetModalScreen onClosed={onClosed} renderHeader={() => <Text>Header</Text>}>
        {({ renderSheetHeader }) => (
          <Text onPress={() => renderSheetHeader(() => null)}>Remove header</Text>
        )}
      </SheetModalScreen>
    </GestureHandlerRootView>,
  );
  expect(screen.getByText('Header')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('Remove header'));
  expect(screen.queryByText('Header')).toBeNull();

  // The mock does not unmount the sheet, so the area is still there for the second tap.
  // `SheetModalWrapper` must then ignore that tap through its `isDismissed` ref.
  await fireEvent.press(outside()!);
  await fireEvent.press(outside()!);
  expect(onClosed).toHaveBeenCalledTimes(1);
});

/** Event types of `react-native-gesture-handler`, which does not export them. */
const TOUCH_DOWN = 1;
const TOUCH_MOVE = 2;

/**
 * Drags the content down with a finger. As on Android, gesture handlers receive each move before
 * native views such as lists do.
 */
async function pullContent(distances: number[], doesScroll: boolean) {
  // Walks up from the text to the nearest element with `handlerTags`, which is the detector of the
  // sheet's body and not the one around its header.
  let detector = screen.getByText('Content');
  while (!detector.props.handlerTags) detector = detector.parent!;
  const [handlerTag] = detector.props.handlerTags as number[];
  let state: number = State.BEGAN;
  // Reads `state` at the time of each call. The event is spread last, so the final call can
  // replace the state with `State.END`.
  const tell = (name: string, event: object) =>
    act(() => detector.props[name]({ handlerTag, state, ...event }));
  const touch = (eventType: number, absoluteY: number) =>
    tell('onGestureHandlerTouchEvent', { eventType, allTouches: [{ absoluteX: 0, absoluteY }] });
  Object.assign(globalThis, {
    // Receives the state that `GestureStateManager.activate` asks for. A request counts only while
    // the gesture is undecided, so a cancelled drag cannot become active.
    _setGestureStateSync: (_: number, wanted: number) => {
      if (state === State.BEGAN) state = wanted;
    },
  });
  await touch(TOUCH_DOWN, 0);
  for (const distance of distances) {
    if (state !== State.CANCELLED) await touch(TOUCH_MOVE, distance);
    // The list takes over after the gesture has seen a move. If the sheet activated on its first
    // move, the state would already be `ACTIVE` here, the list would lose the drag, and the
    // scrolling case would fail.
    if (doesScroll && state === State.BEGAN) state = State.CANCELLED;
  }
  // A cancelled drag never became active, so there is no end event that could close the sheet.
  if (state !== State.ACTIVE) return;
  const handlerData = { translationY: distances.at(-1), velocityY: 0 };
  await tell('onGestureHandlerStateChange', { oldState: state, state: State.END, handlerData });
}

test.each([
  ['closes the sheet', false, 1],
  ['scrolls a list under the finger and leaves the sheet open, even if the drag is fast', true, 0],
])('dragging a sheet’s content down %s', async (_, doesScroll, closed) => {
  await render(
    <GestureHandlerRootView>
      <SheetModalScreen onClosed={onClosed}>{content}</SheetModalScreen>
    </GestureHandlerRootView>,
  );
  // Two moves are the minimum for a drag. The move to 90 exceeds the slack of 12 px but only sets
  // `wasPulled`; the move to 180 activates the gesture, which then ends with `letGo(180, 0)`. With
  // a list, the second move is never sent.
  await pullContent([90, 180], doesScroll);
  expect(onClosed).toHaveBeenCalledTimes(closed);
});

test('a sheet that the user may not close has no “Close dialog” area around it', async () => {
  await render(
    <GestureHandlerRootView>
      <SheetModalScreen onClosed={onClosed} canClose={false}>
        {content}
      </SheetModalScreen>
    </GestureHandlerRootView>,
  );
  expect(outside()).toBeNull();
});

test('`SystemBack` handles Android’s back button only on the first step of a flow', async () => {
  const pressBack = watchBackButton();
  const ask = jest.fn();
  const { Navigator, Screen } = createNativeStackNavigator();
  const Step = ({ route, navigation }: { route: { name: string }; navigation: AppNavigation }) => {
    useAndroidBackButtonNavigation(false);
    const goOn = () => navigation.dispatch(StackActions.push('Second'));
    return <Text onPress={goOn}>{route.name}</Text>;
  };
  // Both navigators have a screen named “Second”. A push from “Home” opens this flow in the outer
  // navigator, while a push from “First” stays inside the flow, because the nearest navigator that
  // knows the name handles it.
  const Flow = () => (
    <SystemBack onPress={ask}>
      <Navigator>
        <Screen name="First" component={Step as never} />
        <Screen name="Second" component={Step as never} />
      </Navigator>
    </SystemBack>
  );
  const App = () => (
    <Navigator>
      <Screen name="Home" component={Step as never} />
      <Screen name="Second" component={Flow} />
    </Navigator>
  );
  await renderScreen(App, { route: Route.App_Main });
  await fireEvent.press(screen.getByText('Home'));
  await fireEvent.press(screen.getByText('First'));
  // Goes from the flow's second step back to “First”, which the inner navigator does without
  // asking.
  await pressBack();
  expect(ask).not.toHaveBeenCalled();
  // Now the flow has no earlier step, so `ask` runs. The last line throws if the press also left
  // the flow.
  await pressBack();
  expect(ask).toHaveBeenCalledTimes(1);
  screen.getByText('First');
});

test('tab names ignore the system’s text size, because larger names would wrap', async () => {
  const { Navigator, Screen } = createMaterialTopTabNavigator();
  const Tabs = () => (
    <Navigator tabBar={TabNavigationPrimary} screenOptions={useTabBarOptions()}>
      <Screen name="Categories">{content}</Screen>
    </Navigator>
  );
  await renderScreen(Tabs, { route: Route.App_Main });
  // `getAllByText` throws if nothing matches, so the loop cannot pass without checking a label.
  for (const label of screen.getAllByText('Categories')) {
    expect(label.props).toHaveProperty('allowFontScaling', false);
  }
});

/**
 * Returns null if no scroll view encloses the text, after walking up to the root.
 */
const getScrollViewAround = (text: string) => {
  let node: ReturnType<typeof screen.getByText> | null = screen.getByText(text);
  while (node && node.type !== 'RCTScrollView') node = node.parent;
  return node;
};

test('a sheet taller than the window scrolls its content, unless the content scrolls itself', async () => {
  const sheet = (scrollsItself: boolean) => (
    <GestureHandlerRootView>
      <SheetModalScreen
        useDeprecatedKeyboardAvoidance
        scrollsItself={scrollsItself}
        onClosed={onClosed}
      >
        {content}
      </SheetModalScreen>
    </GestureHandlerRootView>
  );
  // Layout events do not occur by themselves in tests, so both sizes are sent by hand. Content of
  // 650 px in a view of 500 px is 150 px too tall, so scrolling must be on.
  const { rerender } = await render(sheet(false));
  await fireEvent(getScrollViewAround('Content')!, 'layout', {
    nativeEvent: { layout: { height: 500 } },
  });
  await fireEvent(getScrollViewAround('Content')!, 'contentSizeChange', 360, 650);
  expect(getScrollViewAround('Content')).toHaveProp('scrollEnabled', true);

  await rerender(sheet(true));
  expect(getScrollViewAround('Content')).toBeNull();
});

test('while the keyboard is open, the first tap outside an alert only closes the keyboard', async () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  const isVisible = jest.spyOn(Keyboard, 'isVisible').mockReturnValue(true);
  // A different key makes React mount a new alert on `rerender`, so no component state from the
  // first tap affects the second part.
  const alert = (key: string) => (
    <AlertModalScreen key={key} onClosed={onClosed} closeButton={false}>
      {content}
    </AlertModalScreen>
  );
  const { rerender } = await render(alert('keyboard'));
  await fireEvent.press(outside()!);
  expect(dismiss).toHaveBeenCalledTimes(1);
  expect(onClosed).not.toHaveBeenCalled();

  isVisible.mockReturnValue(false);
  await rerender(alert('no keyboard'));
  await fireEvent.press(outside()!);
  expect(onClosed).toHaveBeenCalledTimes(1);
});
