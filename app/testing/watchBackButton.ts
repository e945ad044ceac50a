import { act } from '@testing-library/react-native';
import { BackHandler } from 'react-native';

type Listener = () => boolean | null | undefined;

/**
 * Returns a function that simulates a press on Android's Back button. As on a phone, the latest
 * listener is called first. Earlier ones are called only until one has handled the press.
 */
export function watchBackButton(): () => Promise<void> {
  const listeners: Listener[] = [];
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
    const handle = listener as Listener;
    listeners.push(handle);
    return { remove: () => void listeners.splice(listeners.indexOf(handle), 1) };
  });
  return () => act(async () => void listeners.toReversed().some((listener) => listener()));
}
