import { Linking } from 'react-native';
import { readAnswer } from './readAnswer';
import { KIT_WINDOW_RETURN_URL } from './returnUrl';
import type { GetLaunchAnswer } from './types';

async function read(): Promise<unknown> {
  const url = await Linking.getInitialURL();
  return url?.startsWith(KIT_WINDOW_RETURN_URL) ? readAnswer(url).data : null;
}

let answer: Promise<unknown> | undefined;

/**
 * Reads the launch link only once, because Android replaces it when another page returns to the
 * app.
 */
export const getLaunchAnswer: GetLaunchAnswer = () => (answer ??= read());
