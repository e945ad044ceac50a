/*
 * Maps the steps of a loan application and of the credit-card quiz to the steps that reach them.
 * Each flow is entered through its modal, and many later screens are then opened directly, so a
 * visit need not answer the questions before them. A screen that only passes the user on has a
 * `forwards` text instead of steps.
 */
import { open, press, see, type Tour } from '../steps.ts';

/**
 * Waits for the button of the introduction, so that the modal is ready before a later screen is
 * opened inside it.
 */
const inFlow = [open('AppModal_VelmorLoans'), see('View my rate')];
/**
 * Does for the quiz what `inFlow` does for the loan: it waits for text of the introduction before
 * anything else happens.
 */
const inQuiz = [open('AppModal_CreditCardQuiz'), see('We do not sell your data')];
/**
 * Jumps to the last page without filling in the earlier ones. The consent and the authorization
 * are then opened from its links, and no visit sends the application.
 */
const toSubmit = [...inFlow, open('VelmorLoans_Submit')];

/**
 * Several visits to the introduction share `inFlow` and differ in what they look for, press or
 * switch off. The results of the quiz take their answers as parameters, so the two visits can show
 * different answers without going through the questions.
 */
export const tour: Tour = {
  AppModal_VelmorLoans: { hosts: 'the steps of a loan application' },
  VelmorLoans_Introduction: [
    { steps: inFlow },
    { name: 'steps', steps: [...inFlow, see('Check your rate')] },
    { name: 'reviews', steps: [...inFlow, see('- Dana')] },
    { name: 'questions', steps: [...inFlow, press('How much can I borrow?')] },
    {
      name: 'one page',
      variants: { 'partnerships-velmor-loans-scrollable-intro': 'off' },
      steps: inFlow,
    },
  ],
  VelmorLoans_Contact: { steps: [...inFlow, press('View my rate')] },
  VelmorLoans_Residence: { steps: [...inFlow, open('VelmorLoans_Residence'), press('I rent')] },
  VelmorLoans_Address: { steps: [...inFlow, open('VelmorLoans_Address')] },
  VelmorLoans_Income: { steps: [...inFlow, open('VelmorLoans_Income')] },
  VelmorLoans_Purpose: { steps: [...inFlow, open('VelmorLoans_Purpose')] },
  VelmorLoans_Submit: { steps: toSubmit },
  VelmorLoans_CommunicationConsent: { steps: [...toSubmit, press('Communication Consent')] },
  VelmorLoans_ViewPDF: {
    steps: [...toSubmit, press('Credit Pull Authorization')],
  },
  VelmorLoans_Offers: { forwards: 'to the lender’s page, outside the app' },
  VelmorLoans_NoOffers: { steps: [...inFlow, open('VelmorLoans_NoOffers')] },
  VelmorLoans_Error: { steps: [...inFlow, open('VelmorLoans_Error')] },
  VelmorLoans_Webview: { steps: [...inFlow, open('VelmorLoans_Webview')] },

  AppModal_CreditCardQuiz: { hosts: 'the steps of the credit-card quiz' },
  CreditCardQuiz_Introduction: { steps: inQuiz },
  CreditCardQuiz_DesiredBenefits: {
    steps: [...inQuiz, press('Get started'), press('Cashback rewards')],
  },
  CreditCardQuiz_ExpenditureAmount: {
    steps: [...inQuiz, open('CreditCardQuiz_ExpenditureAmount')],
  },
  CreditCardQuiz_PrimaryUse: { steps: [...inQuiz, open('CreditCardQuiz_PrimaryUse')] },
  CreditCardQuiz_CreditScore: { steps: [...inQuiz, open('CreditCardQuiz_CreditScore')] },
  // The tour cannot look at this screen, because it closes by itself after an animation. The quiz's
  // own test covers it.
  CreditCardQuiz_Complete: { forwards: 'to the results, after a few seconds of animation' },
  CreditCardQuiz_Results: [
    {
      steps: [
        ...inQuiz,
        open('CreditCardQuiz_Results', {
          inputValues: { desiredBenefits: ['travel'], creditRange: 'not_sure', firstName: 'Sam' },
        }),
      ],
    },
    {
      name: 'three',
      steps: [
        ...inQuiz,
        open('CreditCardQuiz_Results', {
          inputValues: {
            desiredBenefits: ['travel', 'cashback', 'debt_consolidation'],
            creditRange: 'excellent',
            firstName: 'Sam',
          },
        }),
      ],
    },
  ],
};
