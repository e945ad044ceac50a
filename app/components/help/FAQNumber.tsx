import { Box, Text } from '~/component-library';

/** A disc with the number of a question or a step. */
export const FAQNumber = ({ number }: { number: number }) => (
  <Box
    width={24}
    height={24}
    alignItems="center"
    justifyContent="center"
    borderRadius="qz-dimension-border-radius-round"
    backgroundColor="qz-color-fill-iconContainer"
  >
    <Text.CaptionRegular weight="medium">{number}</Text.CaptionRegular>
  </Box>
);
