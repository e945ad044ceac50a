/*
 * Maps the screens of the goal set-up, the guided edit and the choice of an own account to the
 * steps that reach them. A path grows by spreading a shorter one and adding the presses for the
 * next screen, so a change to `template` or `intro` shifts the paths built on it. Two such chains
 * exist: one picks a goal template first, the other starts at the introduction and names the goal
 * only after it is created. Variants and the user decide which screen the same steps end on.
 */
import type { ServiceAccess } from '../Stop.ts';
import { fill, nothing, open, press, see, type Tour } from '../steps.ts';

/** A user who has accounts, but no goal yet. */
const user = 'banks@example.com';

/**
 * Opens the modal directly, so a path does not depend on a button elsewhere in the app. The mode
 * decides the first screen: `createNewGoal` starts at the templates, `extendedOnboarding` at the
 * introduction.
 */
const setup = (mode: 'createNewGoal' | 'featureActivation' | 'learnMore' | 'extendedOnboarding') =>
  open('AppModal_FinancialGoalsGoalSetup', {
    mode,
    entryPoint: 'Debug',
    onContinueOnboarding: nothing,
  });
/**
 * Presses whichever button has this label on the screen of the moment, so the number of repeats in
 * a path decides where it ends.
 */
const next = press('Continue');

const template = [setup('createNewGoal')];
const name = [...template, press(/^Save for a Vacation/), next, see('Goal Name')];
/**
 * This template skips the name: one press of Continue leads to the amount, while the vacation
 * template leads to `Goal Name` first.
 */
const amount = [...template, press(/^Save for an Emergency/), next];
/**
 * The first Continue keeps the suggested name and opens the amount. The second can only follow
 * once the amount is filled in.
 */
const valueProps = [...name, next, fill('Amount', '3000'), next];
const method = [...valueProps, next, see('Smart Savings')];
/**
 * The first Continue accepts the method already selected and opens its calculator, and the second
 * leaves the calculator with its suggested plan.
 */
const terms = [...method, next, next, see('Transfer From')];
/**
 * Kept apart from `terms` because `review` reaches the same agreement by another route.
 */
const agree = [press(/^I agree/), press('Agree and Continue')];
/**
 * Needs a visit as `user`. For the tour's usual user, the same agreement leads on to `Collect
 * Milestone` instead.
 */
const legalName = [...terms, ...agree, see('Please confirm your legal name')];
const giveName = [fill('First Name', 'Sam'), fill('Last Name', 'Rivera')];

/**
 * Handed to the screens that are opened directly, without the earlier steps that would build this
 * state. `as const` keeps the literal types, such as 'onboarding' instead of string.
 */
const currentState = {
  creationModeDetail: { creationMode: 'onboarding', goalTemplate: null },
  step: 7,
} as const;
/**
 * Waits for the templates, so that the modal is showing before another of its screens is opened on
 * top.
 */
const inSetup = [...template, see('Additional Goals')];

const intro = [setup('extendedOnboarding')];
/**
 * Returns an object, so a visit can use it whole as `variants` or spread it beside other variants.
 */
const funnel = (variant: string) => ({ 'financial-goals-open-goals-onboarding-funnel': variant });
/**
 * Gives neither a name nor an amount, unlike the path through the templates, and stops before the
 * goal is created.
 */
const review = [
  ...intro,
  press('Start Saving'),
  next,
  see('Smart Savings'),
  next,
  next,
  see('Transfer From'),
  ...agree,
];
/**
 * `Start Saving` appears twice on this path. The first press leaves the introduction, and this one
 * creates the goal, so visits from here on change data.
 */
const personalize = [...review, press('Start Saving'), see('Maybe later')];
const guidedEdit = [...personalize, press('Customize goal'), fill('Goal Name', 'Rainy Day')];

/**
 * Skips the first screen, so the modal starts at the explainer. The choice itself is reached from
 * `intro` under its own variants.
 */
const ownAccount = open('AppModal_FinancialGoalsBringOwnAccountChoice', {
  entryPoint: 'Debug',
  isExtendedOnboarding: true,
  skipFirstScreen: true,
});
const balance = [ownAccount, press('Get started')];
const waitlist = [...balance, press('Select entire bank account balance'), next];

/**
 * Serves as `steps` in the form of a function, because the failure must be arranged with the
 * service before the visit begins.
 */
const loseAnswer = async ({ service }: ServiceAccess) => {
  await service('POST', '/test/controls', {
    operation: 'CreateSavingsGoal',
    code: 'INTERNAL_SERVER_ERROR',
  });
  // Ends with the same press as `personalize`, but does not look for `Maybe later`, because the
  // creation fails here.
  return [...review, press('Start Saving')];
};

