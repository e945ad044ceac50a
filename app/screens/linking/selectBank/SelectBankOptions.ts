import type { ConnectAccountOptions } from '~/components/linking/ConnectAccountOptions';
import type { SelectableInstitution } from '~/components/linking/SelectableInstitution';
import type { AppleProduct } from '~/models/accounts/AppleProduct';

/**
 * Links the bank after the user has confirmed a warning, for example about connection problems.
 * Never rejects, because it shows errors itself.
 */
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
  /** Called for a bank that the user has already linked. */
  onSelectDuplicate?: ((institution: DuplicateInstitution) => unknown) | undefined;
  /** Called for a bank that the user links on the bank's own website. */
  onAkoyaInstitutionSelected: (institution: SelectableInstitution) => unknown;
}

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
