import type { GetLaunchAnswer } from './types';

/** In a browser, a window closes together with the page that opened it. */
export const getLaunchAnswer: GetLaunchAnswer = async () => null;
