import type { ConnectAccountOptions } from '~/components/linking/ConnectAccountOptions';
import type { SelectableInstitution } from '~/components/linking/SelectableInstitution';
import type { AppleProduct } from '~/models/accounts/AppleProduct';

/** Goes on with the link after a question. Never fails: what goes wrong has been told by then. */
export type ContinueLinking = () => Promise<void>;

export interface DegradedInstitution {
  status: string;
  institutionName: string;
  onContinue: ContinueLinking;
}

export interface DuplicateInstitution {
  institutionId: string;
  institutionName: string;
  onContinue: ContinueLinking;
}

export interface SelectBankHandlers {
  onSelectAppleProduct: (product: AppleProduct) => unknown;
  onSelectDegraded: (institution: DegradedInstitution) => unknown;
  /** For a bank that the user has linked already. */
  onSelectDuplicate?: ((institution: DuplicateInstitution) => unknown) | undefined;
  /** For a bank that lets users in on pages of its own. */
  onAkoyaInstitutionSelected: (institution: SelectableInstitution) => unknown;
}

/** What whoever opens the bank picker may ask of it. */
export type SelectBankOptions = Pick<
  ConnectAccountOptions,
  | 'disablePolling'
  | 'onSuccess'
  | 'onLoading'
  | 'onError'
  | 'institutionConnectPurpose'
  | 'shouldPromptForAnotherLink'
  | 'plaidIssueId'
  | 'plaidInstitutionId'
  | 'flaContinue'
  | 'presentationMode'
  | 'autoFocusSearchInput'
>;

export type SelectBankProps = SelectBankOptions & SelectBankHandlers;
