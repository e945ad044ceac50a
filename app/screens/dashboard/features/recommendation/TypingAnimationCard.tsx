/*
 * Presents a savings recommendation in three phases: a “creating” message, the text being typed,
 * and an enabled button that leads to the goals. `isCreating` and `isTyped` only ever move
 * forward, so a card that has been revealed does not start over when it is scrolled away and back.
 * With a screen reader, the full text and a working button are there from the start.
 */
import { type Ref, useState } from 'react';
import type { HostInstance } from 'react-native';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Button, Row, Text, useIsScreenReaderEnabled } from '~/component-library';
import { floorByFiftyDollars } from '~/models/dashboard/formatCurrencyForAnnualProjection';
import { navigateToGoalsRoot } from '~/navigation/helpers/goals/goalNavigation';
import { useTimeout } from '~/utilities/react/useTimeout';
import { SparkleIcon } from './SparkleIcon';
import { Typewriter } from './Typewriter';

interface Props {
  text: string;
  isVisible: boolean;
  annualProjectionCents: number;
  ref?: Ref<HostInstance> | undefined;
}

const CREATING_MS = 2000;
const START = 'Start Saving With Goals';

const StaticComponent = ({ text, onButtonPress }: { text: string; onButtonPress: () => void }) => (
  <>
    <Text.ParagraphRegular>{text}</Text.ParagraphRegular>
    <Button label={START} variant="secondary" width="full-width" onPress={onButtonPress} />
  </>
);

export function TypingAnimationCard({ text, isVisible, annualProjectionCents, ref }: Props) {
  const [isCreating, setIsCreating] = useState(true);
  const [isTyped, setIsTyped] = useState(false);
  const isSpoken = useIsScreenReaderEnabled();
  const forecast = {
    annualSavingsForecastFlooredBy50Dollars: floorByFiftyDollars(annualProjectionCents),
  };

  // Leaving the “creating” phase also turns the timeout's delay into null, so the view is tracked
  // once per mounted card. The timeout does not depend on `isSpoken`, so the view is tracked for
  // screen reader users too.
  const reveal = () => {
    setIsCreating(false);
    trackEvent('Financial Goals Smart Recommendation Card Viewed', forecast);
  };
  // The two seconds count only while the card is visible, so that the user does not miss the
  // animation.
  useTimeout(reveal, isVisible && isCreating ? CREATING_MS : null);

  const start = () => {
    void navigateToGoalsRoot('DashboardSmartRecommendation');
    trackEvent('Financial Goals Smart Recommendation Card Tapped', forecast);
  };

  // The button stays disabled until `Typewriter` reports that it is done, which also removes the
  // sparkle at the end of the text.
  const animated = isCreating ? (
    <Row alignItems="center" justifyContent="center" gap={1}>
      <SparkleIcon isVisible={isVisible} />
      <Text.ParagraphRegular>Creating Your Recommendation...</Text.ParagraphRegular>
    </Row>
  ) : (
    <>
      <Row wrap alignItems="center" minHeight={60}>
        <Typewriter text={text} delay={1} onTypingComplete={() => setIsTyped(true)} />
        {!isTyped && <SparkleIcon isVisible={isVisible} />}
      </Row>
      <Button
        label={isTyped ? START : 'Creating Recommendation...'}
        variant="secondary"
        width="full-width"
        isDisabled={!isTyped}
        onPress={start}
      />
    </>
  );

  // `collapsable={false}` keeps Android from flattening the view away, which would leave `ref`
  // without a native view to measure.
  return (
    <Box
      ref={ref}
      collapsable={false}
      minHeight={170}
      ph={3}
      pv={2}
      gap={2}
      justifyContent="center"
    >
      {isSpoken ? <StaticComponent text={text} onButtonPress={start} /> : animated}
    </Box>
  );
}
