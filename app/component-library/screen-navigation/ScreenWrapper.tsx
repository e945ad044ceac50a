import { type ReactNode, useMemo, useState } from 'react';
import type { Route } from '~/navigation/helpers/Route';
import { Box } from '../primitives/Box';
import { KeyboardScrollBox } from '../primitives/KeyboardScrollBox';
import { ScreenFooter, type ScreenFooterProps } from '../screen-footer/ScreenFooter';
import { ScreenWrapperContext } from '../screen/ScreenWrapperContext';
import { useScreenWrapperContext } from '../screen/useScreenWrapperContext';
import type { ColorName } from '../tokens/ColorName';
import { ScreenNavigation, type ScreenNavigationProps } from './ScreenNavigation';

interface Props {
  route: Route;
  navigationConfig?: ScreenNavigationProps | undefined;
  footerConfig?: ScreenFooterProps | undefined;
  background?: ColorName | undefined;
  /** Lets the navigation bar overlap the content. */
  hasFloatingNavigation?: boolean | undefined;
  children?: ReactNode;
}

/** A whole screen, with its navigation bar, scrollable content and footer. */
export function ScreenWrapper({
  route,
  navigationConfig,
  footerConfig,
  background = 'qz-color-surface-default',
  hasFloatingNavigation = false,
  children,
}: Props) {
  const [isScrolled, setIsScrolled] = useState(false);
  const outer = useScreenWrapperContext();
  const context = useMemo(
    () =>
      outer.route === route ? outer : { screenType: 'full' as const, route, screenName: null },
    [outer, route],
  );

  const hasDynamicBorder = navigationConfig?.border === 'dynamic';
  const border = hasDynamicBorder && !isScrolled ? undefined : navigationConfig?.border;
  const bar = navigationConfig && <ScreenNavigation {...navigationConfig} border={border} />;

  return (
    <ScreenWrapperContext value={context}>
      <Box flex={1} backgroundColor={background}>
        {!hasFloatingNavigation && bar}
        <KeyboardScrollBox
          flex={1}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={FILLING}
          onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > 0)}
        >
          {children}
        </KeyboardScrollBox>
        {hasFloatingNavigation && (
          <Box position="absolute" top={0} left={0} right={0} pointerEvents="box-none">
            {bar}
          </Box>
        )}
        {footerConfig && <ScreenFooter {...footerConfig} />}
      </Box>
    </ScreenWrapperContext>
  );
}

const FILLING = { flexGrow: 1 };
