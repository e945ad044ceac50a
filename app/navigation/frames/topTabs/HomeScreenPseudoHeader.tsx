import type { ReactNode } from 'react';
import { Box, type ColorName, HeaderTitle, Row, useStatusBarHeight } from '~/component-library';
import { getPlatformHeaderHeight } from './getPlatformHeaderHeight';

interface Props {
  headerLeft?: ReactNode;
  /** Text is drawn as a header's title, anything else as it is. */
  title?: ReactNode;
  headerRight?: ReactNode;
  headerColor?: ColorName | undefined;
  titleColor?: ColorName | undefined;
  /** In px; at least the status bar's height. */
  navBarPaddingTop?: number | undefined;
  navBarPaddingBottom?: number | undefined;
}

/** The header row of screens that draw their header themselves. */
export function HomeScreenPseudoHeader({
  headerLeft,
  title,
  headerRight,
  headerColor,
  titleColor,
  navBarPaddingTop = 0,
  navBarPaddingBottom = 0,
}: Props) {
  const statusBarHeight = useStatusBarHeight({ skipAndroid: false });
  return (
    <Box
      // A tooltip may hang from it over the page.
      zIndex={1}
      backgroundColor={headerColor ?? 'transparent'}
      style={{
        paddingTop: Math.max(navBarPaddingTop, statusBarHeight),
        paddingBottom: navBarPaddingBottom,
      }}
    >
      <Row height={getPlatformHeaderHeight()} justifyContent="space-between" alignItems="center">
        <Box flex={1} ml={1} alignItems="flex-start">
          {headerLeft}
        </Box>
        {typeof title === 'string' ? (
          <Box flex={2}>
            <HeaderTitle visible title={title} color={titleColor} />
          </Box>
        ) : (
          title
        )}
        <Box flex={1} mr={1} alignItems="flex-end">
          {headerRight}
        </Box>
      </Row>
    </Box>
  );
}
