/*
 * Draws a video's progress bar and turns touches, arrow keys and accessibility actions into calls
 * to `onSeek`. The bar holds no position of its own: `seconds` comes from the parent, so the thumb
 * moves only once the parent passes a new value back. All input paths end in `seek`, which keeps
 * the target within the video.
 */
import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { Box, Row, Text } from '~/component-library';
import { formatTime } from '~/models/learning/labels';
import { useKeyActions } from '~/utilities/react/useKeyActions';

interface Props {
  seconds: number;
  duration: number;
  onSeek: (seconds: number) => void;
}

const STEP_SECONDS = 5;
const THUMB = 14;
const ROUND = 'qz-dimension-border-radius-round';
const ACTIONS = [{ name: 'increment' }, { name: 'decrement' }];

const Time = ({ seconds }: { seconds: number }) => (
  <Text.CaptionRegular color="qz-color-text-alwaysLight">{formatTime(seconds)}</Text.CaptionRegular>
);

export function SeekBar({ seconds, duration, onSeek }: Props) {
  // A ref and not state, because the measurements are needed only while a touch is handled and
  // must not cause a render. The width starts at 1 so that `follow` never divides by zero before
  // the first layout.
  const track = useRef({ left: 0, width: 1 });
  // Clamps to 0 through `duration`: with a duration of 60, stepping forward from 58 gives 60, not
  // 63.
  const seek = (to: number) => onSeek(Math.max(0, Math.min(duration, to)));
  const forward = () => seek(seconds + STEP_SECONDS);
  const back = () => seek(seconds - STEP_SECONDS);
  const keys = useKeyActions({ ArrowRight: forward, ArrowLeft: back });
  // Turns the finger's place on the page into a time. With the track at left 20, width 200 and a
  // duration of 60, a touch at pageX 170 gives 150 / 200 * 60 = 45 seconds.
  const follow = ({ nativeEvent }: GestureResponderEvent) =>
    seek(((nativeEvent.pageX - track.current.left) / track.current.width) * duration);
  const played = `${Math.min(100, (seconds / duration) * 100)}%` as const;

  return (
    <Row alignItems="center" gap={2}>
      <Time seconds={seconds} />
      <Box
        flex={1}
        height={48}
        justifyContent="center"
        pointerEvents="box-only"
        accessible
        accessibilityRole="adjustable"
        accessibilityLabel="Position"
        accessibilityValue={{
          min: 0,
          max: Math.floor(duration),
          now: Math.floor(seconds),
          text: `${formatTime(seconds)} of ${formatTime(duration)}`,
        }}
        accessibilityActions={ACTIONS}
        onAccessibilityAction={({ nativeEvent }) =>
          nativeEvent.actionName === 'increment' ? forward() : back()
        }
        onLayout={({ nativeEvent }) => (track.current.width = nativeEvent.layout.width || 1)}
        onStartShouldSetResponder={() => true}
        onResponderGrant={(event) => {
          // `locationX` is relative to the touched view, which is this outer box because
          // `box-only` keeps its children from being touch targets. The left edge must be set
          // before `follow` reads it.
          track.current.left = event.nativeEvent.pageX - event.nativeEvent.locationX;
          follow(event);
        }}
        onResponderMove={follow}
        {...keys}
      >
        <Box height={4} borderRadius={ROUND} backgroundColor="qz-color-fill-track-alwaysLight">
          <Box
            height={4}
            borderRadius={ROUND}
            backgroundColor="qz-color-fill-alwaysLight"
            style={{ width: played }}
          />
        </Box>
        <Box
          position="absolute"
          width={THUMB}
          height={THUMB}
          borderRadius={ROUND}
          backgroundColor="qz-color-fill-alwaysLight"
          style={{ left: played, marginLeft: -THUMB / 2 }}
        />
      </Box>
      <Time seconds={duration} />
    </Row>
  );
}
