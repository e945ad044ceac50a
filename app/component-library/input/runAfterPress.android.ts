/**
 * Runs the task immediately. There is no press to wait for, because on Android, a field loses its
 * focus only after a press.
 */
export const runAfterPress = (task: () => void): void => task();
