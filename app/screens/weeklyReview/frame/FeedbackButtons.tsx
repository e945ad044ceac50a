/*
 * Shows two chips for rating a step and keeps the selection in local state until the component
 * unmounts, when it is sent as one event.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Chip, Row, Toast } from '~/component-library';

const CHOICES = [
  { value: 'helpful', label: 'Helpful', icon: 'thumbUp' },
  { value: 'not_helpful', label: 'Not helpful', icon: 'thumbDown' },
] as const;

export function FeedbackButtons({ screenName }: { screenName: string }) {
  const [choice, setChoice] = useState<string | null>(null);
  // Sends the feedback when the user leaves, because only the last choice counts.
  const report = useEffectEvent(() => {
    // Nothing is sent if the user never chose.
    if (choice) trackEvent('Weekly Replay Feedback Submitted', { screen: screenName, choice });
  });
  // The empty dependency list makes the cleanup run only on unmount. The effect event then reads
  // the latest choice, where a plain closure would still see the initial null.
  useEffect(() => () => report(), []);

  const choose = (value: string) => {
    // Thanks the user only for the first choice, so switching between the chips shows no further
    // toast.
    if (!choice)
      Toast.show({
        variant: 'success',
        description: 'Thanks for your feedback!',
        duration: 5000,
        offsetBottom: 84,
      });
    setChoice(value);
  };
  return (
    <Row gap={1.5}>
      {CHOICES.map(({ value, label, icon }) => (
        <Chip
          key={value}
          label={label}
          iconLeft={icon}
          isSelected={choice === value}
          variant={choice === value ? 'primary' : 'secondary'}
          onPress={() => choose(value)}
        />
      ))}
    </Row>
  );
}
