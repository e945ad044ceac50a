import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { stepperVariantConfig, type StepperVariant } from './stepperVariantConfig';

interface Props {
  variant?: StepperVariant | undefined;
  totalSteps: number;
  /** The number of steps that the user has reached, including the current one. */
  completedSteps: number;
  accessibilityHint?: string | undefined;
}

function getStepLabel(step: number, completedSteps: number, totalSteps: number) {
  if (step > completedSteps) return undefined;
  const place = `step ${step} of ${totalSteps} total steps`;
  return step === completedSteps ? `You are currently on ${place}` : `Completed ${place}`;
}

/** Shows how far the user is in a flow of several steps. */
export function Stepper({
  variant = 'dataPrimary',
  totalSteps,
  completedSteps,
  accessibilityHint,
}: Props) {
  const colors = stepperVariantConfig[variant];
  const steps = Array.from({ length: totalSteps }, (_, index) => index + 1);
  return (
    <Row flex={1} width="100%" justifyContent="space-between" alignItems="center">
      {steps.map((step) => {
        const label = getStepLabel(step, completedSteps, totalSteps);
        return (
          <Box
            key={step}
            flex={1}
            height={6}
            mr={step < totalSteps ? 1 : 0}
            borderRadius="qz-dimension-border-radius-round"
            backgroundColor={step <= completedSteps ? colors.reached : colors.track}
            accessible={label !== undefined}
            accessibilityLabel={label}
            accessibilityHint={label === undefined ? undefined : accessibilityHint}
          />
        );
      })}
    </Row>
  );
}
