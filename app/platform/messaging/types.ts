export interface ContentCard {
  id: string;
  type: 'Captioned' | 'Classic' | 'ImageOnly';
  isControl: boolean;
  extras: Record<string, string>;
  image?: string;
  imageAspectRatio?: number;
  title?: string;
  cardDescription?: string;
  url?: string;
  domain?: string;
  /** A larger number means a newer card. The app currently ignores this field. */
  created?: number;
}

export interface MessagingAuthenticationError {
  errorCode: number;
  reason: string;
  userId: string | null;
}

/** Connects the app to the service that sends users messages and content cards. */
export interface Messaging {
  /** Rejects with "User ID not found." if no user is set. */
  getUserId: () => Promise<string>;
  changeUser: (userId: string, authenticationToken?: string) => void;
  /** Later events belong to no user. */
  forgetUser: () => void;
  setSdkAuthenticationSignature: (token: string) => void;
  setEmail: (email: string) => void;
  setFirstName: (name: string) => void;
  setLastName: (name: string) => void;
  setCustomUserAttribute: (key: string, value: unknown) => void;
  logCustomEvent: (name: string, properties?: Record<string, unknown>) => void;
  requestImmediateDataFlush: () => void;
  /** Returns the link in the message that the user tapped to open the app, or null. */
  getInitialUrl: () => Promise<string | null>;
  /** Reports the cards after each refresh. The returned function unsubscribes. */
  subscribeToContentCards: (listener: (cards: ContentCard[]) => void) => () => void;
  requestContentCardsRefresh: () => void;
  logContentCardImpression: (id: string) => void;
  logContentCardClicked: (id: string) => void;
  logContentCardDismissed: (id: string) => void;
  subscribeToAuthenticationErrors: (
    listener: (error: MessagingAuthenticationError) => void,
  ) => () => void;
}
