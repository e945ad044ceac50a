import type { DateTime } from 'luxon';
import { formatEnglish } from '~/utilities/dates/formatEnglish';
import { Icon } from '../icons/Icon';
import { Pressable } from '../pressable/Pressable';
import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { Text } from '../text/Text';

interface Props {
  dateTime: DateTime;
  setShowMonthYearPicker: (isShown: boolean) => void;
}

const HIT_SLOP = { top: 4, bottom: 4, left: 0, right: 0 };

// Limits the text size, because the longest month name must fit between the arrows.
const MAX_SCALE = 1.5;

/** The displayed month. Pressing it opens the picker for another month and year. */
export const CalendarHeader = ({ dateTime, setShowMonthYearPicker }: Props) => (
  <Pressable flexShrink={1} hitSlop={HIT_SLOP} onPress={() => setShowMonthYearPicker(true)}>
    <Row
      b={1}
      borderColor="qz-color-border-default"
      borderRadius={8}
      ph={1}
      alignItems="center"
      justifyContent="center"
    >
      <Box flexShrink={1}>
        <Text.HeadingXXSmall mv={1} ml={2} mr={1} maxFontSizeMultiplier={MAX_SCALE}>
          {formatEnglish(dateTime, 'MMMM yyyy')}
        </Text.HeadingXXSmall>
      </Box>
      <Icon name="unfoldMore" mr={1} />
    </Row>
  </Pressable>
);
