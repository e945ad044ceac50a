import { Box, type ColorName, HeaderTitle, useMediaQueries } from '~/component-library';

interface Props {
  title: string;
  color?: ColorName | undefined;
}

/** What a single button takes at an end of the header, in px. */
const BUTTON_WIDTH = 60;

/** A title for `HomeScreenPseudoHeader` that takes all that single buttons leave, not just half. */
export const LongHeaderTitle = ({ title, color }: Props) => (
  <Box maxWidth={useMediaQueries().screenWidth - 2 * BUTTON_WIDTH}>
    <HeaderTitle visible title={title} color={color} />
  </Box>
);
