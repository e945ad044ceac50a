/*
 * Asks how the user usually pays their credit cards and saves the answer as a payment preference.
 * Choosing a row only changes local state, and "Continue" sends the choice and moves on to the
 * confirmation once the request has succeeded.
 */
import { useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Button, CardSelectable, CardText } from '~/component-library';
import { handleMutationError } from '~/graphql/handleMutationError';
import { setCreditCardPaymentPreference } from '~/mutations/recurring/setCreditCardPaymentPreference';
import { logger } from '~/utilities/logger/logger';
import { useBusy } from '~/utilities/react/useBusy';
import { EnrollmentStep } from './EnrollmentStep';
import { useViewEvent } from './useViewEvent';

/**
 * "minimum" and "depends" save the same payment type. Only the `id`, which goes into the tracked
 * event, tells them apart.
 */
const METHODS = [
  { id: 'minimum', label: 'I pay the minimum amount due', paymentType: 'MINIMUM_DUE' },
  { id: 'full', label: 'I pay the full balance', paymentType: 'FULL_BALANCE' },
  { id: 'statement', label: 'I pay the statement balance', paymentType: 'STATEMENT_BALANCE' },
  { id: 'depends', label: 'It depends for each card', paymentType: 'MINIMUM_DUE' },
] as const;

export function HowDoYouPayScreen({
  navigateToConfirmation,
}: {
  navigateToConfirmation: () => void;
}) {
  useViewEvent('How Do You Pay');
  // Stays undefined until the user picks a row, which keeps "Continue" disabled. It holds the
  // entry of `METHODS` itself, so the rows can find the selected one by identity.
  const [chosen, setChosen] = useState<(typeof METHODS)[number]>();
  const [isSaving, run] = useBusy();

  const save = async (): Promise<void> => {
    // Also narrows the type for the lines below.
    if (!chosen) return;
    // Tracked before the request, so the event counts attempts: a failed save followed by a second
    // press tracks it twice.
    trackEvent('Credit Cards Enrollment Flow Payment Method Selected', { method: chosen.id });
    try {
      await setCreditCardPaymentPreference({ paymentType: chosen.paymentType });
      navigateToConfirmation();
    } catch (error) {
      // After a failure, the screen and the choice stay as they are, so the user can try again.
      logger.error('Failed to complete credit card payment setup', { error });
      handleMutationError(error);
    }
  };

  return (
    <EnrollmentStep
      heading="How do you usually pay your credit cards?"
      footer={
        <Button
          label="Continue"
          width="full-width"
          isDisabled={!chosen}
          isLoading={isSaving}
          onPress={() => void run(save)}
        />
      }
    >
      <Box gap={1.5} accessibilityRole="radiogroup">
        {METHODS.map((method) => (
          <CardSelectable
            key={method.id}
            control="radio"
            text={<CardText headline={method.label} />}
            formProps={{ selected: method === chosen, onPress: () => setChosen(method) }}
          />
        ))}
      </Box>
    </EnrollmentStep>
  );
}
