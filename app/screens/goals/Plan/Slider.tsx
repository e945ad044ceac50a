import { interpolateLab } from 'd3-interpolate';
import { useRef } from 'react';
import { Platform, type GestureResponderEvent } from 'react-native';
import { ButtonIcon, Row, useTheme, View } from '~/component-library';

interface Props {
  selectedIndex: number;
  totalOptionCount: number;
  viewableOptionCount?: number;
  /**
   * The index of the option at which the color gradient of the ticks ends. All later ticks have the
   * same color.
   */
  alwaysRedAfterIndex?: number;
  onChangeSelectedIndex: (index: number) => void;
  onClickLeft: () => void;
  onClickRight: () => void;
}

const PX_PER_OPTION = 10;
/** Stops the browser from handling horizontal swipes, because they move the slider. */
const STRIP = Platform.select({
  web: { touchAction: 'pan-y', userSelect: 'none', cursor: 'ew-resize' } as object,
});
const always = () => true;

/**
 * A strip of ticks that moves under a fixed middle mark. Dragging to the right selects lower
 * options.
 */
export function Slider({
  selectedIndex,
  totalOptionCount,
  viewableOptionCount = 17,
  alwaysRedAfterIndex = totalOptionCount,
  onChangeSelectedIndex,
  onClickLeft,
  onClickRight,
}: Props) {
  const { color } = useTheme();
  const shade = interpolateLab(color('dataBlue400'), color('dataBlue600'));
  const half = Math.floor(viewableOptionCount / 2);
  const drag = useRef({ x: 0, index: 0 });

  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    const moved =
      drag.current.index - Math.floor((nativeEvent.pageX - drag.current.x) / PX_PER_OPTION);
    const index = Math.min(totalOptionCount - 1, Math.max(0, moved));
    if (index !== selectedIndex) onChangeSelectedIndex(index);
  };

  return (
    <Row alignItems="center" justifyContent="center">
      <ButtonIcon icon="chevronLeft" accessibilityLabel="Save less" onPress={onClickLeft} />
      <Row
        width={250}
        flexShrink={1}
        height={56}
        mh={1}
        alignItems="center"
        justifyContent="space-between"
        testID="savings-ticks"
        style={STRIP}
        onStartShouldSetResponder={always}
        onMoveShouldSetResponder={always}
        onResponderGrant={({ nativeEvent }) => {
          drag.current = { x: nativeEvent.pageX, index: selectedIndex };
          // Keeps the page from scrolling when the finger strays up or down.
          return true;
        }}
        onResponderMove={follow}
      >
        {Array.from({ length: viewableOptionCount }, (_, tick) => {
          const option = selectedIndex - half + tick;
          const backgroundColor =
            option >= 0 && option < totalOptionCount
              ? shade(Math.min(1, option / alwaysRedAfterIndex))
              : color('qz-color-fill-track');
          return (
            <View
              key={tick}
              style={{
                width: 3,
                height: tick === half ? 36 : 26,
                borderRadius: 2,
                backgroundColor,
              }}
            />
          );
        })}
      </Row>
      <ButtonIcon icon="chevronRight" accessibilityLabel="Save more" onPress={onClickRight} />
    </Row>
  );
}
