/*
 * Asks how the user felt during the week and sends the chosen label with the analytics event.
 * Pressing a chip replaces the earlier choice, and Submit hands the result to sendAnswer, which
 * also closes the form.
 */
import { useState } from 'react';
import { Button, Chip, Row } from '~/component-library';
import { useOnce } from '~/utilities/react/useOnce';
import { Question } from './Question';
import { sendAnswer } from './sendAnswer';

const SENTIMENTS = [
  ['insertEmoticon', 'Great'],
  ['neutral', 'Okay'],
  ['dissatisfied', 'Not so great'],
] as const;

export function ChallengesFeedbackWeeklySnapshot({
  onRequestClose,
}: {
  onRequestClose: () => void;
}) {
  const once = useOnce();
  // Holds one label or null, so two chips cannot be selected together. Null keeps Submit disabled;
  // a choice can be changed but not cleared.
  const [sentiment, setSentiment] = useState<string | null>(null);
  return (
    <Question title="How did you feel this week?" hint="Optional">
      <Row wrap gap={1.5}>
        {SENTIMENTS.map(([icon, label]) => (
          <Chip
            key={label}
            label={label}
            iconLeft={icon}
            isSelected={label === sentiment}
            variant={label === sentiment ? 'primary' : 'secondary'}
            onPress={() => setSentiment(label)}
          />
        ))}
      </Row>
      <Button
        label="Submit"
        isDisabled={!sentiment}
        onPress={() =>
          once(() => sendAnswer(onRequestClose, 'Challenge sentiment submitted', { sentiment }))
        }
      />
    </Question>
  );
}
