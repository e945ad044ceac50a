/*
 * Draws a gradient at the top of the tab and lays a plain colored layer over it, whose opacity
 * follows the bulk edit animation. The layer lets touches pass through.
 */
import { useMemo } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { GradientSurfaceSunbeam, useHeaderHeight, useTheme } from '~/component-library';
import { useBulkEditAnimations } from '~/components/transactions/bulkEdit/useBulkEditAnimations';

const HEIGHT = 275;

/** The background at the top of the tab. It turns dark while the user selects transactions. */
export function TransactionsTabGradient() {
  const { color } = useTheme();
  // With a header of 60 pixels, the layer is 335 pixels high. The style unsets `bottom`, so that
  // this height determines where the layer ends.
  const height = HEIGHT + useHeaderHeight({ skipAndroid: false });
  const { bulkEditHeaderTransition } = useBulkEditAnimations();
  // Keeps the same interpolation between renders until the animated value itself is replaced.
  const opacity = useMemo(
    () => bulkEditHeaderTransition.interpolate({ inputRange: [0, 1], outputRange: [1, 0] }),
    [bulkEditHeaderTransition],
  );
  const backgroundColor = color('qz-color-fill-alwaysDark');
  return (
    <>
      <GradientSurfaceSunbeam height={HEIGHT} />
      <Animated.View
        pointerEvents="none"
        style={[StyleSheet.absoluteFill, { bottom: undefined, height, backgroundColor, opacity }]}
      />
    </>
  );
}
