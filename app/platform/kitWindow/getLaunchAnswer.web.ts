import type { GetLaunchAnswer } from './types';

/**
 * Always returns null, because in a browser, the app is never launched by a link that contains a
 * result.
 */
export const getLaunchAnswer: GetLaunchAnswer = async () => null;
