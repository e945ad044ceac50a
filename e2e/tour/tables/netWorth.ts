/*
 * Maps the net worth pages, the screens of single assets and the forms for adding assets and debts
 * to the steps that reach them. The longest part is the property wizard, where each path adds the
 * answer to one question to the path before it. The wizard splits at the question about a
 * mortgage: `toLoanAmount` and what follows describe the loan, while `toIntro` and what follows
 * describe the home. Screens that need existing debts as parameters fetch them from the service
 * first.
 */
import { fill, link, nothing, open, press, see, type Tour } from '../steps.ts';
import type { ServiceAccess } from '../Stop.ts';

const summary = link('/dashboard/grow');
const assets = link('/dashboard/grow/assets');
const debt = link('/dashboard/grow/debt');
const boat = [assets, press(/^Sailboat/)];
/**
 * The car has a loan, so it opens a different screen from the boat, with tabs for the equity and
 * the loan.
 */
const car = [assets, press(/^Family Car/)];
const addAsset = open('AppModal_GrowAddAssetDebt', { type: 'asset' });
const addDebt = open('AppModal_GrowAddAssetDebt', { type: 'debt' });

/**
 * Returns two steps, so callers spread the result into their path.
 */
const typeAndGoOn = (label: RegExp, text: string) => [fill(label, text), press('Continue')];
/**
 * Accepts the date that the picker proposes. The first press opens the picker, `Confirm` closes
 * it, and `Continue` goes on to the next question.
 */
const pickDate = (label: RegExp) => [press(label), press('Confirm'), press('Continue')];

const toInquiry = [addAsset, press('Real Estate')];
/**
 * Passes the start date and ends at the loan amount. The wizard can also be entered from
 * `addDebt`, which goes straight to the start date.
 */
const toLoanAmount = [...toInquiry, press('Yes, I have a mortgage'), ...pickDate(/^Start Date/)];
const toBalance = [...toLoanAmount, ...typeAndGoOn(/^Loan Amount/, '340000')];
/**
 * Ends at the interest rate with the field still empty. Pressing `Skip` there leads to the choice
 * of a linked mortgage for `withoutHome`, and to linking one for the usual user.
 */
const toRate = [...toBalance, ...typeAndGoOn(/^Remaining Balance/, '275000')];
/**
 * Answers that there is no mortgage, which leads past the loan questions to the home. The label
 * contains a curly apostrophe, so a straight one would not match.
 */
const toIntro = [...toInquiry, press('No, I don’t have a mortgage')];
const toPrice = [...toIntro, press('Continue'), ...pickDate(/^Purchase Date/)];
const toName = [...toPrice, ...typeAndGoOn(/^Purchase Price/, '380000')];
/**
 * Ends where the home's value can either be typed in or tracked by address. `toValue` and
 * `toAddress` take these two ways.
 */
const toTracking = [...toName, ...typeAndGoOn(/^Home Name/, 'Our home')];
const toValue = [...toTracking, press('Enter Value Manually')];
const toAddress = [...toTracking, press('Track Automatically')];

/**
 * Returns the debts as the service describes them, including the fields of the bank, because the
 * visits hand them to a screen as parameters.
 */
async function debtsOf({ ask }: ServiceAccess) {
  const { viewer } = await ask(`{ viewer { netWorth { debts { __typename id name type balanceCents
    institution { id name short_name icon_url light_color primary_color }
    account { masterAccount { id } } } } } }`);
  return viewer.netWorth.debts;
}

/**
 * Turns the wizard off, so the same presses end on the older prompt or form. It is spread into a
 * visit, which must not set other `variants` afterwards, or they would replace these.
 */
const noWizard = { variants: { 'add-property-mortgage-flow': 'off' } };

/** A user who has linked a mortgage, but not added the mortgaged home. */
const withoutHome = { user: 'protected@example.com' };

const choices = { onSelectAccount: nothing, onLinkNewAccount: nothing };

