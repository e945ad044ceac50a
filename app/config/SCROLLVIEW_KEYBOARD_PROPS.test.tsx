/*
 * Checks that dragging a list with the shared props dismisses the keyboard.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { ScrollView as NativeScrollView } from 'react-native';
import { SCROLLVIEW_KEYBOARD_PROPS } from './SCROLLVIEW_KEYBOARD_PROPS';

const mockDismiss = jest.fn();
jest.mock('react-native/Libraries/Utilities/dismissKeyboard', () => ({
  __esModule: true,
  // The wrapper reads `mockDismiss` only when called, because the hoisted mock may be set up
  // before that constant has a value.
  default: () => mockDismiss(),
}));

test('scrolling through results closes the keyboard', async () => {
  // Loads the real component, whose own drag handler has to run for this test.
  const { default: ScrollView } = jest.requireActual<{ default: typeof NativeScrollView }>(
    'react-native/Libraries/Components/ScrollView/ScrollView',
  );
  await render(<ScrollView testID="results" {...SCROLLVIEW_KEYBOARD_PROPS} />);
  await act(() => screen.getByTestId('results').props.onScrollBeginDrag({}));
  expect(mockDismiss).toHaveBeenCalledTimes(1);
});
