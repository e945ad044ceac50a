/*
 * Describes the routes for setting up a savings goal: the onboarding flow, the
 * bring-your-own-account flow, and standalone modals for the money selector, the calculators and
 * the goal intro. Params are merged into RouteParams, and goalSetup maps each of those keys to an
 * async loader. Many screens are grouped in four route modules, reached through small import
 * helpers, so a loader awaits its helper and then picks one export. The remaining loaders import
 * their own module directly.
 */
import { Route } from '~/navigation/helpers/Route';
import type { SetupParams } from '~/screens/goals/SavingsOnboarding/FinancialGoalsSetupContext';
import type { StepParams } from '~/screens/goals/SavingsOnboarding/setupState';
import type { CreateVelmorSavingsAccountSheet } from '~/screens/goals/BringOwnAccount/CreateVelmorSavingsAccountSheet';
import type { GoalIntro } from '~/screens/goals/Intros/GoalIntro';
import type { AutomaticSavingsPlanGoalCalculator } from '~/screens/goals/Plan/AutomaticSavingsPlanGoalCalculator';
import type { CustomSavingsPlanGoalCalculator } from '~/screens/goals/Plan/CustomSavingsPlanGoalCalculator';
import type { MoneySelector } from '~/screens/goals/Plan/MoneySelector';
import type { ChooseYourJourneyScreen } from '~/screens/goals/SavingsOnboarding/routes/introRoutes';
import type {
  FirstMilestoneUnlockedScreen,
  PersonalizeFinancialGoalPromptScreen,
} from '~/screens/goals/SavingsOnboarding/routes/savingRoutes';
import type { MoneySelectorScreen } from '~/screens/goals/SavingsOnboarding/routes/stepRoutes';
import type { FinancialGoalsBringOwnAccountNavigator } from '../goals/FinancialGoalsBringOwnAccountNavigator';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    /**
     * The modal takes SetupParams, a different type from the StepParams used by the step routes
     * below, so the two are not interchangeable by declaration.
     */
    [Route.AppModal_FinancialGoalsGoalSetup]: SetupParams;
    [Route.FinancialGoalsOnboarding_ChooseGoalTemplate]: undefined;
    /**
     * Most steps share StepParams, so a required field added to that type must then be supplied by
     * every navigation to any of these routes.
     */
    [Route.FinancialGoalsOnboarding_ChooseCustomName]: StepParams;
    [Route.FinancialGoalsOnboarding_ChooseHowMuchToSave]: StepParams;
    [Route.FinancialGoalsOnboarding_SavingsValueProps]: StepParams;
    [Route.FinancialGoalsOnboarding_SavingsMethodSelection]: StepParams;
    [Route.FinancialGoalsOnboarding_AutomaticSavingsPlanGoalCalculator]: StepParams;
    [Route.FinancialGoalsOnboarding_CustomSavingsPlanGoalCalculator]: StepParams;
    [Route.FinancialGoalsOnboarding_SavingsPlanTOS]: StepParams;
    [Route.FinancialGoalsOnboarding_SavingsNameConfirmation]: StepParams;
    [Route.FinancialGoalsOnboarding_LegalAddressVapor]: StepParams;
    [Route.FinancialGoalsOnboarding_DateOfBirthVapor]: StepParams;
    [Route.FinancialGoalsOnboarding_SocialSecurityNumberVapor]: StepParams;
    [Route.FinancialGoalsOnboarding_ReviewPlan]: StepParams;
    [Route.FinancialGoalsOnboarding_FixSourceAccountConnection]: StepParams;
    /**
     * Params here come from the screen component's own type, not from StepParams, even though the
     * screen is loaded from the same module as the other steps.
     */
    [Route.FinancialGoalsOnboarding_MoneySelector]: ParamsFrom<typeof MoneySelectorScreen>;
    [Route.FinancialGoalsOnboarding_FirstMilestoneUnlocked]: ParamsFrom<
      typeof FirstMilestoneUnlockedScreen
    >;
    /**
     * Uses StepParams although its loader reads from the savingRoutes module; which module holds a
     * screen does not decide its params type.
     */
    [Route.FinancialGoalsOnboarding_SettingUpFinancialGoal]: StepParams;
    [Route.FinancialGoalsOnboarding_PersonalizeFinancialGoalPrompt]: ParamsFrom<
      typeof PersonalizeFinancialGoalPromptScreen
    >;
    [Route.FinancialGoalsOnboarding_ChooseYourJourney]: ParamsFrom<typeof ChooseYourJourneyScreen>;
    [Route.FinancialGoalsOnboarding_LearnMore]: undefined;
    [Route.FinancialGoalsOnboarding_FeatureActivation]: undefined;
    [Route.FinancialGoalsOnboarding_OpenGoalsNewIntro]: undefined;
    [Route.FinancialGoalsOnboarding_BonusesIntro]: undefined;
    [Route.FinancialGoalsOnboarding_SimplifiedIntro]: undefined;
    /**
     * Derived from the navigator component itself. The import is type-only, so the navigator
     * module still loads only when its loader runs.
     */
    [Route.AppModal_FinancialGoalsBringOwnAccountChoice]: ParamsFrom<
      typeof FinancialGoalsBringOwnAccountNavigator
    >;
    [Route.FinancialGoalsBringOwnAccount_Choice]: undefined;
    [Route.FinancialGoalsBringOwnAccount_Explainer]: undefined;
    [Route.FinancialGoalsBringOwnAccount_BalanceSelection]: undefined;
    [Route.FinancialGoalsBringOwnAccount_Waitlist]: undefined;
    [Route.AppModal_FinancialGoalsCreateVelmorSavingsAccountSheet]: ParamsFrom<
      typeof CreateVelmorSavingsAccountSheet
    >;
    /**
     * The two names in the second argument are props of MoneySelector that ParamsFrom is told
     * about separately. The calculators below name the same pair, so renaming either prop on a
     * component means updating its entry here.
     */
    [Route.AppModal_FinancialGoalsMoneySelector]: ParamsFrom<
      typeof MoneySelector,
      'onBackButtonPress' | 'onCloseButtonPress'
    >;
    [Route.AppModal_FinancialGoalsAutomaticSavingsPlanGoalCalculator]: ParamsFrom<
      typeof AutomaticSavingsPlanGoalCalculator,
      'onBackButtonPress' | 'onCloseButtonPress'
    >;
    [Route.AppModal_FinancialGoalsCustomSavingsPlanGoalCalculator]: ParamsFrom<
      typeof CustomSavingsPlanGoalCalculator,
      'onBackButtonPress' | 'onCloseButtonPress'
    >;
    [Route.AppModal_Goals]: ParamsFrom<typeof GoalIntro, 'onClose'>;
  }
}

