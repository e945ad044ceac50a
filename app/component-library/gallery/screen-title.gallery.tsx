/*
 * Builds the gallery entries for the screen title and the screen loader. The three titles share
 * one heading and one description, so they differ only in layout and color. The loader has a box
 * of fixed height with a line of text as a sibling, which gives it something to cover.
 */
import { Box } from '../primitives/Box';
import { ScreenLoader } from '../screen-title/ScreenLoader';
import { ScreenTitle } from '../screen-title/ScreenTitle';
import { Text } from '../text/Text';
import type { GalleryFamily } from './GalleryFamily';
import { OnCover } from './OnCover';

const title = 'Link your accounts';
/**
 * The braces hold a piece of text and then its style, the notation that the text gallery passes to
 * `generateDecoratedText`.
 */
const description = 'See {everything, {weight: medium}} in one place.';

export const family: GalleryFamily = {
  title: 'Screen title and loader',
  variants: {
    'with a pictogram': (
      <ScreenTitle title={title} description={description} pictogram={{ name: 'certification' }} />
    ),
    centred: (
      <ScreenTitle
        align="center"
        title={title}
        description={description}
        pictogram={{ name: 'certification', size: 'small', hasContainer: true }}
      />
    ),
    'on dark': (
      <OnCover>
        <ScreenTitle variant="primaryOnDark" title={title} description={description} />
      </OnCover>
    ),
    loader: (
      <Box height={160} p={2} color="qz-color-fill-default">
        <Text.ParagraphLarge>What stands behind it stays visible.</Text.ParagraphLarge>
        <ScreenLoader loading />
      </Box>
    ),
  },
};
