/*
 * Lays out one step of the review: a label and week range, a heading, the step's content, a
 * description, and then feedback and navigation. Content, description and footer fade in one after
 * another, at 0, 200 and 300 ms. The tap zones wrap only the upper part, so they don't cover the
 * feedback buttons. It also reports a view event for the step.
 */
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Row, ScrollBoxIfNeeded, Text, useReducedMotion } from '~/component-library';
import { formatWeekRange } from '~/models/chart/formatWeekRange';
import type { StepFrame } from '../StepProps';
import { FeedbackButtons } from './FeedbackButtons';
import { StaggeredFadeIn } from './StaggeredFadeIn';
import { StepNavigation } from './StepNavigation';
import { TapZoneWrapper } from './TapZoneWrapper';

interface Props extends StepFrame {
  topLabel?: string;
  heading: string;
  content: ReactNode;
  description: string;
  screenName: string;
  /**
   * This value and screenContext go only into the view event and are not displayed.
   */
  screenData: string | number | undefined;
  screenContext: string | number | string[] | number[] | undefined;
}

/**
 * Lets the content grow to the full height of the scroll area, so that the tap zones also cover
 * the free space below a short step.
 */
const FILLING = { flexGrow: 1 };

export function AnimatedScreenTemplate(props: Props) {
  const {
    topLabel = 'Spending',
    heading,
    content,
    description,
    screenName,
    onPrevious,
    onNext,
  } = props;
  // Going back shows the step at once, as does the reduced motion setting.
  const animate = !useReducedMotion() && props.direction === 'forward';
  const { weekRange, weekRangeAccessibilityLabel } = formatWeekRange(props.startDate);

  const viewed = { screen: screenName, data: props.screenData, context: props.screenContext };
  // The viewed object is new on each render, so it can't be a dependency itself. Its JSON text
  // changes only with its values, so a plain re-render sends no second event, but new data for the
  // same screen does.
  const viewedKey = JSON.stringify(viewed);
  // Reads the latest values when the effect runs, without being a dependency of it.
  const report = useEffectEvent(() => trackEvent('Weekly Replay Screen Viewed', viewed));
  useEffect(() => report(), [viewedKey]);

  return (
    <ScrollBoxIfNeeded flex={1} flexGrow={1} contentContainerStyle={FILLING}>
      <TapZoneWrapper onPrevious={onPrevious} onNext={onNext}>
        <Box mh={3} mt={2} gap={3}>
          <Box gap={1.5}>
            <Row justifyContent="space-between">
              <Text.Tracked color="qz-color-text-subtle">{topLabel}</Text.Tracked>
              <Text.Tracked
                color="qz-color-text-subtle"
                accessibilityLabel={weekRangeAccessibilityLabel}
              >
                {weekRange}
              </Text.Tracked>
            </Row>
            <Text.HeadingRegular accessibilityRole="header">{heading}</Text.HeadingRegular>
          </Box>
          <StaggeredFadeIn delay={0} animate={animate}>
            {content}
          </StaggeredFadeIn>
          <StaggeredFadeIn delay={200} animate={animate}>
            <Text.ParagraphLarge color="qz-color-text-subtle">{description}</Text.ParagraphLarge>
          </StaggeredFadeIn>
        </Box>
      </TapZoneWrapper>
      <StaggeredFadeIn delay={300} animate={animate}>
        <Box p={3} gap={2}>
          <FeedbackButtons screenName={screenName} />
          <StepNavigation onPrevious={onPrevious} onNext={onNext} />
        </Box>
      </StaggeredFadeIn>
    </ScrollBoxIfNeeded>
  );
}
