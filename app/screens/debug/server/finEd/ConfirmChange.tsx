/*
 * Shared body of the dialogs that confirm a change to financial education data. It shows a
 * warning, the caller's texts and optional fields, then runs `onConfirm` and, once that has
 * succeeded, closes and shows a success toast. The caller supplies the change and the way to
 * close, while this component handles the busy state and errors.
 */
import type { ReactNode } from 'react';
import { BannerInline, Box, Button, Text, Toast } from '~/component-library';
import { handleMutationError } from '~/graphql/handleMutationError';
import { useBusy } from '~/utilities/react/useBusy';

interface Props {
  heading: string;
  /**
   * Each text is also its React key, so the texts must differ from one another.
   */
  paragraphs: string[];
  children?: ReactNode;
  confirmLabel: string;
  /** If `onConfirm` fails, the confirmation stays open with the typed values. */
  onConfirm: () => unknown;
  success: string;
  onClose: () => void;
}

export function ConfirmChange(props: Props) {
  const { heading, paragraphs, children, confirmLabel, onConfirm, success, onClose } = props;
  const [isBusy, run] = useBusy();
  const confirm = async () => {
    // Accepts a plain value as well as a promise. A throw or a rejection skips the two lines below
    // and reaches `handleMutationError` through the `catch` on the button.
    await onConfirm();
    onClose();
    Toast.show({ variant: 'success', description: success });
  };

  return (
    <Box p={1} gap={2}>
      <BannerInline
        variant="metricWarning"
        body="Confirming will result in permanent production data change"
      />
      <Text.HeadingSmall accessibilityRole="header">{heading}</Text.HeadingSmall>
      {paragraphs.map((text) => (
        <Text.ParagraphRegular key={text} color="qz-color-text-subtle">
          {text}
        </Text.ParagraphRegular>
      ))}
      {children}
      <Button
        label={confirmLabel}
        variant="warning"
        isLoading={isBusy}
        onPress={() => void run(confirm).catch(handleMutationError)}
      />
      <Button label="Cancel" variant="secondary" onPress={onClose} />
    </Box>
  );
}
