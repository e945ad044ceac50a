/*
 * Holds the limit for text size in a store that is not persisted, so each start begins with the
 * default.
 */
import { Fragment, type ReactNode } from 'react';
import { PixelRatio, useWindowDimensions } from 'react-native';
import { setMaxFontSizeMultiplier, SystemTextSizeContext } from '~/component-library';
import { createStore } from '~/state/stores/createStore';

/**
 * A text of size 16 grows to at most about 17.9 with this limit, and to 32 with the raised one.
 */
export const DEFAULT_MAX_FONT_SCALE = 1.118;
const RAISED_MAX_FONT_SCALE = 2;

const useFontScaleStore = createStore({ id: 'fontScale', persistToDeviceStorage: false }, () => ({
  maxFontScale: DEFAULT_MAX_FONT_SCALE,
}));

export const useMaxFontScale = (): number => useFontScaleStore((state) => state.maxFontScale);

export const useHasFontScaleIncreased = (): boolean => useMaxFontScale() > DEFAULT_MAX_FONT_SCALE;

/**
 * Reads the device's own setting, not the app's limit, and does not subscribe to changes.
 */
export const useHasDeviceFontScaleIncreased = (): boolean => PixelRatio.getFontScale() > 1;

export const setHasFontScaleIncreased = (isRaised: boolean): void =>
  useFontScaleStore.setState({
    maxFontScale: isRaised ? RAISED_MAX_FONT_SCALE : DEFAULT_MAX_FONT_SCALE,
  });

/**
 * Limits the size of text. Text reads the limit only when it mounts, so all components are mounted
 * again when the limit changes.
 */
export function GlobalMaxFontScaleProvider({ children }: { children: ReactNode }) {
  const maxFontScale = useMaxFontScale();
  // Must run during the render, before the children mount and read the limit. An effect would come
  // too late.
  setMaxFontSizeMultiplier(maxFontScale);
  return (
    <SystemTextSizeContext value={useWindowDimensions().fontScale}>
      <Fragment key={`scale-${maxFontScale}`}>{children}</Fragment>
    </SystemTextSizeContext>
  );
}
