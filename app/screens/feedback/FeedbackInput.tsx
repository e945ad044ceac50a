/*
 * Provides the text field and submit button for written feedback, leaving the sending to the
 * parent. `useForm` holds the text, checks that it is present and passes it to `onSubmit`.
 */
import { Box, Button, Input, Row, useForm } from '~/component-library';

interface Props {
  placeholder: string;
  /** Sends the message. The field keeps its text, so the user can try again after an error. */
  onSubmit: (message: string) => Promise<void>;
}

export function FeedbackInput({ placeholder, onSubmit }: Props) {
  const { formProps, handleSubmit, isSubmitting } = useForm({
    inputs: { feedback: Input.Text.config({ required: 'Feedback is required' }) },
    // Returns the parent's promise, so that the form can wait for the request. Dropping it would
    // hide from the form how long the sending takes.
    onSubmit: ({ feedback }) => onSubmit(feedback),
  });

  return (
    <Box ph={3} pb={3} gap={2}>
      <Input.Text
        label="Feedback"
        formProps={formProps.feedback}
        placeholder={placeholder}
        autoFocus
        multiline
        minHeight={120}
        scrollEnabled={false}
      />
      <Row>
        <Button
          label="Submit feedback"
          width="auto"
          isDisabled={isSubmitting}
          onPress={() => void handleSubmit()}
        />
      </Row>
    </Box>
  );
}
