/*
 * Collects the free text behind the survey's "Other" answer and hands it to the caller. Pressing
 * the button runs the form's submit handler, which passes the feedback on and then asks for the
 * sheet to be closed. A ref lets the delayed callback focus the input.
 */
import { useRef } from 'react';
import { Box, Button, Input, Text, useForm, type TextFieldHandle } from '~/component-library';
import { useTimeout } from '~/utilities/react/useTimeout';

interface Props {
  onSubmit: (feedback: string) => void;
  onRequestClose: () => void;
}

/**
 * The delay in ms before the field gets the focus. By then, the sheet has opened, so the keyboard
 * does not disturb its animation.
 */
const FOCUS_DELAY = 500;

export function DeleteGoalSurveyOtherSheet({ onSubmit, onRequestClose }: Props) {
  const field = useRef<TextFieldHandle>(null);
  const { formProps, handleSubmit, isSubmitting } = useForm({
    inputs: { feedback: Input.Text.config() },
    onSubmit: ({ feedback }) => {
      // The feedback is handed over before the close request, and closing does not wait for
      // whatever the caller starts with it.
      onSubmit(feedback);
      onRequestClose();
    },
  });

  useTimeout(() => field.current?.focus(), FOCUS_DELAY);

  return (
    <Box ph={3} pb={3} gap={2}>
      <Text.ParagraphLarge color="qz-color-text-subtle">
        Please write your reason below. This will help us improve our product in the future.
      </Text.ParagraphLarge>
      <Input.Text
        inputRefProp={field}
        formProps={formProps.feedback}
        multiline
        minHeight={80}
        scrollEnabled={false}
        accessibilityLabel="Your reason"
        placeholder="Enter your reason..."
      />
      <Button label="Continue" isDisabled={isSubmitting} onPress={() => void handleSubmit()} />
    </Box>
  );
}
