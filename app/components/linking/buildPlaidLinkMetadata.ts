/*
 * Turns what is known when a link starts into the record stored for analytics. Missing values
 * become null, so the record has the same keys each time. The session and OAuth fields begin as
 * null, because the sign-in window has not reported anything yet.
 */
import type { PlaidLinkMetadata } from '~/state/stores/plaidLink/usePlaidLinkStore';

export interface LinkedInstitution {
  id: string;
  name?: string | null | undefined;
  status?: string | null | undefined;
  oauth_enabled?: boolean | null | undefined;
  /**
   * The id at the link provider. `connectNewMasterAccount` requests a link with this one, not with
   * `id`.
   */
  plaid_institution_id?: string | null | undefined;
}

interface Link {
  institution?: LinkedInstitution | null | undefined;
  institutionConnectPurpose?: string | null | undefined;
  isNewLink: boolean;
  plaidIssueId?: string | null | undefined;
}

/** Returns the data that all analytics events about linking a bank contain. */
export const buildPlaidLinkMetadata = ({
  institution,
  institutionConnectPurpose,
  isNewLink,
  plaidIssueId,
}: Link): PlaidLinkMetadata => ({
  flowStartTime: Date.now(),
  oauthFlowStartTime: null,
  oauthFlowId: null,
  linkSessionId: null,
  institutionId: institution?.id ?? null,
  plaidInstitutionId: institution?.plaid_institution_id ?? null,
  institutionName: institution?.name ?? null,
  institutionStatus: institution?.status ?? null,
  institutionOauthEnabled: institution?.oauth_enabled ?? null,
  institutionConnectPurpose: institutionConnectPurpose ?? null,
  isNewLink,
  plaidIssueId: plaidIssueId ?? null,
});
