import type { ReactNode } from 'react';

import { Box, Text } from '~/component-library';

interface Props {
  logo: ReactNode;
  text?: string | null | undefined;
  rounded?: boolean | undefined;
}

const LOGO_SIZE = 64;
/**
 * The height of the colored area behind the top of the page, in px. High enough that no gap appears
 * below the navigation bar when the user pulls the page down.
 */
const BAND_HEIGHT = 800;
const TEXT_HEIGHT = 44;
const RAISED = { marginTop: -34 };

/**
 * The top of a page: a band in the navigation bar's color, and a logo that overlaps the band's
 * lower edge.
 */
export function LogoHeading({ logo, text, rounded = false }: Props) {
  return (
    <Box>
      <Box
        position="absolute"
        left={0}
        right={0}
        bottom={text ? 28 : 32}
        height={BAND_HEIGHT}
        justifyContent="flex-end"
        backgroundColor="qz-component-screenNavigation-fill-secondary"
      >
        {text ? (
          <Box height={TEXT_HEIGHT} pl={12} pr={2} justifyContent="center">
            <Text.Tracked align="right" weight="medium" color="qz-color-text-subtle">
              {text}
            </Text.Tracked>
          </Box>
        ) : null}
      </Box>
      <Box height={text ? TEXT_HEIGHT : 40} />
      <Box
        width={LOGO_SIZE}
        height={LOGO_SIZE}
        mh={3}
        shadow
        borderRadius={rounded ? 100 : 8}
        style={RAISED}
      >
        {logo}
      </Box>
    </Box>
  );
}
