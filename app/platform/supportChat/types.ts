export type ChatTheme = 'LIGHT' | 'DARK' | 'SYSTEM';

export interface ContentReference {
  type: 'CONVERSATION';
  id: string;
}

export interface SupportChat {
  /** Opens the list of the user's conversations. */
  present: () => void;
  presentMessageComposer: (initialMessage: string) => void;
  presentContent: (content: ContentReference) => void;
  loginUnidentifiedUser: () => Promise<boolean>;
  /** Proves the user's identity. Returns whether the service accepts the proof. */
  setUserHash: (hash: string) => Promise<boolean>;
  loginUserWithUserAttributes: (attributes: { userId: string }) => Promise<boolean>;
  logout: () => Promise<boolean>;
  sendTokenToIntercom: (pushToken: string) => Promise<boolean>;
  updateUser: (user: { customAttributes: Record<string, unknown> }) => Promise<boolean>;
  logEvent: (name: string, metadata?: Record<string, unknown>) => void;
  setThemeMode: (theme: ChatTheme) => void;
  /** Runs the callback once the SDK is ready. The returned function removes the callback. */
  onInitialized: (callback: () => void) => () => void;
}
