type Headers = Record<string, string>;

/** What the client needs of the session layer, which itself stands on the client. */
export interface SessionLink {
  /** The bearer token for one request, or nothing while signed out. May fail. */
  getAccessToken: (operationName?: string) => Promise<string | null | undefined>;
  getUserId: () => string | number | null | undefined;
  /** For a refused request: the headers that are worth another try, or null. May fail. */
  renewAuthorization: (sent: Headers) => Promise<Headers | null>;
  resetSession: (reason: 'bad auth header' | 'unauthenticated') => unknown;
  enterMaintenanceMode: () => unknown;
  /** The answer to a change was lost. */
  confirmLostChange: () => unknown;
}

// Until start-up has linked the two, requests go out signed out and nothing ends a session.
let link: SessionLink = {
  getAccessToken: async () => null,
  getUserId: () => null,
  renewAuthorization: async () => null,
  resetSession: () => {},
  enterMaintenanceMode: () => {},
  confirmLostChange: () => {},
};

/** Start-up hands over the session layer's functions here, before the first request. */
export function configureGraphQL(sessionLink: SessionLink): void {
  link = sessionLink;
}

export const getSessionLink = (): SessionLink => link;
