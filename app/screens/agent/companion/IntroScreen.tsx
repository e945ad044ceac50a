/*
 * Presents the text assistant before its setup and reports that the screen was viewed.
 */
import { useEffect } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { ScreenTitle } from '~/component-library';
import { BaseScreen } from '../phone/BaseScreen';
import { Graphic } from './Graphic';
import { SubmitButton } from '../phone/SubmitButton';
import { Assistant } from '../drawings';

export function IntroScreen({ onContinue }: { onContinue: () => void }) {
  // The empty dependency list ties the event to mounting, so a new render doesn't count as another
  // view. React treats a returned function as cleanup, so `trackEvent` shouldn't return one.
  useEffect(() => trackEvent('Chat Bot Onboarding Intro Screen Viewed'), []);
  return (
    <BaseScreen footer={<SubmitButton label="Get Started" onSubmit={onContinue} />}>
      <Graphic>
        <Assistant size={200} />
      </Graphic>
      <ScreenTitle
        align="center"
        title="Get proactive financial guidance via text"
        description="Velmor Money can monitor your finances and offer you friendly, AI-powered financial assistance right through texts."
      />
    </BaseScreen>
  );
}
