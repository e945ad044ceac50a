import { Box, type ColorName, HeaderTitle } from '~/component-library';

interface Props {
  title: string;
  color?: ColorName | undefined;
}

/** A title for `HomeScreenPseudoHeader` that takes all that single buttons leave, not just half. */
export const LongHeaderTitle = ({ title, color }: Props) => (
  <Box flexShrink={1}>
    <HeaderTitle visible title={title} color={color} />
  </Box>
);
