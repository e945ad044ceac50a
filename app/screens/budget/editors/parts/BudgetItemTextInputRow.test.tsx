/*
 * Tests the amount field and its buttons through the savings-free income screen, from the keys
 * typed to the cents in the save request. `open` renders the screen and returns a function that
 * presses Save and reads that request, and `type` imitates a keyboard on the focused field. The
 * later tests cover the fading buttons and the size of the field, which depend on keyboard and
 * layout events that the tests send themselves.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter, StyleSheet } from 'react-native';
import { Toast } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { SetAverageMonthlyIncomeScreen } from '../SetAverageMonthlyIncomeScreen';

const field = () => screen.getByLabelText('Budget amount');
/**
 * Presses a button next to the field. The buttons are invisible while the field has the focus, but
 * still work.
 */
const press = (name: string) =>
  fireEvent.press(screen.getByLabelText(name, { includeHiddenElements: true }));

beforeEach(() => void jest.spyOn(Toast, 'show').mockImplementation());

async function open() {
  const Editor = () => (
    <SetAverageMonthlyIncomeScreen
      earningsHistory={[]}
      customOrMedianIncome={500_000}
      onRequestClose={() => {}}
    />
  );
  const { service } = await renderScreen(Editor, { route: Route.AppModal_SetAverageMonthlyIncome });
  return async () => {
    await press('Save');
    return service.requestsOf('UpdateUserAttributes')[0]?.variables;
  };
}

/**
 * Types one key after another. The first key replaces the amount, because focusing the field
 * selects it.
 */
async function type(keys: string) {
  // The focus event must come first, as it does on a device. The test renderer does not select
  // text, so the first `changeText` passes a single character to imitate the replaced selection.
  await fireEvent(field(), 'focus');
  await fireEvent.changeText(field(), keys.charAt(0));
  // Each key is added to the text now shown, not to the raw keys, so the field's own formatting is
  // fed back in. After "1234", the next key is added to "$1,234".
  for (const key of keys.slice(1))
    await fireEvent.changeText(field(), `${field().props['value']}${key}`);
}

// Amounts are in cents, so "12.5" gives 1250. In "12..505", the second point and the third decimal
// are dropped. In "10000000.5", the amount is held at 999,999,900 cents; the final ".5" would
// exceed that, so whole dollars are shown.
test.each([
  ['12.50', '$12.50', 1250],
  ['12.5', '$12.5', 1250],
  ['1234.', '$1,234.', 123_400],
  ['.75', '$0.75', 75],
  ['50,25', '$50.25', 5025],
  ['12..505', '$12.50', 1250],
  ['10000000.5', '$9,999,999', 999_999_900],
  ['3k', '$3', 300],
  ['12-5', '$125', 12_500],
])('typing %s into the budget amount shows %s', async (keys, text, cents) => {
  const save = await open();
  await type(keys);
  expect(field().props['value']).toBe(text);
  expect(await save()).toMatchObject({ input: { customEarningsCents: cents } });
});

test('a minus sign before the amount is ignored, and an emptied field shows $0', async () => {
  await open();
  await type('12');
  await fireEvent.changeText(field(), '-$12');
  expect(field().props['value']).toBe('$12');
  await fireEvent.changeText(field(), '');
  expect(field().props['value']).toBe('$0');
});

test('typed cents disappear when a button changes the amount or the field loses the focus', async () => {
  await open();
  await type('12.25');
  await press('Increase budget amount');
  // The button makes 1,225 cents into 1,325. The typed "12.25" no longer matches this amount, so
  // the field shows whole dollars.
  expect(field().props['value']).toBe('$13');
  await type('12.25');
  await fireEvent(field(), 'blur');
  expect(field().props['value']).toBe('$12');
});

test('the buttons next to the amount reappear when the keyboard closes, even if the field keeps the focus', async () => {
  await open();
  const getOpacity = () => {
    let view = screen.getByLabelText('Increase budget amount', { includeHiddenElements: true });
    // The animated style belongs to a view around the button, so the search climbs until it finds
    // one.
    while (!view.props['jestAnimatedStyle']) view = view.parent!;
    return view.props['jestAnimatedStyle'].value.opacity;
  };
  await fireEvent(field(), 'focus');
  const endCoordinates = { screenY: 500, height: 300 };
  await act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates }));
  await waitFor(() => expect(getOpacity()).toBe(0));
  // No blur event is sent, so the field still has the focus here, as after Android's Back button.
  await act(() => DeviceEventEmitter.emit('keyboardDidHide', {}));
  await waitFor(() => expect(getOpacity()).toBe(1));
});

test('a longer amount does not resize the field, because Android would then select the whole text', async () => {
  await open();
  const frames = () => {
    const found = [];
    for (let view = field().parent; view; view = view.parent) found.push(view);
    return found;
  };
  const layout = { x: 0, y: 0, width: 216, height: 60 };
  // Nothing is measured in tests, so each ancestor with an `onLayout` gets a width of 216.
  // Otherwise the row would keep its initial width of 0.
  for (const { props } of frames()) {
    await act(() => props['onLayout']?.({ nativeEvent: { layout } }));
  }
  // The underline is a sibling of the field, not an ancestor, so its margin may change without
  // failing the test.
  const getSizes = () => [
    StyleSheet.flatten(field().props['style']).minHeight,
    ...frames().map(({ props }) => StyleSheet.flatten(props['style'])),
  ];
  await type('9');
  const sizes = getSizes();
  await type('9900.50');
  expect(getSizes()).toEqual(sizes);
});
