import { AFTER_AUTHENTICATION, RESET_SESSION } from '~/api/sessionConstants';
import { validateActions } from '~/utilities/actions/validateActions';

import { createRecordReducer } from '../createRecordReducer';
import {
  generateOnboardingSequence,
  type OnboardingSequenceFlags,
} from './generateOnboardingSequence';
import type { OnboardingStep } from './OnboardingStep';

export interface OnboardingState {
  isOnboarding: boolean;
  isReturning: boolean;
  sequence: readonly OnboardingStep[];
  completedOnboardingSteps: readonly OnboardingStep[];
  /** Maps the slug of an experiment to the slug of the user's variant. */
  experiments: Readonly<Record<string, string>>;
  /** Whether the user continued without linking a checking account. */
  continuedWithoutChecking: boolean;
  chatbotPhoneNumber: string | null;
  isChatbotCarrierEligible: boolean;
}

const INITIAL_STATE: OnboardingState = {
  isOnboarding: false,
  isReturning: false,
  sequence: [],
  completedOnboardingSteps: [],
  experiments: {},
  continuedWithoutChecking: false,
  chatbotPhoneNumber: null,
  isChatbotCarrierEligible: false,
};

export interface EnterOnboardingPayload extends OnboardingSequenceFlags {
  reason: string;
}

function enter(state: OnboardingState, flags: OnboardingSequenceFlags): OnboardingState {
  // Only a sign-in provides `isReturning`. If the user restarts the app during onboarding, the
  // stored value is used instead.
  const { isReturning = state.isReturning } = flags;
  return {
    ...state,
    isOnboarding: true,
    isReturning,
    sequence: generateOnboardingSequence({
      completedSteps: state.completedOnboardingSteps,
      ...flags,
      isReturning,
    }),
  };
}

interface AfterAuthenticationPayload extends OnboardingSequenceFlags {
  shouldEnterOnboarding?: unknown;
  signedUp?: boolean;
  userProducts?: { velmorMoney?: { termsAccepted: boolean } | null } | null;
}

const flagsAfterSignIn = (payload: AfterAuthenticationPayload): OnboardingSequenceFlags => ({
  ...payload,
  // Keeps the step for linking accounts. The user may have linked accounts before, but still needs
  // to link a checking account.
  hasMasterAccountsLinked: false,
  requireActivateVelmorMoney: !payload.userProducts?.velmorMoney?.termsAccepted,
  isReturning: !payload.signedUp,
});

const handlers = validateActions<OnboardingState>({
  'onboarding/ENTER_ONBOARDING': (state, { payload }: { payload: EnterOnboardingPayload }) =>
    enter(state, { shouldResume: payload.reason === 'resume_onboarding', ...payload }),
  [AFTER_AUTHENTICATION]: (
    state,
    { payload, error }: { payload?: AfterAuthenticationPayload | null; error?: boolean },
  ) => (!error && payload?.shouldEnterOnboarding ? enter(state, flagsAfterSignIn(payload)) : state),
  'onboarding/EXIT_ONBOARDING': (state) => ({ ...state, isOnboarding: false }),
  'onboarding/SET_STEP_COMPLETED': (state, { payload: step }: { payload: OnboardingStep }) =>
    state.completedOnboardingSteps.includes(step)
      ? state
      : { ...state, completedOnboardingSteps: [...state.completedOnboardingSteps, step] },
  'onboarding/SET_EXPERIMENT_COHORT': (
    state,
    { payload }: { payload: OnboardingState['experiments'] },
  ) => ({ ...state, experiments: { ...state.experiments, ...payload } }),
  'onboarding/MARK_CONTINUED_WITHOUT_CHECKING': (state) => ({
    ...state,
    continuedWithoutChecking: true,
  }),
  'onboarding/UPDATE_CHATBOT_PHONE_NUMBER': (state, { payload }: { payload: string }) => ({
    ...state,
    chatbotPhoneNumber: payload,
  }),
  'onboarding/UPDATE_CHATBOT_CARRIER_ELIGIBILITY': (state, { payload }: { payload: boolean }) => ({
    ...state,
    isChatbotCarrierEligible: payload,
  }),
  // Forgets which steps are finished, because the next user's onboarding must not skip them.
  [RESET_SESSION]: () => INITIAL_STATE,
});

export const onboardingReducer = createRecordReducer(INITIAL_STATE, handlers);
