import { act } from '@testing-library/react-native';
import { BackHandler } from 'react-native';

type Listener = () => boolean | null | undefined;

/** Answers a press on Android's back button: the latest listener first, until one has dealt with it. */
export function watchBackButton(): () => Promise<void> {
  const listeners: Listener[] = [];
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
    const handle = listener as Listener;
    listeners.push(handle);
    return { remove: () => void listeners.splice(listeners.indexOf(handle), 1) };
  });
  return () => act(async () => void listeners.toReversed().some((listener) => listener()));
}
