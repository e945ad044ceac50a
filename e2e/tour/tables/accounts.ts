import type { Backstage } from '../Stop.ts';
import { link, nothing, open, press, type Tour } from '../steps.ts';

async function checking({ ask }: Backstage) {
  const { viewer } = await ask('{ viewer { accounts { edges { node { id name } } } } }');
  const edges: { node: { id: string; name: string } }[] = viewer.accounts.edges;
  return { accountNodeId: edges.find(({ node }) => node.name === 'Everyday Checking')!.node.id };
}

const STATEMENT = [
  'Transaction Date,Clearing Date,Description,Merchant,Category,Type,Amount (USD)',
  '03/02/2026,03/03/2026,CORNER BAKERY,Corner Bakery,Restaurants,Purchase,12.50',
].join('\n');

const linkedAccounts = open('HomeStack_SettingsFinancialAccounts');
const picker = open('AppModal_ConnectAccount', { mode: 'selectBank' });
const newAlert = link('/link/createbalancealert');
const payments = link('/link/selectpaymentmethod');

export const tour: Tour = {
  HomeStack_AccountScreen: { hosts: 'an account' },
  AppModal_AccountScreen: { params: checking },
  AccountScreen_Main: {
    steps: async (stage) => [open('HomeStack_AccountScreen', await checking(stage))],
  },
  AccountScreen_Edit: {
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
  AppModal_ConnectAccount: { hosts: 'the bank picker and what follows it' },
  ConnectAccount_SelectBank: { steps: [picker] },
  ConnectAccount_AkoyaLinkStart: { forwards: 'to the consent, and then to the bank’s own pages' },
  ConnectAccount_Degraded: {
    steps: [
      picker,
      open('ConnectAccount_Degraded', {
        status: 'DEGRADED',
        institutionName: 'Harborview Bank',
        onContinue: nothing,
      }),
    ],
  },
  ConnectAccount_DuplicateInstitutionConfirmation: {
    variants: { 'limit-duplicate-master-accounts-with-intent-screen-march-2026': 'on' },
    steps: [picker, press('Connect to Harborview Bank')],
  },
  AppModal_SelectBankSheet: { params: {} },
  AppModal_AkoyaLinkConsent: { steps: [picker, press('Connect to Fairmont Trust')] },
  AppModal_AkoyaLinkCompete: {
    params: {
      linkResult: 'failure',
      resultState: { code: 'link_failure', institutionName: 'Fairmont Trust' },
      onTryAgain: nothing,
      onCancel: nothing,
    },
  },
  AppModal_OnboardingUnsupportedInstitution: { params: { onClosed: nothing, onContinue: nothing } },
  AppModal_AppleCard: { hosts: 'the import of statements' },
  AppleCardConnect: {
    steps: [open('AppModal_AppleCard', { mode: 'connect', product: 'appleCard' })],
  },
  AppleCardImport: {
    steps: [
      open('AppModal_AppleCard', {
        mode: 'import',
        product: 'appleCard',
        fileUri: `data:text/csv,${encodeURIComponent(STATEMENT)}`,
      }),
    ],
    changesData: true,
  },
  AppleCardImportInstructions: {
    steps: [
      open('AppModal_AppleCard', {
        mode: 'import-instructions',
        fromConnectAccount: false,
        product: 'appleCard',
      }),
    ],
  },
  AppModal_BalanceAlert: { hosts: 'one balance alert' },
  BalanceAlert_Create: { steps: [newAlert] },
  BalanceAlert_Edit: {
    changesData: true,
    async steps(stage) {
      const { accountNodeId: accountId } = await checking(stage);
      const { addBalanceAlert } = await stage.ask(
        'mutation ($input: AddBalanceAlertInput!) { addBalanceAlert(input: $input) { balanceAlert { id } } }',
        { input: { accountId, direction: 'below', amount: 25_000, active: true } },
      );
      const balanceAlertId = addBalanceAlert.balanceAlert.id;
      return [open('AppModal_BalanceAlert', { mode: 'edit', balanceAlertId })];
    },
  },
  BalanceAlert_SelectAccount: { steps: [newAlert, press(/^Harborview Bank/)] },
  BalanceAlert_ChooseDirection: { steps: [newAlert, press('goes below')] },
  BalanceAlert_EnterAmount: { steps: [newAlert, press('$100.00')] },
  AppModal_PaymentSelector: { hosts: 'the payment methods' },
  PaymentSelector_Main: { steps: [payments] },
  PaymentSelector_AddPayment: { steps: [payments, press('+ Add new card')] },
};
