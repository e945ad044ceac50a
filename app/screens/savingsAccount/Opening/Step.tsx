/*
 * Gives the onboarding steps a common frame: a progress bar in the header, the step's content, and
 * a button in the footer with an optional note above it.
 */
import type { ReactNode } from 'react';
import { FooterButton } from '~/components/goals/layout/FooterButton';
import { PrimaryLayout } from '~/components/goals/layout/PrimaryLayout';
import { WorkflowProgressBar } from '~/components/goals/layout/WorkflowProgressBar';

/**
 * What the flow supplies to a step. Screens spread these props into `Step` and usually replace
 * `onContinue` with their own submit handler.
 */
export interface StepProps {
  progress: number;
  onBackButtonPress?: (() => void) | undefined;
  onCloseButtonPress: () => void;
  onContinue: () => void;
}

interface Props extends StepProps {
  title: string;
  subtitle: string;
  buttonLabel?: string;
  isDisabled?: boolean;
  isLoading?: boolean;
  /** Shown above the button. */
  note?: ReactNode;
  children: ReactNode;
}

/**
 * Props not named here, such as the title, the children and the back and close handlers, pass
 * straight to `PrimaryLayout`.
 */
export const Step = ({
  progress,
  onContinue,
  buttonLabel = 'Continue',
  isDisabled = false,
  isLoading = false,
  note,
  ...layout
}: Props) => (
  <PrimaryLayout
    {...layout}
    headerTitle={<WorkflowProgressBar progress={progress} />}
    footer={
      <>
        {note}
        <FooterButton
          label={buttonLabel}
          isDisabled={isDisabled}
          isLoading={isLoading}
          onPress={() => onContinue()}
        />
      </>
    }
  />
);
