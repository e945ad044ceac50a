/*
 * Asks whether the bank granted the refund and stores the answer for all the fees that the
 * question covers. The fees come from `useRefundableFees`, but a local copy outlives changes in
 * that list. Pressing an answer runs the mutation, and `onSuccess` is called only when the
 * mutation returns data.
 */
import { useState } from 'react';
import { Box, Button, ScreenTitle, Toast } from '~/component-library';
import { markFeesRefunded } from '~/mutations/feeRefunds/markFeesRefunded';
import { useBusy } from '~/utilities/react/useBusy';
import type { FeeRefundProps } from './NoFeesError';
import { useRefundableFees } from './useRefundableFees';

const ANSWERS = [
  { success: true, label: 'Yes, I got a refund!' },
  { success: false, label: 'No, they did not refund me' },
];

export function RefundDone({ institutionId, onSuccess: onDone }: FeeRefundProps) {
  const { fees } = useRefundableFees(institutionId);
  // Keeps the fees, so that the user can try again. After a lost response, the service may no longer
  // list these fees.
  const [asked, setAsked] = useState(fees);
  // Setting state during render is fine here because the condition turns false right after. If the
  // list goes from 0 to 2 fees, the 2 are copied; if a later load returns 0, `asked` still holds
  // the 2.
  if (asked.length === 0 && fees.length > 0) setAsked(fees);
  const [isBusy, run] = useBusy();
  // Tells which answer was pressed, so that only its button shows the spinner while the other one
  // is disabled.
  const [pressed, setPressed] = useState<boolean>();

  const answer = async (success: boolean): Promise<void> => {
    setPressed(success);
    try {
      const { data } = await markFeesRefunded({
        transactionIds: asked.map(({ id }) => id),
        success,
      });
      // Without data the screen stays open, and the buttons can be pressed again once `run` has
      // ended.
      if (data) onDone();
    } catch {
      Toast.show({
        variant: 'warning',
        description: 'We couldn’t save your answer. Please try again.',
      });
    }
  };

  return (
    <Box flex={1} ph={3} pb={12} gap={2} justifyContent="center">
      <ScreenTitle
        mb={2}
        title="Were you able to get a refund?"
        description="As a reminder, if your request is approved, it may take 1-2 weeks for the refund to show in your account."
      />
      {ANSWERS.map(({ success, label }) => (
        <Button
          key={label}
          variant="secondary"
          label={label}
          isLoading={isBusy && pressed === success}
          isDisabled={isBusy && pressed !== success}
          onPress={() => void run(() => answer(success))}
        />
      ))}
      <Button variant="secondary" label="I didn’t call yet" isDisabled={isBusy} onPress={onDone} />
    </Box>
  );
}
