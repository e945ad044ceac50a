/*
 * Asks which campaign of the chosen ad channel reached the user, then starts the explainer
 * interstitial, which receives `onContinue`. A tapped campaign, the header's skip button and the
 * case with nothing to ask all end in `explainLinking`, guarded by one shared `once`.
 */
import { useEffect, useEffectEvent, useMemo } from 'react';
import { ScreenLoader } from '~/component-library';
import { useInterstitial } from '~/components/onboarding/interstitials/useInterstitial';
import { useDebouncedAction } from '~/utilities/react/useDebouncedAction';
import { useOnce } from '~/utilities/react/useOnce';
import { shuffle } from '~/utilities/values/shuffle';
import { useDetailedAttributionSurveyData } from '../../attributionData';
import {
  allDetailedChannelMatch,
  podcastOrInfluencer,
  SELECTION_MS,
  sendAdChannel,
  type AdCampaign,
  type AdChannel,
} from './adChannels';
import { DetailedAttributionSurveyUI } from './modes';

interface Props {
  adChannel: AdChannel;
  onContinue: () => void;
  /** Adds a "Skip" button to the header. Pressing the button calls `onPress`. */
  setHeader: (onPress: () => void) => void;
}

export function DetailedAttributionSurveyScreen({ adChannel, onContinue, setHeader }: Props) {
  const [{ data, fetching }] = useDetailedAttributionSurveyData(adChannel);
  // Search channels keep all campaigns, as SearchMode filters and shuffles them itself. List
  // channels get only the featured ones, and the memo keeps their shuffled order from changing at
  // each render.
  const campaigns = useMemo(() => {
    const all = data?.adCampaigns ?? [];
    return podcastOrInfluencer(adChannel.slug) ? all : shuffle(all.filter((one) => one.featured));
  }, [data, adChannel.slug]);

  const [explainLinking] = useInterstitial({ on: onContinue, rive: 'FLA-explainer' });
  const once = useOnce();
  // The debounce is outside `once`, so that the last of several quick taps counts and not the
  // first.
  const handleSelection = useDebouncedAction(
    (campaign: AdCampaign | undefined) =>
      once(() => {
        // The skip button passes undefined, which becomes `UnknownMarketingAdCampaign` by default,
        // so the channel is sent with a null campaign id.
        sendAdChannel(adChannel, campaign);
        void explainLinking();
      }),
    SELECTION_MS,
  );

  const offerSkip = useEffectEvent(() => setHeader(() => handleSelection(undefined)));
  useEffect(() => offerSkip(), []);

  // Also true while the data is loading, so the effect below waits for `fetching` to end before it
  // skips the question.
  const hasNothingToAsk = campaigns.length === 0 || !allDetailedChannelMatch(adChannel.slug);
  const skipQuestion = useEffectEvent(() => once(() => void explainLinking()));
  useEffect(() => {
    if (!fetching && hasNothingToAsk) skipQuestion();
  }, [fetching, hasNothingToAsk]);

  if (hasNothingToAsk) return <ScreenLoader loading />;
  return (
    <DetailedAttributionSurveyUI
      adChannel={adChannel}
      campaigns={campaigns}
      handleSelection={handleSelection}
    />
  );
}
