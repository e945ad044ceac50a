/*
 * Confirms the enrollment and records who enrolled. This happens when the screen appears, not when
 * the button is pressed, so it doesn't depend on the user opening the messages app.
 */
import { useEffect } from 'react';
import { ScreenTitle } from '~/component-library';
import { setEnrolledUserId } from '~/state/slices/chatBot/setEnrolledUserId';
import { useRedux } from '~/state/store/useRedux';
import { BaseScreen } from '../phone/BaseScreen';
import { Graphic } from './Graphic';
import { SubmitButton } from '../phone/SubmitButton';
import { GoogleMessagesLogo } from './GoogleMessagesLogo';

export function OnboardingSuccess({ onContinue }: { onContinue: () => unknown }) {
  const userId = useRedux((state) => state.session.userId);
  // Runs again when the id changes, which covers an id that arrives after the first render.
  useEffect(() => {
    if (userId) setEnrolledUserId(String(userId));
  }, [userId]);
  return (
    <BaseScreen footer={<SubmitButton label="Open Messaging App" onSubmit={onContinue} />}>
      <Graphic>
        <GoogleMessagesLogo />
      </Graphic>
      <ScreenTitle
        align="center"
        title="Your AI financial assistant is set up"
        description="Check your Messages app and ask any financial question to receive guidance."
      />
    </BaseScreen>
  );
}
