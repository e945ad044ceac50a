/*
 * Lays out the welcome page: brand name, phone picture and ratings in a scrolling area, with the
 * buttons below it. The buttons sit outside the scrolling area, so they stay visible when the
 * content is taller than the window. What a press does is left to the parent.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import {
  Box,
  Button,
  LinkInline,
  SafeAreaBox,
  ScrollBox,
  Text,
  useMediaQueries,
  useTheme,
} from '~/component-library';
import { getCurrentEnvironment } from '~/config/getCurrentEnvironment';
import { logModuleStats } from '~/startup/logModuleStats';
import { BrandName } from '../parts/BrandName';
import { CentredLink } from '../parts/CentredLink';
import { AppSocialRatingsZoomedLaurels } from './AppSocialRatingsZoomedLaurels';
import { Slim } from './Slim';

interface Props {
  onPressCreateAccount: () => void;
  onPressLogIn: () => void;
  onPressSeeHow: () => void;
}

/**
 * Negative top margins pull the ratings up over the faded bottom of the picture. The `zIndex` on
 * their box keeps them in front of it.
 */
const BADGE_LIFT = { small: -32, large: -16 };

export function WelcomeUI({ onPressCreateAccount, onPressLogIn, onPressSeeHow }: Props) {
  const { isSmallScreen } = useMediaQueries();
  // The overlay fades to white, which would show as a bright band on a dark page. In dark mode
  // `Slim` draws its own fade.
  const isLight = useTheme().colorScheme === 'light';
  useEffect(() => logModuleStats('WelcomeUI'), []);

  // The overlay ignores touches, so a drag that starts on it still scrolls. On staging the main
  // button uses the warning variant, which sets that build apart from others.
  return (
    <Box flex={1} backgroundColor="qz-color-surface-default">
      <ScrollBox flex={1} bounces={false} contentContainerStyle={styles.content}>
        <SafeAreaBox edges={['top']} pt={isSmallScreen ? 2 : 4} alignItems="center">
          <Box mb={3}>
            <BrandName color="qz-color-text-brand" />
          </Box>
          <Slim />
          {isLight && (
            <LinearGradient
              pointerEvents="none"
              colors={['rgba(255,255,255,0)', 'rgba(255,255,255,0.33)', '#FFFFFF']}
              locations={[0.07, 0.4, 0.8]}
              style={styles.fade}
            />
          )}
        </SafeAreaBox>
        <Box
          flex={1}
          justifyContent="center"
          zIndex={1}
          style={{ marginTop: isSmallScreen ? BADGE_LIFT.small : BADGE_LIFT.large }}
        >
          <AppSocialRatingsZoomedLaurels />
        </Box>
      </ScrollBox>
      <SafeAreaBox edges={{ bottom: 'maximum' }} ph={3} pt={2} pb={isSmallScreen ? 3 : 6} gap={2}>
        <Button
          width="full-width"
          haptic
          variant={getCurrentEnvironment() === 'staging' ? 'warning' : 'primary'}
          label="Create account"
          accessibilityHint="Press to get started"
          onPress={onPressCreateAccount}
        />
        <CentredLink label="Have an account? Log in" onPress={onPressLogIn} />
        <Box alignItems="center">
          <LinkInline
            textType="CaptionSmall"
            color="qz-color-text-subtle"
            align="center"
            hitSlop={12}
            onPress={onPressSeeHow}
          >
            <Text.WithLinkInline>See how</Text.WithLinkInline> we calculated $2.5B
          </LinkInline>
        </Box>
      </SafeAreaBox>
    </Box>
  );
}

/**
 * `flexGrow` lets the content fill a tall window, so the ratings can centre in the space left
 * over, and still scroll in a short one. The fade covers the lowest 34% of the top section. It is
 * fully white from 80% of its own height, so the last fifth hides the picture completely.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center' },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: '34%' },
});
