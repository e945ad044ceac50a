import { renderHook } from '@testing-library/react-native';
import type { PanGesture } from 'react-native-gesture-handler';
import { usePaging } from '~/components/carousel/usePaging';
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
const useChart = () =>
  useChartTouchPoints({
    touchedCoordinates: null,
    setTouchedCoordinates: nothing,
    chartLayout: null,
  }).panResponder;

type Way = [dx: number, dy: number][];

/** Returns whether a finger that moves along `way` would start a drag. */
function startsDrag({ config }: PanGesture, way: Way): boolean {
  const isPast = (moved: number, start: unknown = -Infinity, end: unknown = Infinity) =>
    moved < Number(start) || moved > Number(end);
  for (const [dx, dy] of way) {
    if (isPast(dy, config.failOffsetYStart, config.failOffsetYEnd)) return false;
    if (isPast(dx, config.activeOffsetXStart, config.activeOffsetXEnd)) return true;
  }
  return false;
}

test.each([
  ['carousel', useCarousel],
  ['review card', useReviewCard],
  ['chart', useChart],
])('scrolling the page with a slight sideways drift does not drag the %s', async (_, useDrag) => {
  const { result } = await renderHook(useDrag);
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
