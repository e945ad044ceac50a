import { Box, Text } from '~/component-library';
import { useOnce } from '~/utilities/react/useOnce';

export interface Closable {
  onRequestClose: () => void;
}

export const LINK_DESCRIPTION = {
  text: 'Link your account with your credentials and get automatic updates.',
  numberOfLines: 3,
};

/**
 * Makes the press handlers for a sheet that accepts only one choice. The first press runs its
 * action and closes the sheet. Further presses do nothing.
 */
export function useChoice(onRequestClose: () => void) {
  const once = useOnce();
  return (action: () => void) => () =>
    once(() => {
      action();
      onRequestClose();
    });
}

export const SheetWords = ({ heading, paragraph }: { heading: string; paragraph: string }) => (
  <Box ph={3} pv={2} gap={1}>
    <Text.HeadingSmall accessibilityRole="header">{heading}</Text.HeadingSmall>
    <Text.ParagraphRegular color="qz-color-text-subtle">{paragraph}</Text.ParagraphRegular>
  </Box>
);
