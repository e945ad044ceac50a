import { Linking } from 'react-native';
import { readAnswer } from './readAnswer';
import { KIT_WINDOW_RETURN_URL } from './returnUrl';
import type { GetLaunchAnswer } from './types';

export const getLaunchAnswer: GetLaunchAnswer = async () => {
  const url = await Linking.getInitialURL();
  return url?.startsWith(KIT_WINDOW_RETURN_URL) ? readAnswer(url).data : null;
};
