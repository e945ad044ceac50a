import type { GetLaunchAnswer } from './types';

/** Returns null, because a browser closes the window together with the page that opened it. */
export const getLaunchAnswer: GetLaunchAnswer = async () => null;
