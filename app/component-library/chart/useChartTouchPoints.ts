import { useEffect, useMemo, useState } from 'react';
import type { LayoutRectangle } from 'react-native';
import {
  GestureStateManager,
  type PanGestureActiveEvent,
  type PanGestureEvent,
  usePanGesture,
} from 'react-native-gesture-handler';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';
import { trackEvent } from '~/analytics/trackEvent';
import type { TouchedCoordinates } from '~/models/chart/ChartDataPoint';
import { type PathSample, samplePath } from '~/models/chart/samplePath';
import { setTouchedXPosition } from '~/state/stores/netWorthTab/setTouchedXPosition';
import { useLatest } from '~/utilities/react/useLatest';
import { hapticFeedback } from '../haptics/hapticFeedback';
import { insetHorizontal, PRESS_MS } from './chartMetrics';

interface Options {
  /**
   * The touched point. The caller stores it, because other parts of the screen may show its values.
   */
  touchedCoordinates: TouchedCoordinates | null;
  setTouchedCoordinates: (coordinates: TouchedCoordinates | null) => void;
  /** The layout of the `ChartTouchArea`. */
  chartLayout: LayoutRectangle | null;
  /** The left inset of the chart, in px. */
  leftInset?: number | undefined;
  /** The maximum number of points on the line that a finger can select. */
  touchPointLimit?: number | undefined;
}

type Edge = 'left' | 'right' | null;

/**
 * The distance in px after which a horizontal drag selects points of the chart, and a vertical drag
 * scrolls the page.
 */
const DRAG_DISTANCE = 10;

let hasTrackedTouch = false;

function trackFirstTouch() {
  if (hasTrackedTouch) return;
  hasTrackedTouch = true;
  trackEvent('Dizo Chart Tapped');
}

function playImpact() {
  hapticFeedback.impact();
}

type Timer = ReturnType<typeof setTimeout> | null;

function stopWaiting(timer: SharedValue<Timer>) {
  'worklet';
  const waiting = timer.get();
  if (waiting !== null) clearTimeout(waiting);
  timer.set(null);
}

function findNearestSample(samples: readonly PathSample[], position: number): PathSample | null {
  'worklet';
  let nearest: PathSample | null = null;
  for (const sample of samples) {
    const distance = Math.abs(sample.position - position);
    const shortest = nearest ? Math.abs(nearest.position - position) : Infinity;
    const isFurtherLeft = nearest !== null && sample.position < nearest.position;
    if (distance < shortest || (distance === shortest && isFurtherLeft)) nearest = sample;
  }
  return nearest;
}

/**
 * Lets a finger select points on the line of a chart. The UI thread follows the finger and calls
 * `setTouchedCoordinates` only when another point is reached.
 */
export function useChartTouchPoints({
  touchedCoordinates,
  setTouchedCoordinates,
  chartLayout,
  leftInset = insetHorizontal.left,
  touchPointLimit = 200,
}: Options) {
  const [linePath, setLinePath] = useState<string | null>(null);
  const samples = useSharedValue<PathSample[]>([]);
  const drawableWidth = useSharedValue<number | null>(null);
  const touchedPosition = useSharedValue<number | null>(null);
  const edge = useSharedValue<Edge>(null);
  const timer = useSharedValue<Timer>(null);
  /**
   * The vertical position at which the finger touched the screen, in px. Null once the finger
   * selects points of the chart and can no longer scroll the page.
   */
  const touchedY = useSharedValue<number | null>(null);

  useEffect(() => {
    samples.set(linePath ? samplePath(linePath, touchPointLimit) : []);
  }, [linePath, touchPointLimit, samples]);

  useEffect(() => {
    drawableWidth.set(chartLayout && chartLayout.width - insetHorizontal.right);
  }, [chartLayout, drawableWidth]);

  useEffect(
    () => () => {
      scheduleOnUI(stopWaiting, timer);
      // If the chart disappears during a touch, it does not report the end of the touch. Without
      // this reset, the screen could no longer scroll.
      setTouchedXPosition(null);
    },
    [timer],
  );

  // The caller may clear the touched point. Without this reset, touching the same point again would
  // not be reported.
  useEffect(() => {
    if (!touchedCoordinates) touchedPosition.set(null);
  }, [touchedCoordinates, touchedPosition]);

  const latest = useLatest(setTouchedCoordinates);

  // Memoized, because the gesture must not be set up again for each touched point.
  const configuration = useMemo(() => {
    const report = (coordinates: TouchedCoordinates | null) => latest.current(coordinates);

    const follow = (x: number, absoluteX: number) => {
      'worklet';
      const width = drawableWidth.get();
      if (width === null) return;
      const last = Math.round(width);
      const wanted = Math.min(Math.max(Math.round(x), 0), last);
      const reached: Edge = x <= 0 ? 'left' : x >= last ? 'right' : null;
      // Vibrates when the finger reaches an edge, but not when the touch starts there.
      if (reached && reached !== edge.get() && touchedPosition.get() !== null) {
        scheduleOnRN(playImpact);
      }
      edge.set(reached);

      const sample = findNearestSample(samples.get(), wanted);
      if (!sample) return;
      if (sample.position !== touchedPosition.get()) {
        touchedPosition.set(sample.position);
        const { x: sampleX, y } = sample;
        const dragPositionRatio = (sampleX - leftInset) / (width - leftInset);
        scheduleOnRN(report, { x: sampleX, y, dragPositionRatio });
      }
      scheduleOnRN(setTouchedXPosition, absoluteX);
    };

    return {
      activeOffsetX: [-DRAG_DISTANCE, DRAG_DISTANCE] as [number, number],
      failOffsetY: [-DRAG_DISTANCE, DRAG_DISTANCE] as [number, number],
      shouldCancelWhenOutside: false,
      // Lets a finger scroll the page vertically in a browser. Do not set `touchAction` on
      // `GestureDetector` instead, because it would be lost when this configuration changes.
      touchAction: 'pan-y',
      onBegin: ({ handlerTag, absoluteY }: PanGestureEvent) => {
        'worklet';
        touchedY.set(absoluteY);
        stopWaiting(timer);
        timer.set(setTimeout(() => GestureStateManager.activate(handlerTag), PRESS_MS));
      },
      onActivate: ({ x, absoluteX }: PanGestureActiveEvent) => {
        'worklet';
        stopWaiting(timer);
        touchedY.set(null);
        scheduleOnRN(trackFirstTouch);
        scheduleOnRN(playImpact);
        follow(x, absoluteX);
      },
      onUpdate: ({ x, absoluteX }: PanGestureActiveEvent) => {
        'worklet';
        follow(x, absoluteX);
      },
      onFinalize: ({ absoluteY }: PanGestureEvent) => {
        'worklet';
        const from = touchedY.get();
        const isScrolling = from !== null && Math.abs(absoluteY - from) > DRAG_DISTANCE;
        stopWaiting(timer);
        edge.set(null);
        touchedPosition.set(null);
        if (!isScrolling) scheduleOnRN(playImpact);
        scheduleOnRN(report, null);
        scheduleOnRN(setTouchedXPosition, null);
      },
    };
  }, [drawableWidth, edge, latest, leftInset, touchedY, samples, timer, touchedPosition]);
  const panResponder = usePanGesture(configuration);

  return { linePath, setLinePath, panResponder };
}
