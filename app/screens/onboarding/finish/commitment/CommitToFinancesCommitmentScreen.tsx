/*
 * Asks how often the user will check in and shows a matching number of people at the campfire. A
 * tap on an option changes the local state, which updates both the radio cards and the scene.
 * Nothing is stored until the footer button is pressed.
 */
import { useState } from 'react';
import {
  Box,
  CardSelectable,
  ScreenTitle,
  ScrollBoxWithFooter_Deprecated,
  Text,
} from '~/component-library';
import { OnboardingFooterButton } from '~/components/onboarding/OnboardingFooterButton';
import { setCommitment } from '~/state/slices/commitment/setCommitment';
import { CampfireScene, type Figure } from './CampfireScene';

/**
 * Each key is the visible option, the stored commitment and the `cadence` passed on, so renaming
 * one changes all three. Key order is display order. Going from “Every Day” to “Twice A Week”
 * leaves three of the five people.
 */
const COMPANY: Record<string, Figure[]> = {
  'Every Day': ['leftWoman', 'guitarBoi', 'centralMan', 'sausageGuy', 'dogWoman'],
  'Twice A Week': ['guitarBoi', 'centralMan', 'sausageGuy'],
  'Once A Week': ['centralMan'],
};

interface Props {
  onContinue: (params: { cadence: string }) => void;
}

export function CommitToFinancesCommitmentScreen({ onContinue }: Props) {
  // Must match a key of `COMPANY`, or no option starts out selected.
  const [cadence, setCadence] = useState('Every Day');
  const commit = () => {
    setCommitment(cadence);
    onContinue({ cadence });
  };
  return (
    <ScrollBoxWithFooter_Deprecated
      footer={<OnboardingFooterButton label="Continue" onPress={commit} />}
    >
      <ScreenTitle ph={3} pb={1} title="How often will you check in on your finances?" />
      <CampfireScene figures={COMPANY[cadence] ?? []} />
      <Box ph={3} pv={2} gap={1.5}>
        {Object.keys(COMPANY).map((option) => (
          <CardSelectable
            key={option}
            variant="secondary"
            control="radio"
            cardContent="textAndSlot"
            text={
              <Text.ParagraphLarge p={2} weight="medium">
                {option}
              </Text.ParagraphLarge>
            }
            formProps={{
              selected: option === cadence,
              onPress: () => setCadence(option),
              accessibilityLabel: option,
            }}
          />
        ))}
      </Box>
    </ScrollBoxWithFooter_Deprecated>
  );
}
