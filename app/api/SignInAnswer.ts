/** The response to a sign-in or sign-up: a new session, or the reasons why there is none. */
export interface SignInAnswer {
  session: string;
  userId: string | number;
  name?: string | null;
  email?: string | null;
  /** Contains "ccpa" if the user opted out of data sharing. */
  dataSharingPreferences?: string[] | null;
  /** Proves the user's identity to the support chat. */
  intercomHash?: string | null;
  hasMasterAccountsLinked?: boolean | null;
  status?: string | null;
  /** Error messages by field name. */
  errors?: Record<string, string> | null;
}
