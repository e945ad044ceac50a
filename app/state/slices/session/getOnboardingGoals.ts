import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';
import { useSignupIntentStore } from '~/state/stores/signupIntent/useSignupIntentStore';
import { transformGoals, type SignupGoal } from '../goals/transformGoals';

export interface OnboardingGoals {
  signup_intent: readonly string[];
  signup_goals: SignupGoal[];
}

/** Returns the user's answers from before signing up, for the request that creates the account. */
export function getOnboardingGoals(): OnboardingGoals {
  const state = getState_UNSAFE();
  if (!state) return { signup_intent: [], signup_goals: [] };
  return {
    signup_intent: useSignupIntentStore.getState().intents,
    signup_goals: transformGoals(state.goals),
  };
}
