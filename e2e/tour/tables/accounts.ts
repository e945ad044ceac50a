/*
 * Maps the account and linked-account routes to the visits that show them. Account ids are not
 * written down here but looked up by name through the service, so several entries hold async
 * functions that `stepsTo` calls just before a visit. Modals that need callbacks get `nothing`,
 * and the rest are reached by pressing controls on a page opened first.
 */
import type { ServiceAccess } from '../Stop.ts';
import { nothing, open, press, type Tour } from '../steps.ts';

/**
 * Takes the name now and returns the lookup for later. The result has the shape of the route's
 * params, so it serves both as `params` and as an argument of `open`.
 */
const idOf =
  (account: string) =>
  async ({ ask }: ServiceAccess) => {
    const { viewer } = await ask('{ viewer { accounts { edges { node { id name } } } } }');
    const edges: { node: { id: string; name: string } }[] = viewer.accounts.edges;
    // The name must match exactly. Without such an account, `find` returns undefined and reading
    // `.node` throws, so the visit fails here instead of opening a screen without an id.
    return { accountNodeId: edges.find(({ node }) => node.name === account)!.node.id };
  };
const checking = idOf('Everyday Checking');
/**
 * Curried like `idOf`, so building the table asks the service nothing.
 */
const detail = (account: string) => async (stage: ServiceAccess) => [
  open('HomeStack_AccountScreen', await idOf(account)(stage)),
];

const linkedAccounts = open('HomeStack_SettingsFinancialAccounts');

export const tour: Tour = {
  HomeStack_AccountScreen: { hosts: 'an account' },
  AppModal_AccountScreen: { params: checking },
  AccountScreen_Main: [
    { steps: detail('Everyday Checking') },
    { name: 'card', steps: detail('Crestline Travel Card') },
    { name: 'loan', steps: detail('Student Loan') },
    { name: 'investments', steps: detail('Individual Brokerage') },
    { name: 'by hand', steps: detail('Cash at Home') },
  ],
  AccountScreen_Edit: {
    // The id must be known before the list exists, hence the async function.
    steps: async (stage) => [
      open('HomeStack_AccountScreen', await checking(stage)),
      press('Edit account'),
    ],
  },
  AccountScreen_HelpArticle: {
    steps: async (stage) => [
      open('HomeStack_AccountScreen', await checking(stage)),
      open('AccountScreen_HelpArticle', { helpArticleId: '1030' }),
    ],
  },
  HomeStack_SettingsFinancialAccounts: [
    {},
    { name: 'every state', user: 'banks@example.com' },
    {
      name: 'older layout',
      user: 'banks@example.com',
      variants: { 'new-linked-accounts-ui-march-2026': 'off', 'apple-plaid-integration': 'on' },
    },
  ],
  AppModal_LinkedAccountOptions: { steps: [linkedAccounts, press(/options/i)] },
  AppModal_LinkedAccounts: { params: { onAddInstitutionPress: nothing, onLinkSuccess: nothing } },
  AppModal_InstitutionStatusInfo: {
    params: {
      title: 'This bank is having trouble',
      description: 'New transactions may arrive late.',
      onLearnMore: nothing,
    },
  },
  AppModal_DismissAccount: {
    steps: [linkedAccounts, press(/^(Dismiss|Close)/)],
    changesData: true,
  },
  AppModal_EncourageToLinkAccount: { hosts: 'the request to link a checking account again' },
  EncourageToLinkAccount_UnlinkedCheckingAccounts: {
    user: 'banks@example.com',
    steps: [open('AppModal_EncourageToLinkAccount')],
  },
  EncourageToLinkAccount_LinkSuccess: {
    user: 'banks@example.com',
    steps: [open('AppModal_EncourageToLinkAccount'), open('EncourageToLinkAccount_LinkSuccess')],
  },
};
