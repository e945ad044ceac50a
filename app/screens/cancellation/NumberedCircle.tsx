import { Box, Text } from '~/component-library';

export const NumberedCircle = ({ number }: { number: number }) => (
  <Box
    width={24}
    height={24}
    alignItems="center"
    justifyContent="center"
    borderRadius="qz-dimension-border-radius-round"
    backgroundColor="qz-color-fill-bold"
  >
    <Text.LabelSmall color="qz-color-text-inverse">{number}</Text.LabelSmall>
  </Box>
);
