/*
 * Collects the reasons why the user disliked a challenge. Each chip toggles its own flag in
 * chosen, and Submit passes the whole record to sendAnswer as part of the event.
 */
import { useState } from 'react';
import { Button, Chip, Row } from '~/component-library';
import { useOnce } from '~/utilities/react/useOnce';
import { Question } from './Question';
import { sendAnswer } from './sendAnswer';

const REASONS = [
  'It was too hard',
  'I lost interest',
  'It was too long',
  'It was too short',
  'I wasn’t feeling 100%',
  'I didn’t like it',
];

export function ChallengesFeedbackWhyNot({ onRequestClose }: { onRequestClose: () => void }) {
  const once = useOnce();
  // Every reason starts as false, so the event also carries the reasons that were not selected.
  // The texts serve as keys of the record, so rewording one changes what is tracked.
  const [chosen, setChosen] = useState(() =>
    Object.fromEntries(REASONS.map((reason) => [reason, false])),
  );
  return (
    <Question title="Why not?" hint="Tell us what went wrong. Select all that apply.">
      <Row wrap gap={1.5}>
        {REASONS.map((reason) => (
          <Chip
            key={reason}
            label={reason}
            isSelected={chosen[reason]}
            variant={chosen[reason] ? 'primary' : 'secondary'}
            onPress={() => setChosen((before) => ({ ...before, [reason]: !before[reason] }))}
          />
        ))}
      </Row>
      <Button
        label="Submit"
        isDisabled={!Object.values(chosen).includes(true)}
        onPress={() => once(() => sendAnswer(onRequestClose, 'Challenge Disliked Reasons', chosen))}
      />
    </Question>
  );
}
