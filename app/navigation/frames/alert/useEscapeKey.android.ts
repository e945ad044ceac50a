/** Does nothing on Android, where the back button closes modals. */
export const useEscapeKey = (_onRequestClose: () => void, _options?: object): void => undefined;
