import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useLayoutEffect, useMemo, useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useLatest } from '~/utilities/react/useLatest';
import { useTimeout } from '~/utilities/react/useTimeout';
import { HeaderTitle, type HeaderTitleProps } from './HeaderTitle';

interface Measures {
  scrollPosition: number;
  headerHeight: number;
  titleHeight: number;
}

export interface ScrollingScreenTitleOptions extends Omit<HeaderTitleProps, 'visible'> {
  setNavigationOptions: (options: Partial<NativeStackNavigationOptions>) => void;
  /**
   * Decides whether the header shows the title. By default, the title appears once the heading in
   * the content has scrolled out of sight.
   */
  isTitleVisible?: ((measures: Measures) => boolean) | undefined;
  showShadow?: boolean | undefined;
  /** Delays the title in the header until 100 ms after the screen opens. */
  delayRerender?: boolean | undefined;
  headerStyle?: NativeStackNavigationOptions['headerStyle'];
}

/** The values in px to use until the real ones are measured. */
const INITIAL: Measures = { scrollPosition: 0, headerHeight: 50, titleHeight: 20 };
const DELAY_MS = 100;

const isHeadingGone = ({ scrollPosition, headerHeight }: Measures) => scrollPosition > headerHeight;

/**
 * Shows the title in a screen's header once the large heading in the content has scrolled out of
 * sight.
 */
export function useScrollingScreenTitle({
  setNavigationOptions,
  isTitleVisible = isHeadingGone,
  showShadow,
  delayRerender = false,
  headerStyle,
  ...title
}: ScrollingScreenTitleOptions) {
  const measures = useRef(INITIAL);
  const [visible, setVisible] = useState(() => isTitleVisible(INITIAL));
  const [isFirstPass, setIsFirstPass] = useState(true);
  const latest = useLatest({ isTitleVisible, setNavigationOptions, title });

  const handlers = useMemo(() => {
    const store = (change: Partial<Measures>): void => {
      measures.current = { ...measures.current, ...change };
      setVisible(latest.current.isTitleVisible(measures.current));
    };
    return {
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        store({ scrollPosition: nativeEvent.contentOffset.y }),
      onHeaderLayout: ({ nativeEvent }: LayoutChangeEvent) =>
        store({ headerHeight: nativeEvent.layout.height }),
      onTitleLayout: ({ nativeEvent }: LayoutChangeEvent) =>
        store({ titleHeight: nativeEvent.layout.height }),
    };
  }, [latest]);

  useLayoutEffect(() => {
    const { title: fields } = latest.current;
    const hasTitle = !isFirstPass && (fields.title != null || Boolean(fields.TitleComponent));
    latest.current.setNavigationOptions({
      headerTitleAlign: 'center',
      headerTitle: hasTitle ? () => <HeaderTitle {...fields} visible={visible} /> : '',
      ...(headerStyle && { headerStyle }),
      ...(showShadow !== undefined && { headerShadowVisible: showShadow }),
    });
    // `headerStyle` and `TitleComponent` may be new objects on each render. As dependencies, they
    // would cause an endless loop of header updates.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [visible, isFirstPass, title.title, title.color]);

  useTimeout(() => setIsFirstPass(false), delayRerender ? DELAY_MS : 0);

  return handlers;
}
