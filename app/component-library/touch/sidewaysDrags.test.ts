/*
 * Checks which finger movements start a sideways drag, without a device. The hooks run in
 * `renderHook`, and `startsDrag` feeds touches by hand into the callbacks and limits of the
 * gesture they return. It understands both gestures that decide in `onTouchesMove` and gestures
 * that rely on offset limits, so the same finger paths can test different components.
 */
import { renderHook } from '@testing-library/react-native';
import {
  GestureStateManager,
  type GestureTouchEvent,
  type PanGesture,
  State,
} from 'react-native-gesture-handler';
import { usePaging } from '~/components/carousel/usePaging';
import { SwipeMover } from '~/components/transactions/swipeList/SwipeMover';
import { useTransactionCardGestures } from '~/screens/categoryReview/stack/useTransactionCardGestures';
import { useChartTouchPoints } from '../chart/useChartTouchPoints';

const nothing = () => undefined;

const useCarousel = () =>
  usePaging({ count: 3, isLoop: false, step: 300, firstPage: 0, onDragStart: nothing }).pan;
const useReviewCard = () =>
  useTransactionCardGestures({
    animateNextTransaction: false,
    playAnimation: false,
    cardWidth: 300,
    cardHeight: 400,
    isEnabled: true,
    undo: false,
    setSelectedButton: nothing,
    swipe: nothing,
    onDragStart: nothing,
  }).pan;
/**
 * Calls the component as a plain function, so that its hooks run inside `renderHook` and the
 * gesture can be read from the props of the element it returns.
 */
const useRow = (): PanGesture =>
  SwipeMover({
    ref: null,
    watcher: { startDrag: nothing, endDrag: nothing, rest: nothing },
    isEnabled: true,
    isOpen: false,
    children: null,
  }).props.gesture;
const useChart = () =>
  useChartTouchPoints({
    touchedCoordinates: null,
    setTouchedCoordinates: nothing,
    chartLayout: null,
  }).panResponder;

/**
 * Each entry is the distance from the start of the touch, not from the entry before it.
 */
type Way = [dx: number, dy: number][];

/**
 * Returns whether a finger that moves along `way` would start a drag. Like Android, calls
 * `onTouchesMove` before it checks the limits.
 */
function startsDrag({ config, handlerTag }: PanGesture, way: Way): boolean {
  // A limit that the config leaves out becomes infinite, so no movement exceeds it.
  const isPast = (moved: number, start: unknown = -Infinity, end: unknown = Infinity) =>
    moved < Number(start) || moved > Number(end);
  const touchAt = (absoluteX: number, absoluteY: number) =>
    ({
      handlerTag,
      state: State.BEGAN,
      allTouches: [{ absoluteX, absoluteY }],
    }) as GestureTouchEvent;
  // The spies stay in place between calls, so the reset drops the decisions of the previous way.
  const activate = jest.spyOn(GestureStateManager, 'activate').mockReset();
  const fail = jest.spyOn(GestureStateManager, 'fail').mockReset();
  // Starts at 0, 0, so that each later position equals the distance moved.
  config.onTouchesDown?.(touchAt(0, 0));
  for (const [dx, dy] of way) {
    config.onTouchesMove?.(touchAt(dx, dy));
    if (activate.mock.calls.length + fail.mock.calls.length > 0)
      return fail.mock.calls.length === 0;
    // Checked before the sideways limit, so a step that exceeds both counts as scrolling.
    if (isPast(dy, config.failOffsetYStart, config.failOffsetYEnd)) return false;
    if (isPast(dx, config.activeOffsetXStart, config.activeOffsetXEnd)) return true;
  }
  // The finger's way ended without a decision, which counts as no drag.
  return false;
}

test.each([
  ['carousel', useCarousel],
  ['review card', useReviewCard],
  ['chart', useChart],
])('scrolling the page with a slight sideways drift does not drag the %s', async (_, useDrag) => {
  const { result } = await renderHook(useDrag);
  // The drift ends at 14 px, more than the 10 px at which `useSidewaysPan` decides, but the finger
  // has moved 120 px vertically by then.
  const scroll: Way = [
    [2, -12],
    [8, -60],
    [14, -120],
  ];
  const swipe: Way = [
    [-6, 2],
    [-14, 4],
  ];
  expect([scroll, swipe].map((way) => startsDrag(result.current, way))).toEqual([false, true]);
});

/**
 * The border is at 45°, so the first three slants are mostly sideways and the last two mostly
 * vertical.
 */
const SLANTS = [0, 25, 40, 60, 90];

/** Returns the way of a finger that moves to the left and down, `speed` px in each frame. */
function moveAtSlant(degrees: number, speed: number): Way {
  const slant = (degrees / 180) * Math.PI;
  return Array.from({ length: 20 }, (_, frame) => {
    const distance = speed * (frame + 1);
    // Moves to the left, because a closed row ignores swipes to the right.
    return [-distance * Math.cos(slant), distance * Math.sin(slant)];
  });
}

test.each([
  ['carousel', useCarousel],
  ['review card', useReviewCard],
  ['transaction’s row', useRow],
])(
  'a %s follows slow and quick fingers that move more sideways than up or down',
  async (_, useDrag) => {
    const { result } = await renderHook(useDrag);
    // At 40 px per frame and a slant of 40°, the first step is already about 31 px sideways and 26
    // px down. At 2 px, the distance builds up to 40 px over 20 frames.
    for (const speed of [2, 40]) {
      const ways = SLANTS.map((slant) => moveAtSlant(slant, speed));
      expect(ways.map((way) => startsDrag(result.current, way))).toEqual([
        true,
        true,
        true,
        false,
        false,
      ]);
    }
  },
);

test('lifting the first of two fingers starts no drag', async () => {
  const { result } = await renderHook(useCarousel);
  const { onTouchesDown, onTouchesMove } = result.current.config;
  const activate = jest.spyOn(GestureStateManager, 'activate').mockReset();
  const [first, second] = [
    { id: 0, absoluteX: 100, absoluteY: 100 },
    { id: 1, absoluteX: 300, absoluteY: 100 },
  ];
  const touches = (...allTouches: object[]) =>
    ({ state: State.BEGAN, allTouches }) as GestureTouchEvent;
  onTouchesDown?.(touches(first));
  onTouchesDown?.(touches(first, second));
  // The remaining finger is 200 px from where the first one was. Measured from there, it would
  // wrongly look like a long swipe.
  onTouchesMove?.(touches(second));
  expect(activate).not.toHaveBeenCalled();
  // Now the second finger itself moves 40 px, from 300 to 260, which is a real drag.
  onTouchesMove?.(touches({ ...second, absoluteX: 260 }));
  expect(activate).toHaveBeenCalledTimes(1);
});

test('a closed row leaves swipes to the right to other gestures', async () => {
  const { result } = await renderHook(useRow);
  // The movement is long enough and purely sideways, so only its direction can rule it out.
  expect(startsDrag(result.current, [[40, 0]])).toBe(false);
});
