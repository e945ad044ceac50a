/*
 * Maps the step names from the service to what the app does with them: which screen opens, which
 * dismissible records the step, and which funnel it starts. Navigation, analytics and skipping all
 * look steps up in the same table by name, so a new step needs one entry here to take part in all
 * three. The names are plain strings, and each lookup has to allow for a missing entry.
 */
import { USER_JOURNEY_STEPS } from '~/models/journey/USER_JOURNEY_STEPS';
import { navigateToGoalsActivation } from '~/navigation/helpers/goals/goalNavigation';
import { navigate } from '~/navigation/helpers/navigate';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import type { JourneyCard_ViewerFragment } from './JourneyCard.generated';

export type Journey = NonNullable<JourneyCard_ViewerFragment['userJourney']>;
export type JourneyStep = Journey['currentLevel']['steps'][number];

interface StepKind {
  /**
   * The name under which a skip of this step is recorded, which can differ from the table's key.
   */
  dismissible: string;
  /**
   * Steps without this value, such as `partner_offers`, open normally but send no funnel start.
   */
  funnelFeature?: string;
  open: () => Promise<void>;
}

/**
 * The steps that this version of the app can open. Pressing any other step from the service does
 * nothing.
 */
export const STEP_KINDS: Partial<Record<string, StepKind>> = {
  cancel_subscriptions: {
    dismissible: USER_JOURNEY_STEPS.cancelSubscriptions,
    funnelFeature: 'SubscriptionCancellation',
    open: () => openModal(Route.AppModal_CancelSubscription, { mode: 'search' }),
  },
  lower_bills: {
    dismissible: USER_JOURNEY_STEPS.billNegotiation,
    funnelFeature: 'BillNegotiation',
    open: () => openModal(Route.AppModal_BillNegotiation, { mode: 'intro', subscription: null }),
  },
  budget_activation: {
    dismissible: USER_JOURNEY_STEPS.budgetActivation,
    funnelFeature: 'Budget',
    open: () => openModal(Route.AppModal_Budget, { isBudgetSetUp: null }),
  },
  category_review: {
    dismissible: USER_JOURNEY_STEPS.categoryReview,
    funnelFeature: 'CategoryReview',
    open: () => openModal(Route.AppModal_ReviewCategories),
  },
  goals_activation: {
    dismissible: USER_JOURNEY_STEPS.goalsActivation,
    funnelFeature: 'FinancialGoals',
    open: () => navigateToGoalsActivation({ entryPoint: 'DashboardJourneyCard' }),
  },
  partner_offers: {
    dismissible: USER_JOURNEY_STEPS.partnerOffers,
    open: () => openModal(Route.AppModal_PartnershipOffers),
  },
  watch_list_activation: {
    dismissible: USER_JOURNEY_STEPS.watchListActivation,
    open: () => navigate(Route.HomeStack_WatchListOnboarding),
  },
};

/**
 * Drops the promise, so callers neither wait for the screen nor see whether opening it failed.
 */
const navigateToStep = (step: string): void => void STEP_KINDS[step]?.open();

export const useJourneyStepNavigation = () => ({ navigateToStep });

/**
 * A status that is neither of these two counts as open, including one that the service adds later.
 */
export const isOpenStep = ({ status }: { status: string }): boolean =>
  status !== 'completed' && status !== 'skipped';
