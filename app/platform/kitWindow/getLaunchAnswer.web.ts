import type { GetLaunchAnswer } from './types';

/** Returns null, because in a browser, a page opens inside the app and can't launch it. */
export const getLaunchAnswer: GetLaunchAnswer = async () => null;