export const tour: Tour = {
  Home_NetWorth: { user: 'new@example.com', steps: [summary] },
  Grow_Summary: [
    { steps: [summary] },
    { name: 'end', steps: [summary, see('Frequently Asked Questions')] },
  ],
  Grow_Assets: [{ steps: [assets] }, { name: 'end', steps: [assets, see('Sailboat')] }],
  Grow_Debt: [
    { steps: [debt] },
    { name: 'plan', steps: [debt, see('Long-Term Debt')] },
    { name: 'loans', steps: [debt, see('Asset-Backed Loans')] },
    { name: 'manager', variants: { 'debt-manager': 'on' }, steps: [debt, press(/^Student Loan/)] },
  ],

  HomeStack_AssetScreen: { hosts: 'an asset and its form' },
  AssetScreen_Main: { steps: boat },
  AssetScreen_Edit: { steps: [...boat, press('Edit')] },
  AppModal_GrowUpdateAmount: { steps: [...boat, press('Update balance')] },
  HomeStack_AssetBackedLoanScreen: { hosts: 'an asset with its loan, and their forms' },
  AssetBackedLoanScreen_Main: [
    { steps: car },
    { name: 'equity', steps: [...car, press('Equity')] },
    { name: 'loan', steps: [...car, press('Loan')] },
  ],
  AssetBackedLoanScreen_Edit: { steps: [...car, press('Edit')] },
  AssetBackedLoanScreen_HelpArticle: {
    steps: [...car, open('AssetBackedLoanScreen_HelpArticle', { helpArticleId: '1028' })],
  },

  AppModal_GrowAddAccountTypeOptions: { steps: [addAsset, press('Investments')] },
  AppModal_GrowAddAssetLoanPrompt: [
    { steps: [addAsset, press('Vehicle')] },
    { name: 'home', ...noWizard, steps: toInquiry },
  ],
  AppModal_GrowChooseExistingAccount: {
    // Offers at most two debts to choose from. The parameters are a function because the debts are
    // known only once the service has answered.
    params: async (backstage) => ({
      ...choices,
      existingAccountOptions: (await debtsOf(backstage)).slice(0, 2),
    }),
  },
  AppModal_GrowChooseNewlyLinkedAccount: {
    async params(backstage) {
      // Takes the first debt only. The user must have one, and it must belong to a linked account,
      // or reading its master account throws.
      const [{ account }] = await debtsOf(backstage);
      return {
        ...choices,
        masterAccountId: account.masterAccount.id,
        manualDebt: { type: 'student', name: 'Graduate Loan' },
      };
    },
  },
  AppModal_GrowChooseNewCreditReportDebt: {
    user: 'credit@example.com',
    steps: [debt, press(/^2 new accounts detected/)],
  },
  AppModal_GrowAddCreditReportDebt: { steps: [debt, press(/^1 new account detected/)] },

  AppModal_GrowAddAssetDebt: { hosts: 'the ways to add an asset or a debt' },
  Grow_AddAssetDebt_Asset: { steps: [addAsset] },
  Grow_AddAssetDebt_Debt: { steps: [addDebt] },
  Grow_AddManualAsset: { steps: [addAsset, press('Jewelry')] },
  Grow_AddManualDebt: [
    { steps: [addDebt, press('Auto Loan')] },
    { name: 'mortgage', ...noWizard, steps: [addDebt, press('Mortgage')] },
  ],
  Grow_AddPropertyMortgage_MortgageInquery: { steps: toInquiry },
  AppModal_GrowExitPropertyMortgage: { steps: [...toInquiry, press(/^Close/)] },
  Grow_AddPropertyMortgage_AddStartDate: { steps: [addDebt, press('Mortgage')] },
  Grow_AddPropertyMortgage_AddLoanAmount: { steps: toLoanAmount },
  Grow_AddPropertyMortgage_AddRemainingBalance: { steps: toBalance },
  Grow_AddPropertyMortgage_AddInterestRate: { steps: [...toRate, fill(/^Interest Rate/, '3.875')] },
  Grow_AddPropertyMortgage_SelectMortgage: { ...withoutHome, steps: [...toRate, press('Skip')] },
  Grow_AddPropertyMortgage_PlaidLinkMortgage: { steps: [...toRate, press('Skip')] },
  Grow_AddPropertyMortgage_HomeIntro: { steps: toIntro },
  Grow_AddPropertyMortgage_AddPurchaseDate: { steps: [...toIntro, press('Continue')] },
  Grow_AddPropertyMortgage_AddPurchasePrice: { steps: toPrice },
  Grow_AddPropertyMortgage_AddName: { steps: toName },
  Grow_AddPropertyMortgage_HomeValueTrackingPrompt: { steps: toTracking },
  Grow_AddPropertyMortgage_AddAddress: { steps: toAddress },
  Grow_AddPropertyMortgage_LoadingScreen: {
    isWaiting: true,
    changesData: true,
    async steps({ service }) {
      // Delays the property value by 20,000 ms, which is 20 seconds, so the loading screen stays
      // long enough to be seen. This has to be set before the last `Continue`, which starts the
      // request.
      await service('POST', '/test/controls', {
        operation: 'FetchVelmorPropertyValue',
        delayMs: 20_000,
      });
      // Types part of the address and then picks the suggestion with the full street name, before
      // going on.
      return [
        ...toAddress,
        fill(/^Address/, '12 Maple St'),
        press(/12 Maple Street/),
        press('Continue'),
      ];
    },
  },
  Grow_AddPropertyMortgage_HomeEstimate: {
    steps: [
      addAsset,
      open('Grow_AddPropertyMortgage_HomeEstimate', { estimatedValue: 45_230_000 }),
    ],
  },
  Grow_AddPropertyMortgage_AddHomeValue: { steps: toValue },
  Grow_AddPropertyMortgage_Complete: {
    steps: [...toValue, ...typeAndGoOn(/^Home Value/, '450000')],
    changesData: true,
  },
};
