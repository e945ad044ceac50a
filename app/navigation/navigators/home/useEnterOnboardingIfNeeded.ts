import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { queryUntilAnswered } from '~/graphql/queryUntilAnswered';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { shouldAskForNotificationPermission } from '~/state/notifications/pushEligibility';
import { enterOnboarding } from '~/state/slices/onboarding/enterOnboarding';
import { enterResumeOnboardingExperiment } from '~/state/slices/onboarding/enterResumeOnboardingExperiment';
import { shouldReenterOnboarding } from '~/state/slices/onboarding/shouldReenterOnboarding';
import { resumePopups } from '~/state/slices/session/resumePopups';
import { setHasDeterminedIfOnboardingNeeded } from '~/state/slices/session/setHasDeterminedIfOnboardingNeeded';
import { useRedux } from '~/state/store/useRedux';
import { setLegacyCvReonboarding } from '~/state/stores/legacyCvReonboarding/useLegacyCvReonboardingStore';
import { logger } from '~/utilities/logger/logger';
import { forThisSession } from '~/utilities/session/forThisSession';
import { runLater } from '~/utilities/timing/runLater';
import { EnterOnboardingIfNeededDocument } from './EnterOnboardingIfNeeded.generated';
import { decideOnboarding } from './onboardingDecision';

/** The longest time that links wait for the decision about onboarding. */
const PATIENCE_MS = 5000;

const markAsDetermined = () => setHasDeterminedIfOnboardingNeeded(true);

async function decide(needToEnablePushNotifications: boolean): Promise<void> {
  runLater(markAsDetermined, PATIENCE_MS);
  try {
    const [answer] = await Promise.allSettled([
      queryUntilAnswered(EnterOnboardingIfNeededDocument, {}, markAsDetermined),
      enterResumeOnboardingExperiment(),
    ]);
    if (answer.status === 'rejected') throw answer.reason;
    // Loads the experiment if the first attempt has failed. The connection works by now, because
    // the query above got a response.
    await enterResumeOnboardingExperiment();
    const viewer = answer.value.data?.viewer;
    if (!viewer) return;
    if (viewer.shouldEnterLegacyCvReonboarding) setLegacyCvReonboarding(true);
    const decision = decideOnboarding(
      viewer,
      needToEnablePushNotifications,
      shouldReenterOnboarding(),
    );
    if (decision.kind === 'onboarding') {
      enterOnboarding(decision.inputs);
    } else if (decision.kind === 'pushPrompt') {
      await openModal(Route.AppModal_EnablePushNotificationModal, {
        hideCloseButton: true,
        // A logout also closes this modal. In that case, `onClose` must not resume the pop-ups,
        // because they would appear for the next user.
        onClose: forThisSession(resumePopups),
      });
    } else {
      resumePopups();
    }
  } catch (error) {
    logger.error('Unhandled error in useEnterOnboardingIfNeeded', { error });
  } finally {
    markAsDetermined();
  }
}

/**
 * Checks once whether the user needs onboarding. Waits until home is visible and no onboarding is
 * running.
 */
export function useEnterOnboardingIfNeeded(isOnboarding: boolean | null | undefined): void {
  const hasAsked = useRef(false);
  const needToEnablePushNotifications = useRedux((state) =>
    shouldAskForNotificationPermission({
      status: state.session.pushNotificationStatus,
      lastSeen: state.session.lastSeenEnablePushNotificationModal,
    }),
  );
  useFocusEffect(
    useCallback(() => {
      if (isOnboarding || hasAsked.current) return;
      hasAsked.current = true;
      void decide(needToEnablePushNotifications);
    }, [isOnboarding, needToEnablePushNotifications]),
  );
}