export const tour: Tour = {
  AppModal_FinancialGoalsGoalSetup: { hosts: 'the steps of the goal set-up' },
  FinancialGoalsOnboarding_FeatureActivation: [
    { steps: [setup('featureActivation')] },
    {
      name: 'no bonuses',
      variants: { 'financial-goals-bonuses-onboarding': 'off' },
      steps: [setup('featureActivation')],
    },
  ],
  FinancialGoalsOnboarding_LearnMore: { steps: [setup('learnMore')] },
  FinancialGoalsOnboarding_ChooseGoalTemplate: [
    { steps: template },
    {
      name: 'in onboarding',
      user: 'tour@example.com',
      steps: [
        see(/^(How did you hear about us\?|Sign up with another email)$/),
        open('Onboarding_FinancialGoals_EntryPoint', {
          mode: 'createNewGoal',
          entryPoint: 'Debug',
        }),
      ],
    },
  ],
  FinancialGoalsOnboarding_ChooseCustomName: { steps: name },
  FinancialGoalsOnboarding_ChooseHowMuchToSave: { steps: amount },
  FinancialGoalsOnboarding_MoneySelector: { steps: [...name, next] },
  FinancialGoalsOnboarding_SavingsValueProps: { steps: valueProps },
  FinancialGoalsOnboarding_SavingsMethodSelection: { steps: method },
  FinancialGoalsOnboarding_AutomaticSavingsPlanGoalCalculator: { steps: [...method, next] },
  FinancialGoalsOnboarding_CustomSavingsPlanGoalCalculator: {
    steps: [...method, press('Fixed Transfers'), next],
  },
  FinancialGoalsOnboarding_SavingsPlanTOS: [{ steps: terms }],
  FinancialGoalsOnboarding_SavingsNameConfirmation: { user, steps: legalName },
  FinancialGoalsOnboarding_LegalAddressVapor: {
    name: 'after any name',
    user,
    variants: {
      'financial-goals-name-validation': 'off',
      'hysa-extended-kyc-goals-vapor': 'on',
    },
    steps: [...legalName, fill('First Name', 'Sam'), fill('Last Name', '2'), press('Confirm')],
  },
  FinancialGoalsOnboarding_DateOfBirthVapor: {
    steps: [...inSetup, open('FinancialGoalsOnboarding_DateOfBirthVapor', { currentState })],
  },
  FinancialGoalsOnboarding_SocialSecurityNumberVapor: {
    steps: [
      ...inSetup,
      open('FinancialGoalsOnboarding_SocialSecurityNumberVapor', { currentState }),
    ],
  },
  FinancialGoalsOnboarding_FirstMilestoneUnlocked: {
    steps: [...terms, ...agree, see('Collect Milestone')],
    changesData: true,
  },
  FinancialGoalsOnboarding_FixSourceAccountConnection: {
    user,
    steps: [
      ...terms,
      press(/^Transfer From/),
      press(/Seabright/),
      ...agree,
      ...giveName,
      press('Confirm'),
      see('Fix Connection'),
    ],
  },

  FinancialGoalsOnboarding_OpenGoalsNewIntro: { steps: intro },
  FinancialGoalsOnboarding_BonusesIntro: { variants: funnel('off'), steps: intro },
  FinancialGoalsOnboarding_SimplifiedIntro: {
    variants: funnel('financial-goals-upsell'),
    steps: intro,
  },
  FinancialGoalsOnboarding_ChooseYourJourney: {
    variants: funnel('open-goals-interstitial'),
    steps: [...intro, press('Start Saving')],
  },
  FinancialGoalsOnboarding_ReviewPlan: { steps: review },
  FinancialGoalsOnboarding_SettingUpFinancialGoal: {
    name: 'in doubt',
    steps: loseAnswer,
    changesData: true,
  },
  FinancialGoalsOnboarding_PersonalizeFinancialGoalPrompt: {
    steps: personalize,
    changesData: true,
  },

  AppModal_FinancialGoalsGuidedEdit: { hosts: 'name and target of a goal' },
  FinancialGoalsGuidedEdit_EditName: { steps: guidedEdit, changesData: true },
  FinancialGoalsGuidedEdit_ChooseAmount: { steps: [...guidedEdit, next], changesData: true },
  FinancialGoalsGuidedEdit_ConfirmChanges: {
    steps: [...guidedEdit, next, press('Finalize goal'), see('Collect Milestone')],
    changesData: true,
  },

  AppModal_FinancialGoalsBringOwnAccountChoice: { hosts: 'the way to the waitlist' },
  FinancialGoalsBringOwnAccount_Choice: {
    variants: {
      ...funnel('financial-goals-upsell'),
      'financial-goals-onboarding-bring-your-own-account-vapor': 'on',
    },
    steps: [...intro, press('Start Saving'), see(/^Do you want to bring your own account/)],
  },
  FinancialGoalsBringOwnAccount_Explainer: { steps: [ownAccount] },
  FinancialGoalsBringOwnAccount_BalanceSelection: { steps: balance },
  FinancialGoalsBringOwnAccount_Waitlist: { steps: waitlist },
  AppModal_FinancialGoalsCreateVelmorSavingsAccountSheet: { steps: [...waitlist, press('Done')] },
};
