/*
 * Provides the header buttons of the setup screens. Most are back arrows made by `backFrom`, which
 * ties a step to the shared back logic in `useStepBack`. The others leave the setup through
 * `useConfirmedExit`, and the goals screen can add an options menu in front of its close button.
 */
import { useAtomValue } from 'jotai';
import { trackEvent } from '~/analytics/trackEvent';
import {
  BackButton_Deprecated,
  CloseButton_Deprecated,
  Row,
  ScreenHeaderButton_Deprecated,
} from '~/component-library';
import {
  DebtPaydownEditMode,
  DebtPaydownPlanOnboardingStep as Step,
} from '~/models/debtPaydown/setUpNames';
import type { AppNavigation } from '~/navigation/helpers/navigationRefs';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { logger } from '~/utilities/logger/logger';
import { debtPaydownPlanOnboarding } from '../shared/debtPaydownPlanOnboarding';
import { describeDebt } from '../shared/tracking';
import { useDebtPaydownPlanViewCurrentMonth } from '../shared/useDebtPaydownPlanViewMonthQuery';
import { type StepProps, useConfirmedExit, useStepBack } from './stepNavigation';

export function ConfirmedExitButton({
  navigation,
  action = 'close',
}: {
  navigation: AppNavigation;
  action?: 'back' | 'close';
}) {
  const exit = useConfirmedExit(navigation);
  // The capital letter matters: JSX treats a lowercase name as a built-in element, not as this
  // variable.
  const Control = action === 'back' ? BackButton_Deprecated : CloseButton_Deprecated;
  return <Control onPress={() => exit(action)} />;
}

/**
 * Creates a header component for one step. Call it at module level only: a call during rendering
 * would give a new component type each time, and React would remount the button.
 */
const backFrom = (step: Step) =>
  function NavigateBack(screen: StepProps) {
    return <BackButton_Deprecated onPress={useStepBack(step, screen)} />;
  };

/**
 * Skips `useStepBack` and asks for "back" directly, so this arrow leads to the first screen of the
 * stack in every mode.
 */
export const DebtPaydownConfirmCardsNavigateBack = ({ navigation }: StepProps) => (
  <ConfirmedExitButton navigation={navigation} action="back" />
);
export const DebtPaydownSequenceCardsNavigateBack = backFrom(Step.SequenceCards);
export const DebtPaydownCollectCardDataNavigateBack = backFrom(Step.CollectCardData);
export const DebtPaydownReviewPlanNavigateBack = backFrom(Step.ReviewPlan);
export const DebtPaydownRingExplain1NavigateBack = backFrom(Step.RingExplain1);
export const DebtPaydownRingExplain2NavigateBack = backFrom(Step.RingExplain2);
export const DebtPaydownRingExplain3NavigateBack = backFrom(Step.RingExplain3);
export const DebtPaydownRingExplain4NavigateBack = backFrom(Step.RingExplain4);
/**
 * The arrow leads to the review step, because `stepBefore` treats this step as an exception to the
 * list order.
 */
export const ExplainTextIntroNavigateBack = backFrom(Step.AnimatedExplainTextIntro);
export const ExplainRingIntroNavigateBack = backFrom(Step.AnimatedExplainRingIntro);
export const ExplainPositiveProgressNavigateBack = backFrom(Step.AnimatedExplainPositiveProgress);
export const ExplainAdditionalSpendNavigateBack = backFrom(Step.AnimatedExplainAdditionalSpend);
export const ExplainCatchUpNavigateBack = backFrom(Step.AnimatedExplainCatchUp);
export const ExplainCloseRingNavigateBack = backFrom(Step.AnimatedExplainCloseRing);

/**
 * Opens the options for the first card in the list. The card comes from the setup's atom, but the
 * plan id comes from the current month's plan view, so either can be missing when the user taps.
 */
function OptionsButton() {
  const closeModal = useCloseModal();
  // Takes only the first element, which is undefined for an empty list.
  const [card] = useAtomValue(debtPaydownPlanOnboarding.userAccountList);
  const { planId } = useDebtPaydownPlanViewCurrentMonth();
  const open = () => {
    // Without both values the tap is logged and nothing opens. The check is made on the tap, so
    // the button is visible even while the plan id is still unknown.
    if (!card || !planId) {
      logger.error('Debt Paydown Plan: No account or plan to bind for options menu');
      return;
    }
    trackEvent(
      'Debt Paydown Edit Goal Amount Options Menu Tapped',
      describeDebt(card.account, card.monthlyPayment),
    );
    void openModal(Route.AppModal_DebtPaydownPlan_UpdateCardOptions, {
      accountId: card.account.id,
      // Closing the options menu also runs this screen's own `closeModal`.
      onClosed: () => void closeModal(),
    });
  };
  return (
    <ScreenHeaderButton_Deprecated icon="moreHoriz" accessibilityLabel="Options" onPress={open} />
  );
}

/**
 * Shows the options only when a single card is being edited. `params` can be undefined, in which
 * case just the close button appears.
 */
export const DebtPaydownCollectCardDataUpdateOptionsMenu = ({ navigation, route }: StepProps) => (
  <Row alignItems="center" gap={1}>
    {route.params?.mode === DebtPaydownEditMode.UPDATE_CARD && <OptionsButton />}
    <ConfirmedExitButton navigation={navigation} />
  </Row>
);
