/*
 * Maps the savings account screens to the steps that show them, in three groups: the pitch, the
 * opening of an account, and the account once it exists. The onboarding paths grow from `opening`,
 * through `source`, to `disclosures`; some screens are opened directly on top of `opening` instead
 * of being walked to. The screens of an existing account use `user` together with `account`, which
 * have to belong to each other.
 */
import { fill, open, press, see, type Tour } from '../steps.ts';

const user = 'saver@example.com';
const account = { accountNodeId: 'account_savings_saver_hysa' };
/**
 * This is the same cohort that the value proposition list builds for 'high-interest-rate', and the
 * onboarding is opened with it too.
 */
const pitch = { cohort: 'hysa-positioning-vapor_high-interest-rate' };
/**
 * Stands for a finished plan, so the confirmation and opt-in screens can be opened without
 * submitting an application.
 */
const created = { savingsPlanId: 'savings_saver_hysa' };

/**
 * The flow must be open, with 'Continue' in view, before a later step presses that button or opens
 * an inner screen.
 */
const opening = [open('AppModal_HYSAOnboarding', pitch), see('Continue')];
const next = press('Continue');
const phone = [...opening, open('HYSAOnboarding_PhoneNumber')];
/**
 * Jumps straight to the source account, which spares the paths after it the personal details.
 * 'Transfer From' must be in view before `next` is pressed.
 */
const source = [...opening, open('HYSAOnboarding_SourceAccount'), see('Transfer From')];
/**
 * The first `next` leads to the initial funding, where 100 is entered as the deposit; the second
 * leads on to the disclosures.
 */
const disclosures = [...source, next, fill('First Deposit', '100'), next];

const overview = open('HomeStack_HYSAOverview', account);
/**
 * The sheet for editing the savings method continues from here, so its path runs through the
 * overview and the options.
 */
const options = [overview, press('Account Management')];
const withdrawal = [overview, press('Withdraw')];

export const tour: Tour = {
  AppModal_HYSAVaporTest: { hosts: 'the pitch and its waitlist' },
  FinancialGoalsHYSAVapor_ValueProp: (
    [
      'smart-buckets',
      'autopilot-savings',
      'high-interest-rate',
      'interest-rate-opportunity',
    ] as const
  ).map((name) => ({
    name,
    steps: [open('AppModal_HYSAVaporTest', { cohort: `hysa-positioning-vapor_${name}` })],
  })),
  FinancialGoalsHYSAVapor_ComingSoon: {
    steps: [open('AppModal_HYSAVaporTest', pitch), next],
    changesData: true,
  },

  AppModal_HYSAOnboarding: { hosts: 'the steps of opening the account' },
  HYSAOnboarding_Intro: { steps: opening },
  HYSAOnboarding_LegalName: { steps: [...opening, next] },
  HYSAOnboarding_PhoneNumber: { steps: phone },
  HYSAOnboarding_VerifyPhoneNumber: {
    steps: [...phone, fill(/^Phone number/, '6085550142'), next],
    changesData: true,
  },
  HYSAOnboarding_Address: { steps: [...opening, open('HYSAOnboarding_Address')] },
  HYSAOnboarding_DateOfBirth: { steps: [...opening, open('HYSAOnboarding_DateOfBirth')] },
  HYSAOnboarding_SSN: { steps: [...opening, open('HYSAOnboarding_SSN')] },
  HYSAOnboarding_EmploymentStatus: { steps: [...opening, open('HYSAOnboarding_EmploymentStatus')] },
  HYSAOnboarding_Occupation: { steps: [...opening, open('HYSAOnboarding_Occupation')] },
  HYSAOnboarding_SourceAccount: { steps: source },
  HYSAOnboarding_InitialFunding: { steps: [...source, next] },
  HYSAOnboarding_Disclosures: { steps: disclosures },
  HYSAOnboarding_CreatingSavingsPlan: {
    name: 'in doubt',
    async steps({ service }) {
      // Sets up the failure before any step runs. Were it sent later, 'Agree and Open Account'
      // could succeed and 'Try Again' would not appear.
      await service('POST', '/test/controls', {
        operation: 'CreateHYSA',
        code: 'INTERNAL_SERVER_ERROR',
      });
      // Agreement comes before submission: the text starting with 'I agree' is pressed first, then
      // the button that sends the request prepared to fail.
      return [...disclosures, press(/^I agree/), press('Agree and Open Account'), see('Try Again')];
    },
    changesData: true,
  },
  HYSAOnboarding_Confirmation: {
    steps: [...opening, open('HYSAOnboarding_Confirmation', created)],
  },
  HYSAOnboarding_SmartSavingsOptIn: {
    steps: [...opening, open('HYSAOnboarding_SmartSavingsOptIn', created)],
  },
  HYSAOnboarding_ApplicationRejected: {
    steps: [...opening, open('HYSAOnboarding_ApplicationRejected')],
  },

  HomeStack_HYSAOverview: [
    { user, params: account },
    { name: 'missing', params: { accountNodeId: 'account_gone' } },
  ],
  HomeStack_HYSAAccountInformation: { user, params: account },
  AppModal_HYSAMoreOptions: { user, steps: options },
  AppModal_HYSAEditSavingsMethod: {
    user,
    steps: [...options, press('Edit savings method'), press(/^Custom Savings/)],
  },
  AppModal_HYSAAddMoney: { user, params: account },
  AppModal_HYSAWithdrawal: { hosts: 'the amount and its confirmation' },
  HYSAWithdrawal_Amount: { user, steps: withdrawal },
  HYSAWithdrawal_Success: {
    user,
    steps: [...withdrawal, fill('Amount To Withdraw', '20.00'), press('Transfer')],
    changesData: true,
  },
};
