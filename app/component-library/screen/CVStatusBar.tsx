import { NavigationContext } from '@react-navigation/native';
import { Fragment, useContext, useState, useEffect } from 'react';
import { StatusBar } from 'react-native';
import { systemBars } from '~/platform/systemBars/systemBars';
import { logger } from '~/utilities/logger/logger';
import type { StatusBarToken } from '../tokens/TokenName';
import { getIsDark } from '../resolvers/getIsDark';
import type { Theme } from '../theme/Theme';
import { useTheme } from '../theme/useTheme';
import type { AnyColor } from '../tokens/ColorName';

const { NavigationBar } = systemBars;

export type StatusBarConfig =
  | StatusBarToken
  | { topStatusBarText: StatusBarToken; bottomAndroidNavigationButtons: StatusBarToken };

interface Props {
  /**
   * The color behind the status bar. Without a `config`, a dark color makes the text in the status
   * bar light.
   */
  color?: AnyColor | undefined;
  config?: StatusBarConfig | undefined;
}

const DEFAULT: StatusBarToken = 'qz-utility-statusBar-default';

function chooseTokens(config: StatusBarConfig | undefined, color: AnyColor, theme: Theme) {
  if (typeof config === 'object') return config;
  if (config) return { topStatusBarText: config, bottomAndroidNavigationButtons: config };
  const isDark = color === 'transparent' || getIsDark(color, theme);
  return {
    topStatusBarText: isDark ? ('qz-utility-statusBar-alwaysLight' as const) : DEFAULT,
    bottomAndroidNavigationButtons: DEFAULT,
  };
}

/** Returns a number that changes each time that the user comes back to the screen. */
function useReturns(): number {
  const navigation = useContext(NavigationContext);
  const [returns, setReturns] = useState(0);
  useEffect(
    () => navigation?.addListener('focus', () => setReturns((count) => count + 1)),
    [navigation],
  );
  return returns;
}

/** Keeps the system bars legible on the screen that contains this component. */
export function CVStatusBar({ color = 'transparent', config }: Props) {
  const theme = useTheme();
  const returns = useReturns();
  const tokens = chooseTokens(config, color, theme);
  const { topStatusBarText, bottomAndroidNavigationButtons } = tokens;
  const statusBarStyle = theme.statusBar(topStatusBarText);
  const navigationBarStyle = theme.statusBar(bottomAndroidNavigationButtons);

  useEffect(() => {
    logger.info('CVStatusBar', {
      bottomAndroidNavigationButtons,
      color,
      navigationBarStyle,
      statusBarStyle,
      topStatusBarText,
    });
  }, [bottomAndroidNavigationButtons, color, navigationBarStyle, statusBarStyle, topStatusBarText]);

  return (
    // The system bars keep the style that was mounted last, even if it belongs to another tab. So
    // when the user returns to this screen, a new key mounts its style again.
    <Fragment key={returns}>
      <StatusBar barStyle={statusBarStyle === 'light' ? 'light-content' : 'dark-content'} />
      <NavigationBar style={navigationBarStyle} />
    </Fragment>
  );
}

CVStatusBar.AndroidOnly = CVStatusBar;
