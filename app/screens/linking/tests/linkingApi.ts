/*
 * Builds scripted API answers for tests in which the user links a bank. The search response is put
 * together for each test from a short list of institutions, while the other answers are constants
 * keyed by operation name.
 */
import type { ApiAnswers } from '~/testing/scriptApi';

/**
 * Spread before the test's own fields in `createSearchResponse`, so a field that the test gives
 * replaces the one here.
 */
const DEFAULTS = {
  __typename: 'Institution',
  url: 'https://bank.example',
  status: 'healthy',
  source: 'plaid',
  oauth_enabled: false,
  plaid_institution_id: 'ins_1',
  authUrl: null,
  icon_url: null,
  light_color: null,
  primary_color: null,
  short_name: 'Bank',
};

/**
 * Only `id` and `name` must be given. For example, `{ id: '1', name: 'A', oauth_enabled: true }`
 * turns on OAuth and keeps the status 'healthy'.
 */
export type TestInstitution = { id: string; name: string } & Partial<
  Record<keyof typeof DEFAULTS, string | boolean | null>
>;

interface Answer {
  linkedInstitutionIds?: string[];
  /**
   * Chooses the end of the cohort's slug: `_on` if true, `_off` if false.
   */
  asksAboutDuplicates?: boolean;
}

/**
 * Without a second argument, the response has no linked institutions and the slug ends in `_off`.
 * The order of `institutions` is kept in the edges.
 */
export const createSearchResponse = (
  institutions: TestInstitution[],
  { linkedInstitutionIds = [], asksAboutDuplicates = false }: Answer = {},
) => ({
  linkedInstitutionIds,
  viewer: {
    __typename: 'User',
    id: 'u',
    limitDuplicateMasterAccountsWithIntentScreenCohort: {
      __typename: 'Cohort',
      slug: `limit-duplicate-master-accounts-with-intent-screen-march-2026_${asksAboutDuplicates ? 'on' : 'off'}`,
    },
    institutions: {
      __typename: 'InstitutionConnection',
      edges: institutions.map((institution) => ({
        __typename: 'InstitutionEdge',
        node: { ...DEFAULTS, ...institution },
      })),
    },
  },
});

/** The default API responses for tests in which the user links a bank. */
export const LINKING_API: ApiAnswers = {
  CanLinkBankAccount: {
    viewer: {
      __typename: 'User',
      id: 'u',
      canLinkBankAccount: { __typename: 'CanLinkBankAccount', allowed: true, showError: false },
    },
  },
  CreateNewLinkToken: {
    createNewLinkToken: {
      __typename: 'CreateNewLinkTokenPayload',
      newTokenResponse: { __typename: 'LinkTokenResponse', linkToken: 'token' },
    },
  },
  PlaidLinkCreate: {
    plaidLinkCreate: {
      __typename: 'PlaidLinkCreatePayload',
      isFirstTimeLinkForUser: false,
      masterAccount: {
        __typename: 'MasterAccount',
        id: 'm1',
        accounts: { __typename: 'AccountConnection', edges: [] },
      },
    },
  },
  CreateEventLog: { createEventLog: { __typename: 'CreateEventLogPayload' } },
  DuplicateInstitutionConfirmation: {
    viewer: {
      __typename: 'User',
      id: 'u',
      masterAccounts: { __typename: 'MasterAccountConnection', edges: [] },
    },
  },
};
