/*
 * Lets the user pick one of two ways to start saving. Pressing a card only stores its key as the
 * choice; the footer button then calls the callback for that choice. The remaining props go to the
 * layout unchanged.
 */
import { useState } from 'react';
import { Box, CardSelectable, Pictogram, Row, Text } from '~/component-library';
import { FooterButton } from '~/components/goals/layout/FooterButton';
import { PrimaryLayout } from '~/components/goals/layout/PrimaryLayout';
import type { StepControls } from '~/components/goals/layout/StepHeader';
import { NotebookPictogram, SavePiggyBankPictogram } from '~/components/pictures/savingsPictograms';
import { getSavingsCreationHeaderTitle } from '../getSavingsCreationHeaderTitle';

export interface JourneyPaths {
  onPersonalizedPath: () => void;
  onAutomaticSavingsPath: () => void;
}

/**
 * The constant assertion keeps the keys as literals, from which the type of the choice is derived.
 * The footer button tests for "personalized" alone, so a third journey added here would lead to
 * the automatic path until that condition is extended.
 */
const JOURNEYS = [
  {
    key: 'personalized',
    title: 'Personalized path',
    text: 'Name your goal and set the amount you want to save.',
    picture: <NotebookPictogram />,
    pictureLabel: 'Illustration of a notebook with a pencil',
  },
  {
    key: 'automatic',
    title: 'Automatic savings path',
    text: 'Our Smart Savings algorithm does all the work for you.',
    picture: <SavePiggyBankPictogram />,
    pictureLabel: 'Illustration of a piggy bank',
  },
] as const;

export function ChooseYourJourney({
  onPersonalizedPath,
  onAutomaticSavingsPath,
  ...controls
}: JourneyPaths & StepControls) {
  // Starts undefined, with no card selected. The button is disabled in that state, and it has to
  // be, because an empty choice would otherwise fall through to onAutomaticSavingsPath.
  const [choice, setChoice] = useState<(typeof JOURNEYS)[number]['key']>();
  // Each card's variant and selected state come from comparing its key with the choice, so at most
  // one card is selected.
  return (
    <PrimaryLayout
      {...controls}
      headerTitle={getSavingsCreationHeaderTitle('Goals', 0)}
      title="Choose your journey"
      subtitle="Every saver's journey looks a little different—choose the route that fits how you like to save."
      footer={
        <FooterButton
          label="Continue"
          isDisabled={!choice}
          onPress={choice === 'personalized' ? onPersonalizedPath : onAutomaticSavingsPath}
        />
      }
    >
      <Box gap={3}>
        {JOURNEYS.map(({ key, title, text, picture, pictureLabel }) => (
          <CardSelectable
            key={key}
            control="none"
            cardContent="slot"
            variant={key === choice ? 'primary' : 'secondary'}
            formProps={{ selected: key === choice, onPress: () => setChoice(key) }}
          >
            <Row p={2.5} gap={2} alignItems="center">
              <Box flex={1} gap={0.5}>
                <Text.LabelLarge>{title}</Text.LabelLarge>
                <Text.ParagraphRegular color="qz-color-text-subtle">{text}</Text.ParagraphRegular>
              </Box>
              <Pictogram size={70} isCustomPicto={picture} accessibilityLabel={pictureLabel} />
            </Row>
          </CardSelectable>
        ))}
      </Box>
    </PrimaryLayout>
  );
}
