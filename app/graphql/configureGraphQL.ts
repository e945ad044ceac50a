type Headers = Record<string, string>;

/**
 * Functions of the session layer that the GraphQL client needs. They are passed in at start-up,
 * because the session layer itself imports the client.
 */
export interface SessionLink {
  /** Returns the access token for a request, or nothing if the user is signed out. May throw. */
  getAccessToken: (operationName?: string) => Promise<string | null | undefined>;
  getUserId: () => string | number | null | undefined;
  /**
   * Returns new headers for a request that the service refused, or null if another try is useless.
   * May throw.
   */
  renewAuthorization: (sent: Headers) => Promise<Headers | null>;
  resetSession: (reason: 'bad auth header' | 'unauthenticated') => unknown;
  enterMaintenanceMode: () => unknown;
  /** Called when the response to a mutation was lost, so the change may have been made. */
  confirmLostChange: () => unknown;
}

// Used until start-up connects the session layer: requests have no token, and no error ends the
// session.
let link: SessionLink = {
  getAccessToken: async () => null,
  getUserId: () => null,
  renewAuthorization: async () => null,
  resetSession: () => {},
  enterMaintenanceMode: () => {},
  confirmLostChange: () => {},
};

/** Connects the client to the session layer. Start-up calls this before the first request. */
export function configureGraphQL(sessionLink: SessionLink): void {
  link = sessionLink;
}

export const getSessionLink = (): SessionLink => link;
