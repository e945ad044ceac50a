/*
 * Collects the sizes, styles and calculations that the phone drawing and its screen have to agree
 * on. The inner width follows from the outer width and the border, and the zoom shift follows from
 * the scale and the window height.
 */
import { StyleSheet } from 'react-native';
import type { Theme } from '~/component-library';

export const PHONE_FRAME_OUTER_WIDTH_DP = 179;
export const PHONE_FRAME_BORDER_WIDTH = 8;
export const PHONE_FRAME_INNER_WIDTH = PHONE_FRAME_OUTER_WIDTH_DP - 2 * PHONE_FRAME_BORDER_WIDTH;
export const PHONE_FRAME_INNER_HEIGHT = 371;
export const ZOOM_PREVIEW_SCREEN_WIDTH_RATIO = 0.9;
/**
 * These six positions pair up by index with the six colors of `buildMockupFooterGradientColors`,
 * so both lists must keep the same length.
 */
export const MOCKUP_FOOTER_GRADIENT_LOCATIONS = [0, 0.22, 0.48, 0.72, 0.88, 1] as const;

const MOCKUP_FOOTER_GRADIENT_HEIGHT = 125;
/**
 * From this height on, the full shift applies; lower windows get a proportional share. A scale of
 * 1.96 gives about 207 px at 844, but only about 166 px at 675.
 */
const ZOOM_TRANSLATE_Y_REFERENCE_WINDOW_HEIGHT = 844;

/**
 * Returns how far to move the drawing of a phone down while it grows from its center. If it stayed
 * in place, its top would cover the text above.
 */
export const zoomTranslateYForScreen = (scale: number, windowHeight: number): number =>
  ((135 * (scale - 1)) / (112 / 179)) *
  Math.min(1, windowHeight / ZOOM_TRANSLATE_Y_REFERENCE_WINDOW_HEIGHT);

export function buildMockupFooterGradientColors({ color }: Theme) {
  const page = 'qz-color-surface-subtle';
  const faded = (share: number) => color.fade(page, share);
  return [faded(1), faded(0.92), faded(0.55), faded(0.12), color(page), color(page)] as const;
}

export const dashboardBreakdownStyles = StyleSheet.create({
  phoneFrameClip: { position: 'relative', overflow: 'hidden' },
  mockupStack: { width: PHONE_FRAME_INNER_WIDTH, alignSelf: 'flex-start' },
  initialMockupOverlay: {
    position: 'absolute',
    top: 0,
    left: 0,
    zIndex: 1,
    width: PHONE_FRAME_INNER_WIDTH,
    overflow: 'hidden',
  },
  mockupFooterGradient: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: MOCKUP_FOOTER_GRADIENT_HEIGHT,
    zIndex: 2,
  },
});