/**
 * These helpers are functions so that nothing is imported until a loader calls them; storing the
 * import() promise directly would start the load as soon as this module is evaluated. The path is
 * a literal string, which lets TypeScript type the result and a bundler find the module.
 */
const steps = () => import('~/screens/goals/SavingsOnboarding/routes/stepRoutes');
/**
 * Calling a helper repeatedly is cheap: the module system evaluates a module once and later
 * imports resolve to the same instance. Opening FirstMilestoneUnlocked and then
 * SettingUpFinancialGoal runs savingRoutes a single time.
 */
const saving = () => import('~/screens/goals/SavingsOnboarding/routes/savingRoutes');
const intros = () => import('~/screens/goals/SavingsOnboarding/routes/introRoutes');
/**
 * Grouping has a cost as well: the first of the four bring-your-own-account screens to load
 * evaluates the whole routes module, including the other three.
 */
const ownAccount = () => import('~/screens/goals/BringOwnAccount/routes');

/**
 * Keys must match the RouteParams entries above by hand; the params type and the loader are two
 * separate records of one route.
 */
export const goalSetup = {
  [Route.AppModal_FinancialGoalsGoalSetup]: async () =>
    (await import('../goals/FinancialGoalsSetupNavigator')).ModalFinancialGoalsSetupNavigator,
  // The await needs its parentheses: steps() returns a promise, and the screen is a property of
  // the resolved module, not of the promise.
  [Route.FinancialGoalsOnboarding_ChooseGoalTemplate]: async () =>
    (await steps()).ChooseGoalTemplateScreen,
  [Route.FinancialGoalsOnboarding_ChooseCustomName]: async () =>
    (await steps()).ChooseCustomNameScreen,
  [Route.FinancialGoalsOnboarding_ChooseHowMuchToSave]: async () =>
    (await steps()).ChooseHowMuchToSaveScreen,
  [Route.FinancialGoalsOnboarding_SavingsValueProps]: async () =>
    (await steps()).SavingsValuePropsScreen,
  [Route.FinancialGoalsOnboarding_SavingsMethodSelection]: async () =>
    (await steps()).SavingsMethodSelectionScreen,
  // Loads AutomaticCalculatorScreen from the step module with StepParams. The modal route for the
  // automatic calculator, further down, loads a different export with params derived from that
  // component.
  [Route.FinancialGoalsOnboarding_AutomaticSavingsPlanGoalCalculator]: async () =>
    (await steps()).AutomaticCalculatorScreen,
  [Route.FinancialGoalsOnboarding_CustomSavingsPlanGoalCalculator]: async () =>
    (await steps()).CustomCalculatorScreen,
  [Route.FinancialGoalsOnboarding_SavingsPlanTOS]: async () => (await steps()).SavingsPlanTOSScreen,
  [Route.FinancialGoalsOnboarding_SavingsNameConfirmation]: async () =>
    (await steps()).SavingsNameConfirmationScreen,
  // The exported names here and in the next two entries lack the suffix found in the route keys,
  // so searching for a screen by its full route name will not find it.
  [Route.FinancialGoalsOnboarding_LegalAddressVapor]: async () =>
    (await steps()).LegalAddressScreen,
  [Route.FinancialGoalsOnboarding_DateOfBirthVapor]: async () => (await steps()).DateOfBirthScreen,
  [Route.FinancialGoalsOnboarding_SocialSecurityNumberVapor]: async () =>
    (await steps()).SocialSecurityNumberScreen,
  [Route.FinancialGoalsOnboarding_ReviewPlan]: async () => (await steps()).ReviewPlanScreen,
  [Route.FinancialGoalsOnboarding_FixSourceAccountConnection]: async () =>
    (await steps()).FixSourceAccountConnectionScreen,
  [Route.FinancialGoalsOnboarding_MoneySelector]: async () => (await steps()).MoneySelectorScreen,
  // From here three entries read from savingRoutes instead of stepRoutes; moving a screen between
  // those modules means changing the helper used in its loader.
  [Route.FinancialGoalsOnboarding_FirstMilestoneUnlocked]: async () =>
    (await saving()).FirstMilestoneUnlockedScreen,
  [Route.FinancialGoalsOnboarding_SettingUpFinancialGoal]: async () =>
    (await saving()).SettingUpFinancialGoalScreen,
  [Route.FinancialGoalsOnboarding_PersonalizeFinancialGoalPrompt]: async () =>
    (await saving()).PersonalizeFinancialGoalPromptScreen,
  // The intro screens share one module too, so whichever intro opens first brings in the rest,
  // while the step and saving modules are not requested by this loader.
  [Route.FinancialGoalsOnboarding_ChooseYourJourney]: async () =>
    (await intros()).ChooseYourJourneyScreen,
  [Route.FinancialGoalsOnboarding_LearnMore]: async () => (await intros()).LearnMoreScreen,
  [Route.FinancialGoalsOnboarding_FeatureActivation]: async () =>
    (await intros()).FeatureActivationScreen,
  [Route.FinancialGoalsOnboarding_OpenGoalsNewIntro]: async () =>
    (await intros()).OpenGoalsNewIntroScreen,
  [Route.FinancialGoalsOnboarding_BonusesIntro]: async () => (await intros()).BonusesIntroScreen,
  [Route.FinancialGoalsOnboarding_SimplifiedIntro]: async () =>
    (await intros()).SimplifiedIntroScreen,
  // The modal's navigator is imported on its own, separately from the screens in the ownAccount()
  // module, so the container and its inner screens are loaded by different calls.
  [Route.AppModal_FinancialGoalsBringOwnAccountChoice]: async () =>
    (await import('../goals/FinancialGoalsBringOwnAccountNavigator'))
      .FinancialGoalsBringOwnAccountNavigator,
  [Route.FinancialGoalsBringOwnAccount_Choice]: async () => (await ownAccount()).ChoiceScreen,
  [Route.FinancialGoalsBringOwnAccount_Explainer]: async () => (await ownAccount()).ExplainerScreen,
  [Route.FinancialGoalsBringOwnAccount_BalanceSelection]: async () =>
    (await ownAccount()).BalanceSelectionScreen,
  [Route.FinancialGoalsBringOwnAccount_Waitlist]: async () => (await ownAccount()).WaitlistScreen,
  [Route.AppModal_FinancialGoalsCreateVelmorSavingsAccountSheet]: async () =>
    (await import('~/screens/goals/BringOwnAccount/CreateVelmorSavingsAccountSheet'))
      .CreateVelmorSavingsAccountSheet,
  // Imports the MoneySelector component directly; the onboarding route of similar name resolves to
  // MoneySelectorScreen from stepRoutes instead. A change meant for both entry points has to be
  // checked against both exports.
  [Route.AppModal_FinancialGoalsMoneySelector]: async () =>
    (await import('~/screens/goals/Plan/MoneySelector')).MoneySelector,
  [Route.AppModal_FinancialGoalsAutomaticSavingsPlanGoalCalculator]: async () =>
    (await import('~/screens/goals/Plan/AutomaticSavingsPlanGoalCalculator'))
      .AutomaticSavingsPlanGoalCalculator,
  [Route.AppModal_FinancialGoalsCustomSavingsPlanGoalCalculator]: async () =>
    (await import('~/screens/goals/Plan/CustomSavingsPlanGoalCalculator'))
      .CustomSavingsPlanGoalCalculator,
  [Route.AppModal_Goals]: async () => (await import('~/screens/goals/Intros/GoalIntro')).GoalIntro,
} satisfies ScreenLoaders;
