/** Android's back button leads out of what lies above the screen. */
export const useEscapeKey = (_onRequestClose: () => void, _options?: object): void => undefined;
