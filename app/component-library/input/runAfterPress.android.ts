/** Runs the task at once, because on Android a field keeps the focus until a press has ended. */
export const runAfterPress = (task: () => void): void => task();
