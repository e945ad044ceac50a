/*
 * Asks for the reason behind a score and sends both in one request. The score comes from the
 * parent, and `onContinue` follows only after a successful request, so a failure leaves the form
 * and its text in place.
 */
import { Box, Button, Input, Text, useForm } from '~/component-library';
import { submitNpsResponse } from '~/mutations/feedback/submitNpsResponse';
import { useWhileMounted } from '~/utilities/react/useWhileMounted';
import { sendOrAlert } from '../sendOrAlert';

export function NpsQualitativeInput({
  score,
  onContinue,
}: {
  score: number;
  onContinue: () => void;
}) {
  // The request may end after the user has left the form, so moving on is tied to the form still
  // being mounted.
  const goOn = useWhileMounted(onContinue);
  // The field has no `required` rule, unlike the one in `FeedbackInput`, so the score can be sent
  // without a reason.
  const { formProps, handleSubmit, isSubmitting } = useForm({
    inputs: { comment: Input.Text.config() },
    async onSubmit({ comment }) {
      // Spaces around the comment are removed, so " Fewer fees " is sent as "Fewer fees".
      const input = { score, comment: comment.trim(), product: 'velmor_money' } as const;
      if (await sendOrAlert('SubmitNpsResponse', input, submitNpsResponse)) goOn();
    },
  });
  return (
    <Box p={3} gap={3}>
      <Text.HeadingXXSmall align="center" accessibilityRole="header">
        Could you share the primary reason for your rating?
      </Text.HeadingXXSmall>
      <Input.Text
        formProps={formProps.comment}
        placeholder="Enter your feedback here"
        accessibilityLabel="Your reason"
        multiline
        minHeight={100}
      />
      <Button
        label="Continue"
        variant="secondary"
        isLoading={isSubmitting}
        onPress={() => void handleSubmit()}
      />
    </Box>
  );
}
