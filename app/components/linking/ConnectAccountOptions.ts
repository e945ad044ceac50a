import type { InstitutionConnectPurpose } from '~/graphql/schema.generated';
import type { LinkedInstitution } from './buildPlaidLinkMetadata';
import type { ExitInformation, LinkFailure } from './linkTypes';

export interface LinkedMasterAccount {
  masterAccountId: string;
}

export interface ConnectAccountOptions {
  institutionConnectPurpose?: InstitutionConnectPurpose;
  /** The institution to link; without one the user chooses. */
  institution?: LinkedInstitution;
  /** The link provider's id, where no `institution` is at hand. */
  plaidInstitutionId?: string;
  /** The reported connection issue that the link repairs. */
  plaidIssueId?: string;
  isAppleCardAccount?: boolean;
  disablePolling?: boolean;
  /** How the bank picker opens. */
  presentationMode?: 'full-screen' | 'sheet';
  /** Offers the banks that are linked already before a new one. */
  shouldPromptForLinkedAccountUpdateFirst?: boolean;
  shouldPromptForAnotherLink?: boolean;
  autoFocusSearchInput?: boolean;
  /** Called when the user goes on from the notice about an unsupported institution. */
  flaContinue?: () => void;
  isDashboardAccountCard?: boolean;
  /** Finishes only when the bank window is open, for callers that show the progress until then. */
  waitsForWindow?: boolean;
  onSuccess?: (linked?: LinkedMasterAccount | null) => void;
  /** True while the bank window is open. */
  onLoading?: (isLoading: boolean) => void;
  onError?: (failure: LinkFailure) => void;
  /** Called alone, when the user may not link now or another link is open. */
  onNotStarted?: () => void;
}

export interface UpdateMasterAccountOptions {
  institutionConnectPurpose: InstitutionConnectPurpose;
  onLoading?: ((isLoading: boolean) => void) | undefined;
  onSuccess?: ((linked: LinkedMasterAccount) => void) | undefined;
  onError?: ((failure: LinkFailure) => void) | undefined;
  onExit?: ((exit: ExitInformation) => void) | undefined;
}
