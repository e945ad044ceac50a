/** What the service says when a session begins, or why none does. */
export interface SignInAnswer {
  session: string;
  userId: string | number;
  name?: string | null;
  email?: string | null;
  /** Holds "ccpa" when the user opted out of data sharing. */
  dataSharingPreferences?: string[] | null;
  /** Proves the user to the support chat. */
  intercomHash?: string | null;
  hasMasterAccountsLinked?: boolean | null;
  status?: string | null;
  /** A text per field. */
  errors?: Record<string, string> | null;
}
