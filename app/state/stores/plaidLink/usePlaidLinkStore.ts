import { boolean, nullable, number, object, string, type infer as Infer } from 'zod/mini';

import { createStore } from '../createStore';

const PLAID_LINK_METADATA_SCHEMA = object({
  flowStartTime: number(),
  oauthFlowStartTime: nullable(number()),
  oauthFlowId: nullable(string()),
  institutionId: nullable(string()),
  plaidInstitutionId: nullable(string()),
  institutionName: nullable(string()),
  institutionStatus: nullable(string()),
  institutionOauthEnabled: nullable(boolean()),
  institutionConnectPurpose: nullable(string()),
  isNewLink: nullable(boolean()),
  linkSessionId: nullable(string()),
  plaidIssueId: nullable(string()),
});

export type PlaidLinkMetadata = Infer<typeof PLAID_LINK_METADATA_SCHEMA>;

export const PLAID_LINK_STORE_SCHEMA_SHAPE = {
  plaidLinkMetadata: nullable(PLAID_LINK_METADATA_SCHEMA),
  masterAccountId: nullable(string()),
};

interface PlaidLinkState {
  plaidLinkMetadata: PlaidLinkMetadata | null;
  /**
   * The bank connection that the user repairs, or null for a new one. It isn't part of
   * `plaidLinkMetadata`, because that data is sent to analytics.
   */
  masterAccountId: string | null;
}

export const usePlaidLinkStore = createStore<PlaidLinkState>(
  { id: 'plaidLink', persistToDeviceStorage: true, schema: PLAID_LINK_STORE_SCHEMA_SHAPE },
  () => ({ plaidLinkMetadata: null, masterAccountId: null }),
);
