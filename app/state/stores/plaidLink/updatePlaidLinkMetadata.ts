import { usePlaidLinkStore, type PlaidLinkMetadata } from './usePlaidLinkStore';

const EMPTY: Omit<PlaidLinkMetadata, 'flowStartTime'> = {
  oauthFlowStartTime: null,
  oauthFlowId: null,
  institutionId: null,
  plaidInstitutionId: null,
  institutionName: null,
  institutionStatus: null,
  institutionOauthEnabled: null,
  institutionConnectPurpose: null,
  isNewLink: null,
  linkSessionId: null,
  plaidIssueId: null,
};

/** The first update of a flow starts its clock. */
export function updatePlaidLinkMetadata(fields: Partial<PlaidLinkMetadata>): void {
  const flowStartTime = Date.now();
  usePlaidLinkStore.setState(({ plaidLinkMetadata }) => ({
    plaidLinkMetadata: { flowStartTime, ...EMPTY, ...plaidLinkMetadata, ...fields },
  }));
}
