/** In px, without what the system takes at the top. */
export const getPlatformHeaderHeight = (): number => 56;
