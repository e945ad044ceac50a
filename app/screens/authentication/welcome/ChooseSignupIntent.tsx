/*
 * Lets the user choose what they want help with and keeps the choice in the sign-up intent store.
 * Continue reports the chosen intents and then starts an interstitial, which is given
 * `onContinue`; this component never calls it directly.
 */
import { useEffect, useEffectEvent } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { useInterstitial } from '~/components/onboarding/interstitials/useInterstitial';
import { usePingQuery } from '~/navigation/frames/maintenance/usePingQuery';
import { setIntents } from '~/state/stores/signupIntent/setIntents';
import { useSignupIntentStore } from '~/state/stores/signupIntent/useSignupIntentStore';
import { SignupIntentUI } from './SignupIntentUI';
import { toggleInList } from './toggleInList';

export function ChooseSignupIntent({ onContinue }: { onContinue: () => void }) {
  const intents = useSignupIntentStore((state) => state.intents);
  const [giveFeedback] = useInterstitial({
    on: onContinue,
    rive: 'feedback',
    animationName: 'cancel-subs-feedback',
  });
  const [, ping] = usePingQuery();
  // An effect event lets the effect use the current `ping` without listing it as a dependency, so
  // it runs on mount and not on each render.
  const pingOnce = useEffectEvent(ping);
  useEffect(() => pingOnce(), []);
  return (
    <SignupIntentUI
      title="How can we help?"
      subtitle="Choose as many options as you’d like"
      selectedIntentions={intents}
      onSelect={(id) => setIntents((chosen) => toggleInList<string>(chosen, id))}
      onContinue={() => {
        trackEvent('Onboarding Chose Signup Intents', {
          intents: [...intents],
          intentCount: intents.length,
        });
        void giveFeedback();
      }}
    />
  );
}
