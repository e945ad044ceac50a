/** In px, without the status bar. */
export const getPlatformHeaderHeight = (): number => 56;
