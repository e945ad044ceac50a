import type { InstitutionConnectPurpose } from '~/graphql/schema.generated';

/** A bank that the user links on the bank's own pages. */
export interface AkoyaInstitution {
  name: string;
  authUrl?: string | null | undefined;
}

export interface AkoyaLinkFailure {
  linkResult: 'failure';
  error: Error;
  action: 'cancel' | 'try-again';
}

export type AkoyaLinkFlowResult = { linkResult: 'success' } | AkoyaLinkFailure;

export interface AkoyaLinkProps {
  institution: AkoyaInstitution;
  institutionConnectPurpose?: InstitutionConnectPurpose | undefined;
  /** Called when the user has finished on the bank's pages, before the app shows the result. */
  onLinkProcessingCompleted?: (() => void) | undefined;
  onLinkFlowCompleted?: ((result: AkoyaLinkFlowResult) => void) | undefined;
}

export type AkoyaFailureCode =
  'internal' | 'link_failure' | 'verification' | 'user_error' | 'decoder';

/** `isFLA` is true for the first bank that the user links. */
export type AkoyaRedirectResult =
  | { type: 'success'; isFLA: boolean; institutionName: string }
  | { type: 'failure'; code: AkoyaFailureCode; message?: string | undefined };
