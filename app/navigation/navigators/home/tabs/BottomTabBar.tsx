/*
 * Puts together the tab row, the demo banner above it and the more menu. The details are computed
 * once here and passed to both the row and the menu, so that the two agree on the routes and the
 * focused tab. One shared value drives the collapse and the slide, which keeps them in step.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { View } from 'react-native';
import { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { useToastFloor } from '~/component-library';
import { useBulkEditAnimations } from '~/components/transactions/bulkEdit/useBulkEditAnimations';
import { MoreMenuModal } from '../moreMenu/MoreMenuModal';
import { WhenIdle } from '../WhenIdle';
import { AnimatedCollapse } from './AnimatedCollapse';
import { BottomTabBarRow } from './BottomTabBarRow';
import { ScrambledDataBanner } from './ScrambledDataBanner';
import { useTabBarDetails } from './useTabBarDetails';

const HIDDEN_OFFSET = 100;

export function BottomTabBar({ state, navigation }: BottomTabBarProps) {
  const details = useTabBarDetails(state);
  const { bulkEditTabTransition: shown } = useBulkEditAnimations();
  // Moves the bar down while it collapses: at 0.25, it sits 75 below its place. The style sets
  // only `transform`, so it does not override the height and opacity from `AnimatedCollapse`.
  const slide = useAnimatedStyle(() => ({
    transform: [
      { translateY: interpolate(shown.get(), [0, 1], [HIDDEN_OFFSET, 0], Extrapolation.CLAMP) },
    ],
  }));
  // The menu stays outside `AnimatedCollapse`, so the bar's shrinking and fading do not apply to
  // it.
  return (
    <>
      <WhenIdle>
        <MoreMenuModal navigation={navigation} details={details} />
      </WhenIdle>
      <AnimatedCollapse animatedValue={shown} style={slide}>
        <ScrambledDataBanner />
        <View onLayout={useToastFloor()} style={{ boxShadow: '0 -4px 12px rgba(0, 0, 0, 0.05)' }}>
          <BottomTabBarRow navigation={navigation} details={details} />
        </View>
      </AnimatedCollapse>
    </>
  );
}
