/*
 * Translates the app's names for vibrations into the constants of `expo-haptics` and starts each
 * vibration without waiting for it.
 */
import * as Kit from 'expo-haptics';
import type { Haptics } from './types';

const STRENGTHS = {
  light: Kit.ImpactFeedbackStyle.Light,
  medium: Kit.ImpactFeedbackStyle.Medium,
  heavy: Kit.ImpactFeedbackStyle.Heavy,
};

const KINDS = {
  success: Kit.NotificationFeedbackType.Success,
  warning: Kit.NotificationFeedbackType.Warning,
  error: Kit.NotificationFeedbackType.Error,
};

/**
 * No caller awaits the promise, so a failure would otherwise surface as an unhandled rejection.
 */
const ignoreFailure = (running: Promise<void>): void => void running.catch(() => {});

export const haptics: Haptics = {
  selection: () => ignoreFailure(Kit.selectionAsync()),
  impact: (strength = 'light') => ignoreFailure(Kit.impactAsync(STRENGTHS[strength])),
  notification: (kind) => ignoreFailure(Kit.notificationAsync(KINDS[kind])),
};
