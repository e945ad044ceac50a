import { type ReactNode, useState } from 'react';
import {
  Box,
  type BoxProps,
  type ColorName,
  HeaderTitle,
  Row,
  useStatusBarHeight,
} from '~/component-library';
import { getPlatformHeaderHeight } from './getPlatformHeaderHeight';

interface Props {
  headerLeft?: ReactNode;
  /** A string gets the style of a header title. Any other node is rendered as it is. */
  title?: ReactNode;
  headerRight?: ReactNode;
  headerColor?: ColorName | undefined;
  titleColor?: ColorName | undefined;
  /** In px. The minimum is the height of the status bar. */
  navBarPaddingTop?: number | undefined;
  navBarPaddingBottom?: number | undefined;
}

/**
 * The left or right end of the header. Both ends share the space next to the title equally, but
 * neither gets narrower than its content.
 */
function End({ children, ...box }: BoxProps) {
  const [width, setWidth] = useState(0);
  return (
    <Box flex={1} minWidth={width} {...box}>
      <Box onLayout={({ nativeEvent }) => setWidth(Math.ceil(nativeEvent.layout.width))}>
        {children}
      </Box>
    </Box>
  );
}

/** The header row of a screen that renders its own header instead of the navigator's. */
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
      // Keeps the header above the page, because a tooltip may hang down from it.
      zIndex={1}
      backgroundColor={headerColor ?? 'transparent'}
      style={{
        paddingTop: Math.max(navBarPaddingTop, statusBarHeight),
        paddingBottom: navBarPaddingBottom,
      }}
    >
      <Row height={getPlatformHeaderHeight()} justifyContent="space-between" alignItems="center">
        <End ml={1} alignItems="flex-start">
          {headerLeft}
        </End>
        {typeof title === 'string' ? (
          <Box flexShrink={1}>
            <HeaderTitle visible title={title} color={titleColor} />
          </Box>
        ) : (
          title
        )}
        <End mr={1} alignItems="flex-end">
          {headerRight}
        </End>
      </Row>
    </Box>
  );
}
