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
  /** Text is drawn as a header's title, anything else as it is. */
  title?: ReactNode;
  headerRight?: ReactNode;
  headerColor?: ColorName | undefined;
  titleColor?: ColorName | undefined;
  /** In px; at least the status bar's height. */
  navBarPaddingTop?: number | undefined;
  navBarPaddingBottom?: number | undefined;
}

/** Half of what the title leaves, but never less than what stands there. */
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
