/*
 * Asks how the user heard about the app and lists the ad channels in random order. A tap goes
 * through a debounced `select`, which either hands the channel to the caller for a follow-up
 * question or sends the answer and continues. If the channels cannot be loaded, the error is
 * logged and onboarding moves on without an answer.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import {
  Box,
  Card,
  ContentRow,
  ScreenLoader,
  ScreenTitle,
  ScrollBoxIfNeeded,
  type IconName,
} from '~/component-library';
import { logger } from '~/utilities/logger/logger';
import { useDebouncedAction } from '~/utilities/react/useDebouncedAction';
import { shuffle } from '~/utilities/values/shuffle';
import { useAdChannels } from '../../attributionData';
import { useLowFrictionFLAExperiment } from '../../linking/useLowFrictionFLAExperiment';
import { allDetailedChannelMatch, SELECTION_MS, sendAdChannel, type AdChannel } from './adChannels';

const ICONS: Record<string, IconName> = {
  'tv-commercial': 'television',
  friend: 'satisfiedAlt',
  podcast: 'podcast',
  'online-ad': 'computer',
  billboard: 'billboard',
  influencer: 'influencer',
  radio: 'radio',
  subway: 'transit',
  mail: 'markUnreadMailbox',
  'ai-chat': 'aiChat_experiment',
  other: 'helpOutline',
  email: 'inbox',
};

/**
 * Runs during render for each row. A slug without an entry is logged, and its row still appears,
 * with the `questionAnswer` icon.
 */
function iconOf(slug: string): IconName {
  if (!ICONS[slug]) logger.error(`Unknown survey icon: ${slug}`);
  return ICONS[slug] ?? 'questionAnswer';
}

interface UIProps {
  adChannels: AdChannel[];
  handleSelectAdChannel: (channel: AdChannel) => void;
}

function AttributionSurveyUI({ adChannels, handleSelectAdChannel }: UIProps) {
  // Shuffles the channels only once, so that reloading the data does not move the rows under the
  // user's finger.
  const [channels] = useState(() => shuffle(adChannels));
  return (
    <ScrollBoxIfNeeded>
      <Box ph={3} pb={6} gap={3}>
        <ScreenTitle
          title="How did you hear about us?"
          description="This helps our marketing team reach more people like you!"
        />
        <Card variant="secondary">
          {channels.map((channel, index) => (
            <ContentRow
              key={channel.id}
              icon={iconOf(channel.slug)}
              label={channel.name}
              border={index < channels.length - 1}
              accessibilityLabel={`${channel.name}. Position ${index + 1} of ${channels.length} in list `}
              onPress={() => handleSelectAdChannel(channel)}
            />
          ))}
        </Card>
      </Box>
    </ScrollBoxIfNeeded>
  );
}

interface Props {
  onAdChannelSelection: (channel: AdChannel) => void;
  onContinue: () => void;
}

export function AttributionSurveyScreen({ onAdChannelSelection, onContinue }: Props) {
  useLowFrictionFLAExperiment();
  const { adChannels, error } = useAdChannels();
  // As an effect event, this reads the current `onContinue` without making it a dependency.
  // Otherwise a new callback from the parent would run the effect again and continue twice.
  const giveUp = useEffectEvent(() => {
    logger.error('Error fetching ad channels', { error });
    onContinue();
  });
  useEffect(() => {
    if (error) giveUp();
  }, [error]);

  const select = useDebouncedAction((channel: AdChannel) => {
    // A follow-up needs both the flag and a slug that the detailed survey supports: `podcast` with
    // the flag goes to the caller, while `friend` is sent at once even with the flag.
    if (channel.detailed_attribution && allDetailedChannelMatch(channel.slug)) {
      onAdChannelSelection(channel);
    } else {
      sendAdChannel(channel);
      onContinue();
    }
  }, SELECTION_MS);

  // The list must not mount before the channels arrive. It keeps the first array it receives, so
  // an empty one would stay on screen.
  if (adChannels.length === 0) return <ScreenLoader loading />;
  return <AttributionSurveyUI adChannels={adChannels} handleSelectAdChannel={select} />;
}
