import { useRef } from 'react';
import { Box, Button, Input, Text, useForm, type TextFieldHandle } from '~/component-library';
import { useTimeout } from '~/utilities/react/useTimeout';

interface Props {
  onSubmit: (feedback: string) => void;
  onRequestClose: () => void;
}

/**
 * In ms. The field gets the focus after this delay, because the sheet has finished opening by then.
 */
const FOCUS_DELAY = 500;

export function DeleteGoalSurveyOtherSheet({ onSubmit, onRequestClose }: Props) {
  const field = useRef<TextFieldHandle>(null);
  const { formProps, handleSubmit, isSubmitting } = useForm({
    inputs: { feedback: Input.Text.config() },
    onSubmit: ({ feedback }) => {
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
