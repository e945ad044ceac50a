/*
 * Contains the welcome page of the signed-out app and the questions that a user answers before
 * signing up. The first pages navigate on their own: the welcome page leads to the pages about
 * feelings or past them, depending on an experiment, and both ways meet at the question about
 * intents. From there the handlers of `useAuthUtils` decide what comes next. When the welcome page
 * is mounted, it also picks up what an earlier logout or ended session has left for it.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { takeSignUpAfterLogout } from '~/components/authentication/signUpAfterLogout';
import { useAuthUtils } from '~/components/authentication/useAuthUtils';
import { useDeviceCohortSlug } from '~/experiments/useDeviceCohortSlug';
import { showAuthenticationAlert } from '~/navigation/helpers/authenticationModal';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { USER_SEGMENT_QUESTIONS } from '~/screens/authentication/welcome/USER_SEGMENT_QUESTIONS';
import { takeEndNotice } from '~/state/slices/session/endNotice';
import { useReduxDispatch } from '~/state/store/useReduxDispatch';
import { screenFor } from '../screenFor';
import { FullScreen } from './FullScreen';

/**
 * The name of the experiment is also the prefix of its cohort slugs, so the variant 'ui' has the
 * slug 'onboarding-feelings-about-finances_ui'.
 */
const FEELINGS = 'onboarding-feelings-about-finances';
const FEELINGS_VARIANTS = ['faces', 'chart', 'ui', 'positive'] as const;

const WelcomeContent = screenFor(Route.Authentication_Welcome);
const FeelingsContent = screenFor(Route.Authentication_FeelingsAboutFinance);
const FeelingsContinuedContent = screenFor(Route.Authentication_FeelingsAboutFinanceContinued);
const IntentContent = screenFor(Route.Authentication_ChooseSignupIntent);
const GoalsContent = screenFor(Route.Authentication_ChooseGoals);
const SavingsGoalContent = screenFor(Route.Authentication_ChooseSavingsGoal);
const FirstSegmentContent = screenFor(Route.Authentication_UserSegmentsFirstQuestion);
const SecondSegmentContent = screenFor(Route.Authentication_UserSegmentsSecondQuestion);

export function Welcome({ navigation }: ScreenProps) {
  const slug = useDeviceCohortSlug(FEELINGS);
  useEffect(() => {
    // Taking the flag or the notice also uses it up, so the next mount of the page doesn't repeat
    // the effect. The two are independent: if both are set, the sign-up page opens and the alert
    // is shown as well.
    if (takeSignUpAfterLogout()) navigation.navigate(Route.Authentication_TellUsAboutYourself);
    if (takeEndNotice()) {
      // An effect can't wait for a promise, so `void` marks that the result of the alert is
      // ignored on purpose.
      void showAuthenticationAlert({
        title: 'You’ve been logged out',
        message: 'Your session has ended to keep your account safe. Log in again to continue.',
      });
    }
  }, [navigation]);
  // A null slug counts like the 'off' variant, so a user whose cohort isn't known goes straight to
  // the intents. The slug is read again on each render, so the button follows a cohort that
  // arrives while the page is open.
  const asksFeelings = slug !== null && slug !== `${FEELINGS}_off`;
  return (
    <FullScreen route={Route.Authentication_Welcome}>
      <WelcomeContent
        onGetStarted={() =>
          navigation.navigate(
            asksFeelings
              ? Route.Authentication_FeelingsAboutFinance
              : Route.Authentication_ChooseSignupIntent,
          )
        }
      />
    </FullScreen>
  );
}

export const FeelingsAboutFinanceScreen = ({ navigation }: ScreenProps) => (
  <FullScreen route={Route.Authentication_FeelingsAboutFinance}>
    <FeelingsContent
      onContinue={() => navigation.navigate(Route.Authentication_FeelingsAboutFinanceContinued)}
    />
  </FullScreen>
);

export function FeelingsAboutFinanceScreenContinued({ navigation }: ScreenProps) {
  // The whole slug has to match. One that ends in '_chart' selects 'chart', while null or an
  // ending that isn't in the list gives 'off'.
  const slug = useDeviceCohortSlug(FEELINGS);
  return (
    <FullScreen route={Route.Authentication_FeelingsAboutFinanceContinued}>
      <FeelingsContinuedContent
        variant={FEELINGS_VARIANTS.find((variant) => slug === `${FEELINGS}_${variant}`) ?? 'off'}
        onContinue={() => navigation.navigate(Route.Authentication_ChooseSignupIntent)}
      />
    </FullScreen>
  );
}

export function ChooseSignupIntentScreen() {
  const route = Route.Authentication_ChooseSignupIntent;
  const dispatch = useReduxDispatch();
  // This action makes the store delete the goals that the user has chosen so far, because the next
  // pages ask for them again.
  useFocusEffect(
    useCallback(() => {
      // Runs whenever the page gets the focus, also when the user comes back from a later page.
      // `useCallback` keeps the function the same between renders. Without it, each render of the
      // focused page would dispatch the action again.
      dispatch({ type: 'navigation/SET_FOCUSED_SCREEN_ROUTE', payload: route });
    }, [dispatch, route]),
  );
  return (
    <FullScreen route={route}>
      <IntentContent onContinue={useAuthUtils().handleChooseSignupIntent} />
    </FullScreen>
  );
}

export const ChooseGoals = () => (
  <FullScreen route={Route.Authentication_ChooseGoals}>
    <GoalsContent />
  </FullScreen>
);

export const ChooseSavingsGoal = () => (
  <FullScreen route={Route.Authentication_ChooseSavingsGoal}>
    <SavingsGoalContent onContinue={useAuthUtils().handleChooseGoal} />
  </FullScreen>
);

/**
 * The answers to offer come from a shared constant, and the handler decides whether the second
 * question follows.
 */
export const UserSegmentsFirstQuestion = () => (
  <FullScreen route={Route.Authentication_UserSegmentsFirstQuestion}>
    <FirstSegmentContent
      values={USER_SEGMENT_QUESTIONS.question1}
      onContinue={useAuthUtils().handleChooseFirstUserSegment}
    />
  </FullScreen>
);

export const UserSegmentsSecondQuestion = () => (
  <FullScreen route={Route.Authentication_UserSegmentsSecondQuestion}>
    <SecondSegmentContent
      values={USER_SEGMENT_QUESTIONS.question2}
      onContinue={useAuthUtils().handleChooseSecondUserSegment}
    />
  </FullScreen>
);
