/*
 * Lists the visits to the credit report, its detail screens, the enrolment and the migration. The
 * paths into the report build on each other: `toReport` begins `toFactor`, which begins
 * `toAccount`, so a change to an earlier path affects the later ones. Year and month parameters
 * are computed from the current date when the module loads. Enrolment pages are reached by
 * starting the modal at a chosen route, or with a user or parameter that leads there.
 */
import { DateTime } from 'luxon';
import { link, nothing, open, press, see, type Tour } from '../steps.ts';

const user = 'credit@example.com';
const toReport = [link('/dashboard/creditReport'), see('Credit Report Card')];
/**
 * `toFactor('Card Usage')` ends by pressing what matches `/^Card Usage, grade/`, whatever the
 * grade is. The name goes into the pattern unescaped, so characters such as `(` or `.` would act
 * as regex syntax.
 */
const toFactor = (name: string) => [...toReport, press(new RegExp(`^${name}, grade`))];
const toAccount = [...toFactor('Card Usage'), press('See Account Usage Details')];
/**
 * Luxon subtracts calendar months and carries into the year: in January 2026, `ago(26)` falls in
 * November 2023, so `initialYear` is 2023. Year and month must both come from the same offset to
 * name the right month.
 */
const ago = (months: number) => DateTime.local().minus({ months });

/**
 * `never` is assignable to every type, so the cast accepts any string as a route name. The
 * compiler won't notice a misspelled step.
 */
const startAt = (step: string) =>
  open('AppModal_CreditScoreEnroll', { initialRoute: { initialRouteName: step as never } });

export const tour: Tour = {
  Home_CreditReport: [
    { steps: toReport },
    { name: 'factors', steps: [...toReport, see('Long Term Loans')] },
    { name: 'offers', steps: [...toReport, see('Compare quotes')] },
    {
      name: 'no report',
      user: 'noreport@example.com',
      steps: [link('/dashboard/creditReport'), see('Hmm…')],
    },
  ],
  HomeStack_CreditReport: { user },
  HomeStack_CreditScoreRecentEvents: {},
  HomeStack_CreditScoreAccountDetail: [
    { user, steps: toAccount },
    { name: 'details', user, steps: [...toAccount, see('Contact Details')] },
    {
      name: 'loan',
      steps: [
        open('HomeStack_CreditScoreAccountMix'),
        press('Auto Loans'),
        press('Timberline Auto Finance'),
      ],
    },
  ],
  AppModal_CreditScoreAccountRename: { steps: [...toAccount, press('Rename account')] },
  HomeStack_CreditScoreAccountAge: {},
  HomeStack_CreditScoreAccountMix: {},
  HomeStack_CreditScoreCardUsage: {},
  HomeStack_CreditScorePaymentHistory: { user },
  HomeStack_CreditScoreHardInquiries: { user },
  HomeStack_CreditScoreDerogatoryMarks: { user },
  AppModal_CreditScoreYearlyAccounts: {
    user,
    params: { initialYear: ago(26).year, onSelectAccount: nothing },
  },
  AppModal_CreditScoreMonthlyPaymentStatus: {
    user,
    steps: [...toFactor('Payment History'), press(/: 30 Days Late$/)],
  },
  AppModal_CreditScoreHardInquiries: {
    user,
    params: { initialYear: ago(6).year, initialMonth: ago(6).month },
  },
  AppModal_CreditScoreDerogatoryMarks: { user, params: { initialYear: ago(24).year } },

  AppModal_CreditScoreEnroll: { hosts: 'the steps of the enrolment' },
  AppModal_CreditScoreEnrollFicoTos: { params: { onContinue: nothing } },
  CreditScoreEnroll_IntroFork: {
    user: 'migrate@example.com',
    steps: [open('AppModal_CreditScoreEnroll')],
  },
  CreditScoreEnroll_Info: {
    user: 'migrate@example.com',
    steps: [startAt('CreditScoreEnroll_Info')],
  },
  CreditScoreEnroll_InfoNoQuery: { steps: [startAt('CreditScoreEnroll_InfoNoQuery')] },
  CreditScoreEnroll_Questions: {
    user: 'new@example.com',
    changesData: true,
    // The user has to be enrolled before the modal opens, because `isEnrolled: true` only tells
    // the screen about the enrolment and doesn't perform it.
    async steps({ ask }) {
      await ask(`mutation { enrollVelmorExperianUser(input: {
        firstName: "Noah", lastName: "Lindqvist", address1: "12 Quince St", city: "Madison",
        state: "WI", zip: "53703", ssnFourDigits: "6789", dob: "1988-04-12"
      }) { viewer { id } } }`);
      return [open('AppModal_CreditScoreEnroll', { isEnrolled: true }), see('Question 1')];
    },
  },
  CreditScoreEnroll_Success: {
    steps: [open('AppModal_CreditScoreEnroll'), see('Your credit score has been activated!')],
  },

  AppModal_ExperianVelmorCreditMigration: { hosts: 'the steps of the migration' },
  ExperianVelmorCreditMigration_LandingScreen: {
    steps: [open('AppModal_ExperianVelmorCreditMigration')],
  },
  ExperianVelmorCreditMigration_LockoutScreen: {
    steps: [
      open('AppModal_ExperianVelmorCreditMigration'),
      open('ExperianVelmorCreditMigration_LockoutScreen'),
    ],
  },
  ExperianVelmorCreditMigration_SuccessScreen: {
    steps: [
      open('AppModal_ExperianVelmorCreditMigration'),
      open('ExperianVelmorCreditMigration_SuccessScreen'),
    ],
  },
};
