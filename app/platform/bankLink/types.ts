export interface BankLinkInstitution {
  id: string;
  name: string;
}

export interface BankLinkSuccess {
  publicToken: string;
  metadata: {
    institution: BankLinkInstitution | null;
    accounts: { id: string; name: string; mask?: string; type: string; subtype?: string }[];
    linkSessionId: string;
  };
}

export interface BankLinkError {
  errorCode: string;
  errorMessage: string;
  displayMessage?: string;
}

export interface BankLinkExit {
  /** Missing if the user simply closed the window. */
  error?: BankLinkError;
  metadata: {
    status: string | null;
    linkSessionId: string;
    institution: BankLinkInstitution | null;
    requestId: string;
  };
}

/** A step in the bank window, such as "OPEN" or "TRANSITION_VIEW". */
export interface BankLinkEvent {
  eventName: string;
  metadata: Record<string, unknown>;
}

export interface BankLinkSession {
  /**
   * Calls one of the two callbacks. After `onExit`, another call may follow, because the user can
   * continue in a window that was only minimized.
   */
  open: (callbacks: {
    onSuccess: (success: BankLinkSuccess) => void;
    onExit: (exit: BankLinkExit) => void;
  }) => void;
}

/** The window in which a user signs in to a bank and lets the app read their accounts. */
export interface BankLink {
  create: (options: { token: string }) => BankLinkSession;
  /**
   * Returns the successful result of a bank window that was open when Android ended the app. The
   * window's return link launches the app again and contains the result. Returns null if there is
   * no such result.
   */
  getLaunchSuccess: () => Promise<BankLinkSuccess | null>;
  /** Reports each step in the bank window. The returned function unsubscribes. */
  subscribe: (listener: (event: BankLinkEvent) => void) => () => void;
}
