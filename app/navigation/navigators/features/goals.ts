/*
 * Covers savings goals that already exist: the overview, details, options, deletion, guided
 * editing, and deposits or withdrawals. As in the sibling route files, params are merged into
 * RouteParams for compile-time checks while the goals map supplies a lazy loader per key. Flows
 * with several routes share one params type, so GoalIds, Transfer and GuidedEditParams act as the
 * contracts between their screens. Several modals resolve to navigators, with the routes of the
 * same flow registered alongside in the same map.
 */
import type { IconName } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import type { SavingsGoal } from '~/models/goals/goalKinds';
import type { GuidedEditParams } from '~/screens/goals/Plan/guidedEditScreens';
import type { Withdrawal } from '~/screens/goals/Transfer/withdrawConfirmations';
import type { GoalBonusesEarnedSheet } from '~/screens/goals/Details/GoalBonusesEarnedSheet';
import type { GoalOptionSheet } from '~/screens/goals/Details/GoalOptionSheet';
import type { MilestoneDetailsSheet } from '~/screens/goals/Details/MilestoneDetailsSheet';
import type { DeleteGoalAreYouSure } from '~/screens/goals/Details/deletion/DeleteGoalAreYouSure';
import type { DeleteGoalConfirmation } from '~/screens/goals/Details/deletion/DeleteGoalConfirmation';
import type { DeleteGoalConfirmationSheet } from '~/screens/goals/Details/deletion/DeleteGoalConfirmationSheet';
import type { GoalClosureInProgressSheet } from '~/screens/goals/Details/deletion/GoalClosureInProgressSheet';
import type { SavingsGoalEdit } from '~/screens/goals/Plan/edit/SavingsGoalEdit';
import type { PromptDepositBasedOnTransaction } from '~/screens/goals/PromptDepositBasedOnTransaction/PromptDepositBasedOnTransaction';
import type { PendingWithdrawalAvailabilityDetail } from '~/screens/goals/Transfer/PendingWithdrawalAvailabilityDetail';
import type { SurveyConfirmation } from '~/screens/goals/Transfer/Survey';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

/**
 * A goal is addressed by two values of different types, a numeric goalId and a string accountId,
 * for example { goalId: 7, accountId: 'a1' }. Both are required, so one cannot stand in for the
 * other.
 */
type GoalIds = { goalId: number; accountId: string };
/**
 * One shape serves deposits and withdrawals, and type carries the direction. A new direction added
 * to this union reaches all three routes that use it, so their screens need checking together.
 */
