import { Box, Text } from '~/component-library';
import { useOnce } from '~/utilities/react/useOnce';

export interface Closable {
  onRequestClose: () => void;
}

export const LINK_DESCRIPTION = {
  text: 'Link your account with your credentials and get automatic updates.',
  numberOfLines: 3,
};

/** Each choice runs its action and then closes the sheet; a second press finds it spent. */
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
