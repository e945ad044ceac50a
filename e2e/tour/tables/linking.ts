/*
 * Maps the bank picker, the screens that follow it and the import of card statements to the steps
 * that reach them. Some screens follow from choosing a bank in the picker, while others are opened
 * directly with made-up parameters, whose callbacks do nothing.
 */
import { nothing, open, press, type Tour } from '../steps.ts';

/**
 * A header and one purchase, with seven fields in each row. The import receives it as a data URL,
 * so it is encoded there to keep its spaces, commas and line break intact.
 */
const STATEMENT = [
  'Transaction Date,Clearing Date,Description,Merchant,Category,Type,Amount (USD)',
  '03/02/2026,03/03/2026,CORNER BAKERY,Corner Bakery,Restaurants,Purchase,12.50',
].join('\n');

/**
 * Also used beneath screens that are opened directly, such as `ConnectAccount_Degraded`, because
 * they belong to the same modal.
 */
const picker = open('AppModal_ConnectAccount', { mode: 'selectBank' });

export const tour: Tour = {
  AppModal_ConnectAccount: { hosts: 'the bank picker and what follows it' },
  ConnectAccount_SelectBank: { steps: [picker] },
  ConnectAccount_AkoyaLinkStart: { forwards: 'to the consent, and then to the bank’s own pages' },
  ConnectAccount_Degraded: {
    steps: [
      picker,
      open('ConnectAccount_Degraded', {
        status: 'down',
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
};
