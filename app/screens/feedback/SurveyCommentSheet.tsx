/*
 * Shows a sheet with an optional title and subtitle, a field for a reason and a submit button. The
 * comment goes to the parent through `onSubmit`. The field gets the focus after a delay, and the
 * bottom margin grows while the keyboard is visible.
 */
import { useRef } from 'react';
import {
  Box,
  Button,
  Input,
  InputGroup,
  Text,
  useForm,
  useKeyboardVisible,
  usePxToBaseUnits,
  type TextFieldHandle,
} from '~/component-library';
import { useKeyboardHeight } from '~/utilities/react/useKeyboardHeight';
import { useTimeout } from '~/utilities/react/useTimeout';

interface Props {
  title?: string | null | undefined;
  subtitle?: string | null | undefined;
  /** Must close the sheet, which does not close by itself. */
  onSubmit: (comment: string) => unknown;
}

const FIELD_HEIGHT = 96;

/**
 * The delay before the field gets the focus. By then, the sheet has opened, so the keyboard does
 * not disturb its animation.
 */
const FOCUS_AFTER_MS = 500;

export function SurveyCommentSheet({ title, subtitle, onSubmit }: Props) {
  const field = useRef<TextFieldHandle>(null);
  // Converts the height from pixels to the base units that the layout props use, so that it can go
  // into `mb`.
  const keyboard = usePxToBaseUnits()(useKeyboardHeight());
  const isKeyboardVisible = useKeyboardVisible();
  const { formProps, handleSubmit, isSubmitting } = useForm({
    inputs: { comment: Input.Text.config() },
    // `void` drops whatever the parent returns, so the form does not wait for it. A parent that
    // sends the comment has to deal with errors itself.
    onSubmit: ({ comment }) => void onSubmit(comment),
  });

  // The optional call does nothing if the field is not mounted when the time is up.
  useTimeout(() => field.current?.focus(), FOCUS_AFTER_MS);

  // Adds a third of the keyboard's height plus 3 units: a keyboard of 36 units gives a margin of
  // 36 / 3 + 3 = 15. Without a keyboard the margin is 0.
  return (
    <Box ph={3} pv={3} mb={isKeyboardVisible ? keyboard / 3 + 3 : 0} gap={2}>
      {title ? (
        <Text.HeadingXXSmall weight="demibold" accessibilityRole="header">
          {title}
        </Text.HeadingXXSmall>
      ) : null}
      {subtitle ? (
        <Text.ParagraphRegular color="qz-color-text-subtle">{subtitle}</Text.ParagraphRegular>
      ) : null}
      <InputGroup>
        <Input.Text
          formProps={formProps.comment}
          inputRefProp={field}
          placeholder="Enter your reason..."
          accessibilityLabel="Your reason"
          multiline
          minHeight={FIELD_HEIGHT}
        />
      </InputGroup>
      <Button
        label="Submit Feedback"
        isDisabled={isSubmitting}
        onPress={() => void handleSubmit()}
      />
    </Box>
  );
}
