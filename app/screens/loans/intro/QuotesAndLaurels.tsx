/*
 * Stacks the laurels, the quotes and a note about editing on one accent background. It passes no
 * quotes, so the built-in ones appear.
 */
import { Box, Text } from '~/component-library';
import { LoanQuotes } from './LoanQuotes';
import { TrustPilotAndLaurels } from './pictures';

export const QuotesAndLaurels = () => (
  <Box pv={3} backgroundColor="qz-color-fill-accent">
    <Box alignItems="center" mb={2}>
      <TrustPilotAndLaurels />
    </Box>
    <LoanQuotes />
    <Text.CaptionRegular align="center" mh={3} color="qz-color-text-subtle">
      Client reviews may be edited for length and clarity.
    </Text.CaptionRegular>
  </Box>
);
