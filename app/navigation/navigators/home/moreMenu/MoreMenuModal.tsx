import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Row, useInertRef } from '~/component-library';
import { useKeyboardEntry } from '~/component-library/tooltip/useKeyboardEntry';
import { SystemBack } from '~/navigation/frames/SystemBack';
import type { TabBarDetails } from '../tabs/useTabBarDetails';
import { MoreMenuGridCard } from './MoreMenuGridCard';
import { MoreMenuOverlay } from './MoreMenuOverlay';
import { useIsMoreMenuOpen, useMoreMenuDispatch, useMoreMenuProgress } from './MoreMenuProvider';
import { useMoreMenuHandlers } from './useMoreMenuHandlers';
import { useRequestedNetWorth } from './useRequestedNetWorth';

interface Props {
  navigation: BottomTabBarProps['navigation'];
  details: TabBarDetails;
}

/**
 * In px. The sheet extends this far behind the tab bar, so that no gap appears during its
 * animation.
 */
const BEHIND_TAB_BAR = 50;

export function MoreMenuModal({ navigation, details }: Props) {
  const [height, setHeight] = useState(0);
  const isOpen = useIsMoreMenuOpen();
  const close = useMoreMenuDispatch('close');
  const progress = useMoreMenuProgress();
  const { bottom } = useSafeAreaInsets();
  const { open, busyRoute } = useMoreMenuHandlers(navigation);
  const inertRef = useInertRef(!isOpen);
  const keyboardEntry = useKeyboardEntry(isOpen, close);
  useRequestedNetWorth();
  // Closes the menu when the user leaves this screen, so that it is not open when they return.
  useFocusEffect(useCallback(() => close, [close]));

  useEffect(() => {
    if (isOpen && height > 0) trackEvent('More Menu Expanded');
  }, [isOpen, height]);

  const slide = useAnimatedStyle(() => ({
    // Hides the closed menu. Its handle extends above the sheet, and would be visible whenever the
    // tab bar is hidden.
    opacity: height > 0 && progress.get() > 0 ? 1 : 0,
    transform: [{ translateY: (1 - progress.get()) * Math.max(1, height) }],
  }));

  return (
    // The closed sheet lies below the visible area. `overflow: 'hidden'` keeps browsers from
    // scrolling the app down to it.
    <View pointerEvents="box-none" style={[StyleSheet.absoluteFill, { overflow: 'hidden' }]}>
      {isOpen && <SystemBack onPress={close}>{null}</SystemBack>}
      <MoreMenuOverlay sheetHeight={height} />
      <Animated.View
        pointerEvents={isOpen ? 'auto' : 'none'}
        aria-hidden={!isOpen}
        importantForAccessibility={isOpen ? 'auto' : 'no-hide-descendants'}
        onLayout={(event) => setHeight(event.nativeEvent.layout.height)}
        style={[{ position: 'absolute', bottom: 0, left: 0, right: 0 }, slide]}
      >
        <View ref={inertRef}>
          <Box
            position="absolute"
            top={-20}
            alignSelf="center"
            width={40}
            height={8}
            borderRadius={13}
            backgroundColor="qz-color-fill-dragHandle"
          />
          <Box
            ref={keyboardEntry}
            backgroundColor="qz-color-fill-subtle"
            borderRadius={{
              topLeft: 'qz-dimension-border-radius-large',
              topRight: 'qz-dimension-border-radius-large',
            }}
            pv={2}
          >
            <Row accessibilityRole="tablist" width="100%" wrap justifyContent="center">
              {details.moreMenuRoutes.map((route) => (
                <MoreMenuGridCard
                  key={route}
                  route={route}
                  isFocused={route === details.focusedRoute}
                  isBusy={route === busyRoute}
                  onPress={() => open(route)}
                />
              ))}
            </Row>
          </Box>
          <Box height={BEHIND_TAB_BAR + bottom} backgroundColor="qz-color-fill-subtle" />
        </View>
      </Animated.View>
    </View>
  );
}
