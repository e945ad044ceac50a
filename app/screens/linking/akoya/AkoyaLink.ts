import type { InstitutionConnectPurpose } from '~/graphql/schema.generated';

/** What the link needs to know of a bank that lets users in on pages of its own. */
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
  /** The bank's pages are done, and the app shows what came of it. */
  onLinkProcessingCompleted?: (() => void) | undefined;
  onLinkFlowCompleted?: ((result: AkoyaLinkFlowResult) => void) | undefined;
}

export type AkoyaFailureCode =
  'internal' | 'link_failure' | 'verification' | 'user_error' | 'decoder';

/** What the bank's pages told. */
export type AkoyaRedirectResult =
  | { type: 'success'; isFLA: boolean; institutionName: string }
  | { type: 'failure'; code: AkoyaFailureCode; message?: string | undefined };
