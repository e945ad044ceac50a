import type { ParsedGraphQLError } from '~/graphql/parseGraphQLError';
import type { InstitutionConnectPurpose } from '~/graphql/schema.generated';
import type { BankLinkError, BankLinkExit, BankLinkSuccess } from '~/platform/bankLink/types';
import type { PlaidLinkMetadata } from '~/state/stores/plaidLink/usePlaidLinkStore';

export type KitMetadata = BankLinkSuccess['metadata'] | BankLinkExit['metadata'];

export type ClassifiedError =
  | { errorType: 'graphql'; error: ParsedGraphQLError }
  | { errorType: 'plaid'; error: BankLinkError }
  | { errorType: 'unknown'; error: unknown };

/** `metadata` is missing if the error occurred before the bank's sign-in window opened. */
export type LinkFailure = ClassifiedError & { metadata?: KitMetadata | undefined };

export interface ExitInformation {
  exitContext: 'empty_token' | 'user_exit' | 'error';
}

export interface LinkCallbacks {
  /** Called instead of the other callbacks if another link is in progress. */
  onBusy?: (() => void) | undefined;
  onStart?: (() => void) | undefined;
  onError: (failure: LinkFailure) => void;
  /**
   * Called if the bank's sign-in window closes without a result or cannot open. After an error,
   * `onError` is called first.
   */
  onExit: (exit: ExitInformation) => void;
}

interface LinkOptions extends LinkCallbacks {
  institutionConnectPurpose: InstitutionConnectPurpose;
  linkMetadata: PlaidLinkMetadata;
  disablePolling?: boolean | undefined;
}

export interface NewLinkOptions extends LinkOptions {
  /**
   * The institution's id in the sign-in window, such as `ins_1`. If missing, the user chooses an
   * institution there.
   */
  institutionId?: string | undefined;
  isAppleCardAccount?: boolean | undefined;
  onSuccess: (masterAccount: { id: string }) => void;
}

export interface UpdateLinkOptions extends LinkOptions {
  masterAccount: { id: string; status?: string | undefined };
  onSuccess: () => void;
}

export interface PlaidLinkFlows {
  createNewLink: (options: NewLinkOptions) => Promise<void>;
  createUpdateLink: (options: UpdateLinkOptions) => Promise<void>;
}
