/*
 * Lays out the bottom of a setup screen: optional extra content, the full-width continue button
 * and a feedback link for the named screen.
 */
import type { ReactNode } from 'react';
import { Box, Button } from '~/component-library';
import type { DebtPaydownScreenName } from '~/models/debtPaydown/setUpNames';
import { DebtPaydownFeedbackCTA } from '../shared/DebtPaydownFeedbackCTA';

export interface SetUpFooterProps {
  continueLabel?: string;
  /**
   * Separate from `disableContinue`: the goals screen sets this while a plan is being saved, and
   * the other while minimum payments are still loading.
   */
  isSubmitting?: boolean;
  disableContinue?: boolean;
  onContinue: () => void;
  debtPaydownScreenName: DebtPaydownScreenName;
  /** Shown above the button. */
  footer?: ReactNode;
}

export const SetUpFooter = ({
  continueLabel = 'Continue',
  isSubmitting,
  disableContinue,
  onContinue,
  debtPaydownScreenName,
  footer,
}: SetUpFooterProps) => (
  <Box ph={3} pt={2}>
    {footer && <Box mb={1.5}>{footer}</Box>}
    <Button
      label={continueLabel}
      width="full-width"
      isLoading={isSubmitting}
      isDisabled={disableContinue}
      onPress={onContinue}
    />
    <DebtPaydownFeedbackCTA screenName={debtPaydownScreenName} />
  </Box>
);