type Transfer = { type: 'deposit' | 'withdraw'; accountId: string };

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    /**
     * Params may be absent, or present without entryPoint; both cases mean the entry point is
     * unknown and must be tolerated.
     */
    [Route.Home_Goals]: { entryPoint?: string } | undefined;
    [Route.HomeStack_FinancialGoalsOverviewScreen]: undefined;
    [Route.AppModal_FinancialGoalsEditFinancialInfo]: undefined;
    /**
     * Callers pass either a loaded goal or just its ids, such as { mode: 'details', goalId: 7,
     * accountId: 'a1' }. Since mode is 'details' in both shapes it cannot tell them apart; test
     * for the goal property before reading either form.
     */
    [Route.AppModal_FinancialGoalDetails]: { mode: 'details' } & ({ goal: SavingsGoal } | GoalIds);
    /**
     * Accepts only the ids form, so a caller holding a whole goal object must take goalId and
     * accountId from it.
     */
    [Route.FinancialGoalsDetails_Goal]: GoalIds;
    [Route.FinancialGoalsDetails_Edit]: ParamsFrom<
      typeof SavingsGoalEdit,
      'onBackButtonPress' | 'onDeleteGoal'
    >;
    [Route.AppModal_FinancialGoalsOptions]: ParamsFrom<typeof GoalOptionSheet>;
    /**
     * The intersection adds two required fields to those derived from the sheet, so callers must
     * send goalName and goalIcon as well.
     */
    [Route.AppModal_FinancialGoalsMilestoneDetailsSheet]: ParamsFrom<
      typeof MilestoneDetailsSheet
    > & { goalName: string; goalIcon: IconName };
    [Route.AppModal_FinancialGoalBonusesEarnedSheet]: ParamsFrom<typeof GoalBonusesEarnedSheet>;
    [Route.AppModal_FinancialGoalsDeleteAreYouSure]: ParamsFrom<
      typeof DeleteGoalAreYouSure,
      'onCancel'
    >;
    [Route.AppModal_FinancialGoalsDeleteGoalSheet]: ParamsFrom<
      typeof DeleteGoalConfirmationSheet,
      'onCancel'
    >;
    [Route.FinancialGoalsDetails_DeleteSurvey]: ParamsFrom<
      typeof DeleteGoalConfirmation,
      'onContinue' | 'closureResult'
    >;
    /**
     * Written by hand and carrying a function: onSubmit hands the entered text back to the caller.
     * A callback does not survive JSON serialisation, so these params cannot be saved and restored
     * whole.
     */
    [Route.AppModal_FinancialGoalsDeleteGoalSurveyOtherSheet]: {
      title: string;
      onSubmit: (text: string) => void;
    };
    [Route.FinancialGoalsDetails_DeleteConfirmation]: ParamsFrom<
      typeof DeleteGoalConfirmation,
      'onContinue'
    >;
    [Route.AppModal_FinancialGoalsGoalClosureInProgress]: ParamsFrom<
      typeof GoalClosureInProgressSheet,
      'onDone'
    >;
    /**
     * The modal and its three inner routes take the same GuidedEditParams, so the same value can
     * be passed unchanged from one to the next.
     */
    [Route.AppModal_FinancialGoalsGuidedEdit]: GuidedEditParams;
    [Route.FinancialGoalsGuidedEdit_EditName]: GuidedEditParams;
    [Route.FinancialGoalsGuidedEdit_ChooseAmount]: GuidedEditParams;
    [Route.FinancialGoalsGuidedEdit_ConfirmChanges]: GuidedEditParams;
    [Route.AppModal_FinancialGoalsMakeTransfer]: Transfer;
    [Route.FinancialGoals_TransferMoney]: Transfer;
    [Route.FinancialGoals_Withdrawal]: Transfer;
    /**
     * The two confirmation versions are not interchangeable: this one needs goalIsPaused, whereas
     * V2 needs everything in Withdrawal. Both require transactionId.
     */
    [Route.FinancialGoals_WithdrawConfirmation]: { transactionId: string; goalIsPaused: boolean };
    [Route.FinancialGoals_WithdrawConfirmationV2]: Withdrawal & { transactionId: string };
    [Route.FinancialGoals_WithdrawalSurvey]: { contextId: string };
    [Route.FinancialGoals_WithdrawalSurveyConfirmation]: ParamsFrom<
      typeof SurveyConfirmation,
      'onDone'
    >;
    [Route.AppModal_FinancialGoalsPendingWithdrawalAvailability]: ParamsFrom<
      typeof PendingWithdrawalAvailabilityDetail,
      'onClose'
    >;
    /**
     * Names onError alongside onClose, unlike the pending-withdrawal entry above, which names
     * onClose alone.
     */
    [Route.AppModal_FinancialGoalsPromptDepositBasedOnTransaction]: ParamsFrom<
      typeof PromptDepositBasedOnTransaction,
      'onClose' | 'onError'
    >;
  }
}

/**
 * Wrapped in a function to defer the import until a guided edit screen is requested; the type-only
 * GuidedEditParams import from the same module has no runtime effect.
 */
const guidedEdit = () => import('~/screens/goals/Plan/guidedEditScreens');

/**
 * Each key is a computed property evaluated from Route when this module loads, which is why Route
 * is the one import here that is not type-only.
 */
