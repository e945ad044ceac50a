/*
 * Runs `useConfetti` in a stack navigator, because the hook reacts to a screen gaining and losing
 * focus. `Confetti` is replaced by a mock that writes its calls to `mockCalls`, so the tests can
 * compare their order.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { logger } from '~/utilities/logger/logger';
import { useConfetti } from './useConfetti';

const mockCalls: string[] = [];

jest.mock('./Confetti', () => {
  const { useImperativeHandle } = jest.requireActual<typeof import('react')>('react');
  return {
    Confetti: ({ ref }: { ref: React.Ref<unknown> }) => {
      useImperativeHandle(ref, () => ({
        start: () => mockCalls.push('start'),
        stop: ({ fade }: { fade: string }) => mockCalls.push(`fade ${fade}`),
      }));
      return null;
    },
  };
});

const { Navigator, Screen } = createNativeStackNavigator<ParamListBase>();
const navigation = createNavigationContainerRef<ParamListBase>();
const Next = () => null;

const show = (Celebration: () => React.ReactNode) =>
  render(
    <NavigationContainer ref={navigation}>
      <Navigator>
        <Screen name="Celebration" component={Celebration} />
        <Screen name="Next" component={Next} />
      </Navigator>
    </NavigationContainer>,
  );

// Empties the array in place, since the mock keeps adding to this same array.
beforeEach(() => mockCalls.splice(0));

test('confetti starts each time the screen is opened, and fades when the user leaves it', async () => {
  await show(() => useConfetti({ startImmediately: true }).confettiNode);
  expect(mockCalls).toEqual(['start']);
  // The first screen stays mounted beneath the new one, so the fade comes from the loss of focus
  // and not from unmounting.
  await act(async () => navigation.navigate('Next'));
  expect(mockCalls).toEqual(['start', 'fade remaining']);
  await act(async () => navigation.goBack());
  expect(mockCalls).toEqual(['start', 'fade remaining', 'start']);
});

test('starting confetti logs a message if the screen does not render `confettiNode`', async () => {
  const info = jest.spyOn(logger, 'info').mockImplementation(() => {});
  // Without `confettiNode`, the hook's ref stays null although the screen is mounted. That is the
  // case in which `startConfetti` logs a message instead of returning silently.
  await show(() => {
    useConfetti({ startImmediately: true });
    return null;
  });
  expect(info).toHaveBeenCalledWith(
    'startConfetti called before the generator was ready. Did you mount the component?',
  );
  info.mockRestore();
});
