/*
 * Shows Previous and Next buttons, but only while a screen reader is on.
 */
import { Box, Button, Row, useIsScreenReaderEnabled } from '~/component-library';
import type { Moves } from '../StepProps';

/**
 * With onFinish, a Finish button takes the place of Next and onNext goes unused. Otherwise callers
 * can render this without checking for a screen reader themselves.
 */
export function StepNavigation({
  onPrevious,
  onNext,
  onFinish,
}: Moves & { onFinish?: () => void }) {
  if (!useIsScreenReaderEnabled()) return null;
  return (
    <Row gap={2}>
      <Box flex={1}>
        <Button
          variant="secondary"
          label="Previous"
          accessibilityLabel="Previous insight"
          onPress={onPrevious}
        />
      </Box>
      <Box flex={1}>
        {onFinish ? (
          <Button label="Finish" onPress={onFinish} />
        ) : (
          <Button label="Next" accessibilityLabel="Next insight" onPress={onNext} />
        )}
      </Box>
    </Row>
  );
}
