/*
 * Wraps React Native's callback in a promise, which resolves whatever result the callback
 * receives.
 */
import { Networking } from 'react-native';
import type { WebCookies } from './types';

export const webCookies: WebCookies = {
  clear: () => new Promise((resolve) => Networking.clearCookies(() => resolve())),
};
