/*
 * Shows a floating button that resets the swipe education, but only if the A/B test is on.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Button } from '~/component-library';
import { useAbTest } from '~/experiments/useAbTest';
import { useResetSwipeEducation } from './useResetSwipeEducation';

export function ResetSwipeEducationButton() {
  const isOn = useAbTest('transactionSwipeQuickEditResetEducationButton');
  const { resetSwipeEducation } = useResetSwipeEducation();
  // Returns after both hooks, because React needs the same hooks to run in each render.
  if (!isOn) return null;
  return (
    <Box position="absolute" right={16} bottom={80} zIndex={2}>
      <Button
        size="medium"
        label="Reset Swipe Education"
        onPress={() => {
          // Not awaited, so the event is tracked even if the reset fails later.
          void resetSwipeEducation();
          trackEvent('Dev Reset Swipe Education');
        }}
      />
    </Box>
  );
}
