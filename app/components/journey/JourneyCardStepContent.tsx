/*
 * Shows the steps of a level with the actions that concern the whole level: a button for all
 * offers and a link to skip.
 */
import { Box, Button, Link } from '~/component-library';
import { useJourneyStepNavigation } from './journeySteps';
import type { StepItem } from './useGetJourneyCardSteps';
import { VerticalProgressLine } from './VerticalProgressLine';

interface Props {
  steps: readonly StepItem[];
  onSkipPress: () => void;
  canSkip: boolean;
}

/**
 * The offers button needs a `partner_offers` step with a nonempty `offerLink`; the step alone
 * isn't enough. The button passes the step's id to `navigateToStep`, not the link.
 */
export function JourneyCardStepContent({ steps, onSkipPress, canSkip }: Props) {
  const { navigateToStep } = useJourneyStepNavigation();
  return (
    <Box ph={3} pb={3}>
      <VerticalProgressLine steps={steps} />
      {steps.some(({ id, offerLink }) => id === 'partner_offers' && offerLink) && (
        <Button
          label="See all savings offers"
          variant="secondary"
          size="medium"
          width="full-width"
          mb={2}
          onPress={() => navigateToStep('partner_offers')}
        />
      )}
      {canSkip && (
        <Box alignItems="center">
          <Link label="Skip for now" onPress={onSkipPress} />
        </Box>
      )}
    </Box>
  );
}
