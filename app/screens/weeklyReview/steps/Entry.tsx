/*
 * Opens the review with a title and the long form of the week range, which a tap on the right zone
 * leaves for the next step.
 */
import { Box, Button, ScreenTitle, useIsScreenReaderEnabled } from '~/component-library';
import { formatWeekRange } from '~/models/chart/formatWeekRange';
import { TapZoneWrapper } from '../frame/TapZoneWrapper';
import type { StepProps } from '../StepProps';

export function Entry({ startDate, onPrevious, onNext }: StepProps) {
  // The tap zones are absent while a screen reader is on, so the Start button is then the way
  // forward.
  const hasButton = useIsScreenReaderEnabled();
  return (
    <>
      <TapZoneWrapper onPrevious={onPrevious} onNext={onNext}>
        <Box flex={1} pb={32} justifyContent="center">
          <ScreenTitle
            mh={3}
            align="center"
            title="Your weekly review"
            description={formatWeekRange(startDate, 'long').weekRange}
          />
        </Box>
      </TapZoneWrapper>
      {hasButton && (
        <Box p={3}>
          <Button label="Start" accessibilityLabel="Start weekly review" onPress={onNext} />
        </Box>
      )}
    </>
  );
}
