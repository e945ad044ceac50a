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

/** Updates the data of the current bank link. The first update also sets the start time. */
export function updatePlaidLinkMetadata(fields: Partial<PlaidLinkMetadata>): void {
  const flowStartTime = Date.now();
  usePlaidLinkStore.setState(({ plaidLinkMetadata }) => ({
    plaidLinkMetadata: { flowStartTime, ...EMPTY, ...plaidLinkMetadata, ...fields },
  }));
}
