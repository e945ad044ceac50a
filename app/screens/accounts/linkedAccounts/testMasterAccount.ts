/**
 * Builds connections in the shape of GraphQL edges, with defaults that a caller replaces field by
 * field. The institution and the accounts are taken out of the overrides because they are nested
 * and get defaults of their own; the remaining fields are spread over the node. The same
 * institution values go to the connection and to its accounts.
 */
interface Overrides {
  id: string;
  name: string;
  [field: string]: unknown;
}

/**
 * `more` is spread last, so it can replace a default such as `status`. The id comes from the name:
 * `Bank` gives `i-Bank`, so equal names share an id.
 */
const institutionOf = (name: string, more: object = {}) => ({
  __typename: 'Institution',
  id: `i-${name}`,
  name,
  plaid_institution_id: 'ins_1',
  url: 'https://bank.example',
  source: 'plaid',
  enabled: true,
  oauth_enabled: false,
  status: 'healthy',
  icon_url: null,
  light_color: null,
  primary_color: null,
  short_name: name,
  ...more,
});

/** Creates a connection with all fields that the screens request. */
export const testMasterAccount = ({ id, name, institution, accounts, ...more }: Overrides) => ({
  __typename: 'MasterAccountEdge',
  node: {
    __typename: 'MasterAccount',
    id,
    _id: id,
    source: 'plaid',
    status: 'ok',
    metaStatus: 'ok',
    attributes: ['active'],
    error_dismissed_at: null,
    last_fetch: null,
    isIssuedCard: false,
    newInstitution: null,
    ...more,
    institution: institutionOf(name, institution as object),
    accounts: {
      __typename: 'AccountConnection',
      edges: ((accounts as object[]) ?? []).map((account, index) => ({
        __typename: 'AccountEdge',
        node: {
          __typename: 'Account',
          id: `${id}-${index}`,
          customType: 'checking',
          enabled: true,
          applicable: true,
          name: 'Everyday Checking',
          number: '4821',
          source: 'plaid',
          institution: institutionOf(name, institution as object),
          balanceHistory: { __typename: 'AccountBalanceConnection', edges: [] },
          ...account,
        },
      })),
    },
  },
});