export const goals = {
  [Route.Home_Goals]: async () => (await import('~/screens/goals/Overview/GoalsTab')).GoalsTab,
  [Route.HomeStack_FinancialGoalsOverviewScreen]: async () =>
    (await import('~/screens/goals/Overview/GoalOverview')).GoalOverview,
  [Route.AppModal_FinancialGoalsEditFinancialInfo]: async () =>
    (await import('~/screens/goals/Plan/EditFinancialInfoSheet')).EditFinancialInfoSheet,
  [Route.AppModal_FinancialGoalDetails]: async () =>
    (await import('../goals/FinancialGoalsDetailsNavigator')).FinancialGoalsDetailsNavigator,
  [Route.FinancialGoalsDetails_Goal]: async () =>
    (await import('~/screens/goals/Details/GoalDetail')).GoalDetail,
  [Route.FinancialGoalsDetails_Edit]: async () =>
    (await import('~/screens/goals/Plan/edit/SavingsGoalEdit')).SavingsGoalEdit,
  [Route.AppModal_FinancialGoalsOptions]: async () =>
    (await import('~/screens/goals/Details/GoalOptionSheet')).GoalOptionSheet,
  [Route.AppModal_FinancialGoalsMilestoneDetailsSheet]: async () =>
    (await import('~/screens/goals/Details/MilestoneDetailsSheet')).MilestoneDetailsSheet,
  [Route.AppModal_FinancialGoalBonusesEarnedSheet]: async () =>
    (await import('~/screens/goals/Details/GoalBonusesEarnedSheet')).GoalBonusesEarnedSheet,
  [Route.AppModal_FinancialGoalsDeleteAreYouSure]: async () =>
    (await import('~/screens/goals/Details/deletion/DeleteGoalAreYouSure')).DeleteGoalAreYouSure,
  [Route.AppModal_FinancialGoalsDeleteGoalSheet]: async () =>
    (await import('~/screens/goals/Details/deletion/DeleteGoalConfirmationSheet'))
      .DeleteGoalConfirmationSheet,
  [Route.FinancialGoalsDetails_DeleteSurvey]: async () =>
    (await import('~/screens/goals/Details/deletion/DeleteGoalSurvey')).DeleteGoalSurvey,
  // Loads the sheet that receives the title and onSubmit params declared above.
  [Route.AppModal_FinancialGoalsDeleteGoalSurveyOtherSheet]: async () =>
    (await import('~/screens/goals/Details/deletion/DeleteGoalSurveyOtherSheet'))
      .DeleteGoalSurveyOtherSheet,
  [Route.FinancialGoalsDetails_DeleteConfirmation]: async () =>
    (await import('~/screens/goals/Details/deletion/DeleteGoalConfirmation'))
      .DeleteGoalConfirmation,
  [Route.AppModal_FinancialGoalsGoalClosureInProgress]: async () =>
    (await import('~/screens/goals/Details/deletion/GoalClosureInProgressSheet'))
      .GoalClosureInProgressSheet,
  [Route.AppModal_FinancialGoalsGuidedEdit]: async () =>
    (await import('../goals/FinancialGoalsGuidedEditNavigator')).FinancialGoalsGuidedEditNavigator,
  // The three guided edit screens resolve from one module, so after the first has loaded the
  // others need no further fetch.
  [Route.FinancialGoalsGuidedEdit_EditName]: async () => (await guidedEdit()).EditNameScreen,
  [Route.FinancialGoalsGuidedEdit_ChooseAmount]: async () =>
    (await guidedEdit()).ChooseAmountScreen,
  [Route.FinancialGoalsGuidedEdit_ConfirmChanges]: async () =>
    (await guidedEdit()).ConfirmChangesScreen,
  // Resolves to the transfer navigator; the transfer, withdrawal and confirmation screens that
  // follow each have a loader of their own.
  [Route.AppModal_FinancialGoalsMakeTransfer]: async () =>
    (await import('../goals/FinancialGoalsTransferNavigator')).FinancialGoalsTransferNavigator,
  [Route.FinancialGoals_TransferMoney]: async () =>
    (await import('~/screens/goals/Transfer/GoalTransfer')).GoalTransfer,
  [Route.FinancialGoals_Withdrawal]: async () =>
    (await import('~/screens/goals/Transfer/GoalWithdrawal')).GoalWithdrawal,
  // V1 and V2 are separate exports of one module. The unversioned route key maps to V1, so code
  // wanting the newer params shape has to navigate to the V2 key.
  [Route.FinancialGoals_WithdrawConfirmation]: async () =>
    (await import('~/screens/goals/Transfer/withdrawConfirmations')).WithdrawConfirmationV1,
  [Route.FinancialGoals_WithdrawConfirmationV2]: async () =>
    (await import('~/screens/goals/Transfer/withdrawConfirmations')).WithdrawConfirmationV2,
  [Route.FinancialGoals_WithdrawalSurvey]: async () =>
    (await import('~/screens/goals/Transfer/Survey')).Survey,
  // Shares its module with the survey itself, so once Survey has loaded, the confirmation resolves
  // without evaluating anything new.
  [Route.FinancialGoals_WithdrawalSurveyConfirmation]: async () =>
    (await import('~/screens/goals/Transfer/Survey')).SurveyConfirmation,
  [Route.AppModal_FinancialGoalsPendingWithdrawalAvailability]: async () =>
    (await import('~/screens/goals/Transfer/PendingWithdrawalAvailabilityDetail'))
      .PendingWithdrawalAvailabilityDetail,
  // The outer parentheses wrap the await so that the export is read from the resolved module.
  [Route.AppModal_FinancialGoalsPromptDepositBasedOnTransaction]: async () =>
    (
      await import('~/screens/goals/PromptDepositBasedOnTransaction/PromptDepositBasedOnTransaction')
    ).PromptDepositBasedOnTransaction,
} satisfies ScreenLoaders;
