/*
 * Greets a returning user with a picture, a headline and some praise, and a button that asks the
 * caller to close the pop-up. The start date decides between a fixed text for the first day and a
 * random one from a list, and the name is worked into some of the headlines.
 */
import { DateTime } from 'luxon';
import { useState } from 'react';
import { getNames } from '~/analytics/getNames';
import { Box, Button, Pictogram, type PictogramName, Text } from '~/component-library';

interface Copy {
  picture: PictogramName;
  /** `address` contains a comma and the user's first name, for example “, Ann”, or is empty. */
  header: (address: string) => string;
  text: string;
}

/**
 * Its headline takes no address, so the user's name has no effect on the first day.
 */
const FIRST_DAY: Copy = {
  picture: 'dancer',
  header: () => 'Look at you go!',
  text: 'Way to stick with your commitment. Nice work on dedicating yourself to financial health.',
};

const LATER: Copy[] = [
  {
    picture: 'dancer2',
    header: (address) => `Hey again${address}!`,
    text: 'Wow, back again already?! You’re awesome. Keep up the good work.',
  },
  {
    picture: 'dancer3',
    header: (address) => `It’s so nice to see you again${address}.`,
    text: 'Look at that follow through! You’re doing awesome at sticking to your commitments.',
  },
  {
    picture: 'dancer4',
    header: () => 'Back again already? Heck yeah.',
    text: 'We’re so happy you’re here. You’re well on your way to improving your financial life.',
  },
];

/**
 * The first day lasts until the same clock time on the next day, not until midnight: a start at
 * 18:00 still counts at 17:00 the day after. A missing start date leads to one of the later texts.
 */
function chooseCopy(startDate: string | undefined): Copy {
  const isFirstDay = startDate && DateTime.fromISO(startDate).plus({ days: 1 }) > DateTime.local();
  // `Math.random()` stays below 1, so with three entries the index is 0, 1 or 2 and the `!` holds.
  return isFirstDay ? FIRST_DAY : LATER[Math.floor(Math.random() * LATER.length)]!;
}

interface Props {
  startDate?: string | undefined;
  name?: string | undefined;
  onRequestClose: () => void;
}

export function CommitmentModal({ startDate, name, onRequestClose }: Props) {
  // The initializer runs once per mount. Choosing during each render could swap the text while the
  // user is reading it.
  const [{ picture, header, text }] = useState(() => chooseCopy(startDate));
  // An empty first name stays empty in the `&&` below, so the headline becomes "Hey again!"
  // without a stray comma.
  const { firstName } = getNames(name ?? '');
  return (
    <Box
      alignItems="center"
      gap={1}
      p={1}
      color="qz-color-fill-default"
      borderRadius="qz-dimension-border-radius-large"
    >
      <Pictogram name={picture} size={144} />
      <Text.HeadingSmall align="center" accessibilityRole="header" mt={1}>
        {header(firstName && `, ${firstName}`)}
      </Text.HeadingSmall>
      <Text.ParagraphRegular align="center" mb={2}>
        {text}
      </Text.ParagraphRegular>
      <Button
        label="Continue To My Dashboard"
        width="full-width"
        onPress={() => onRequestClose()}
      />
    </Box>
  );
}
