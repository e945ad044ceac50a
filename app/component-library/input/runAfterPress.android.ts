/**
 * Runs the task immediately. On Android, a press has already ended when it takes the focus from a
 * field.
 */
export const runAfterPress = (task: () => void): void => task();
