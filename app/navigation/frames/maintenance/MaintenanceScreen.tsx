/*
 * Fills the window with a notice that the app is temporarily unavailable, between a branch at the
 * top and a cocoon at the bottom right. The window's height class selects the title's margin and
 * the cocoon's size. Mounting the screen also reports it to analytics and hides the splash screen.
 */
import { useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { trackEvent } from '~/analytics/trackEvent';
import { trackScreen } from '~/analytics/trackScreen';
import { Box, Text, useMediaQueries } from '~/component-library';
import { useAppName } from '~/config/useAppName';
import { splash } from '~/platform/splash/splash';
import { BranchWithCaterpillar, BranchWithCocoon, Foliage } from './pictures';

const TITLE_TOP = { small: 3, medium: 6, large: 10 };
/**
 * Each size keeps the 216:300 ratio of the drawing's `viewBox` (252 / 350 and 288 / 400 are also
 * 0.72), so the picture fills its box without blank margins.
 */
const COCOON = {
  small: { width: 216, height: 300 },
  medium: { width: 252, height: 350 },
  large: { width: 288, height: 400 },
};

export function MaintenanceScreen() {
  const { mediaHeight } = useMediaQueries();
  const { top } = useSafeAreaInsets();
  const name = useAppName();
  // The empty dependency list makes this run once per mount, so a new maintenance episode is
  // reported again.
  useEffect(() => {
    trackEvent('Maintenance Screen Displayed');
    void trackScreen('Maintenance');
    // Hides the splash screen, which is still visible if the app started during maintenance.
    void splash.hide();
  }, []);
  // The foliage comes first so that the text and branches are painted over it.
  return (
    <Box flex={1} backgroundColor="white" overflow="hidden">
      <Foliage />
      <Box style={{ paddingTop: top + 16 }}>
        <BranchWithCaterpillar />
      </Box>
      <Box ph={3} mt={TITLE_TOP[mediaHeight]} alignItems="center">
        <Text.HeadingLarge accessibilityRole="header" align="center" color="gray900">
          Some changes are happening here
        </Text.HeadingLarge>
        <Text.ParagraphLarge align="center" style={{ marginTop: 8 }} color="gray700">
          {`${name} is undergoing a scheduled metamorphosis. We should be back online soon!`}
        </Text.ParagraphLarge>
      </Box>
      <Box position="absolute" right={0} bottom={0}>
        <BranchWithCocoon {...COCOON[mediaHeight]} />
      </Box>
    </Box>
  );
}
