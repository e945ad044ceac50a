/*
 * Shows an alert with a title, one text block per paragraph and a Close button.
 */
import { Box, Text } from '~/component-library';
import { showAlert } from '~/navigation/helpers/showAlert';

/**
 * Each text serves as its own React key, so the paragraphs must differ from one another.
 */
export const showDisclosure = (title: string, paragraphs: string[]): void =>
  void showAlert({
    title,
    message: (
      <Box mt={1} gap={2}>
        {paragraphs.map((text) => (
          <Text.ParagraphRegular key={text} color="qz-color-text-subtle">
            {text}
          </Text.ParagraphRegular>
        ))}
      </Box>
    ),
    buttons: [{ text: 'Close', variant: 'primary', closeOnPress: true }],
  });
