import type { InstitutionConnectPurpose } from '~/graphql/schema.generated';
import type { LinkedInstitution } from './buildPlaidLinkMetadata';
import type { ExitInformation, LinkFailure } from './linkTypes';

export interface LinkedMasterAccount {
  masterAccountId: string;
}

export interface ConnectAccountOptions {
  institutionConnectPurpose?: InstitutionConnectPurpose;
  /** The institution to link. If missing, the user chooses one. */
  institution?: LinkedInstitution;
  /** The institution's id at the link provider, if the caller has no `institution`. */
  plaidInstitutionId?: string;
  /** The id of a bank's connection problem, if the user has opened a notification about it. */
  plaidIssueId?: string;
  isAppleCardAccount?: boolean;
  disablePolling?: boolean;
  presentationMode?: 'full-screen' | 'sheet';
  /** First shows the linked banks, in case the account to add belongs to one of them. */
  shouldPromptForLinkedAccountUpdateFirst?: boolean;
  shouldPromptForAnotherLink?: boolean;
  autoFocusSearchInput?: boolean;
  /** Called when the user continues after the notice about an unsupported institution. */
  flaContinue?: () => void;
  isDashboardAccountCard?: boolean;
  /**
   * If true, `connectNewMasterAccount` resolves only once the bank's sign-in window is open. The
   * caller can show progress until then.
   */
  waitsForWindow?: boolean;
  onSuccess?: (linked?: LinkedMasterAccount | null) => void;
  /** Receives true when linking starts, and false when it ends. */
  onLoading?: (isLoading: boolean) => void;
  onError?: (failure: LinkFailure) => void;
  /**
   * Called instead of the other callbacks if the user may not link a bank, or if another link is in
   * progress.
   */
  onNotStarted?: () => void;
}

export interface UpdateMasterAccountOptions {
  institutionConnectPurpose: InstitutionConnectPurpose;
  onLoading?: ((isLoading: boolean) => void) | undefined;
  onSuccess?: ((linked: LinkedMasterAccount) => void) | undefined;
  onError?: ((failure: LinkFailure) => void) | undefined;
  onExit?: ((exit: ExitInformation) => void) | undefined;
}
