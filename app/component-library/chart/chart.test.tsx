/*
 * Renders a small chart built from the real chart components and the touch hook, then checks what
 * is drawn and reported. Layout events give the chart its width, and a gesture controller sends
 * begin, activate, update and end events to the pan gesture of the latest render. The results are
 * read from the rendered SVG elements, the net worth store, the recorded haptic calls and two
 * module variables that `Chart` fills. A chart must be shown before a controller is created,
 * because `gesture` is set by an effect.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import type { LayoutRectangle } from 'react-native';
import { GestureHandlerRootView, type PanGesture } from 'react-native-gesture-handler';
import { createGestureController } from 'react-native-gesture-handler/jest-utils';
import type { TouchedCoordinates } from '~/models/chart/ChartDataPoint';
import { haptics } from '~/platform/haptics/haptics';
import type { Fake } from '~/platform/testing/createFake';
import { useNetWorthTabStore } from '~/state/stores/netWorthTab/useNetWorthTabStore';
import { AreaChart } from './AreaChart';
import { AreaChartLine } from './AreaChartLine';
import { chartInset, insetCombined } from './chartMetrics';
import { ChartTouchArea } from './ChartTouchArea';
import { DataPointDot } from './DataPointDot';
import { DragLine } from './DragLine';
import { EndMissingDataLine } from './EndMissingDataLine';
import { StartMissingDataLine } from './StartMissingDataLine';
import { useChartTouchPoints } from './useChartTouchPoints';
import { YAxis } from './YAxis';

jest.mock('~/analytics/trackEvent', () => ({ trackEvent: jest.fn() }));

const { trackEvent } = jest.requireMock<{ trackEvent: jest.Mock }>('~/analytics/trackEvent');
/**
 * Counts the calls recorded since the reset in `beforeEach`, so the expected numbers within a test
 * add up from step to step.
 */
const impacts = () => (haptics as Fake<typeof haptics>).calls.length;

interface Drawn {
  type: string;
  props: Record<string, number | string>;
  children: (Drawn | string)[] | null;
}

/**
 * Searches the rendered tree depth first and returns the props of each element of the given type,
 * a parent before its children. The default for `from` is evaluated per call, so it reads the
 * current screen.
 */
function findDrawn(type: string, from = screen.toJSON() as unknown as Drawn): Drawn['props'][] {
  const below = (from.children ?? []).flatMap((child) =>
    typeof child === 'string' ? [] : findDrawn(type, child),
  );
  return from.type === type ? [from.props, ...below] : below;
}

interface Point {
  day: number;
  cents: number;
}

/**
 * The chart passes each point wrapped as `item`, so the accessors unwrap it first.
 */
const getX = ({ item }: { item: Point }) => item.day;
const getY = ({ item }: { item: Point }) => item.cents;

let gesture: PanGesture;
let touched: TouchedCoordinates | null;

/**
 * Renders the chart at a width of 316 px. The right inset takes 16 px, so the line ends at the x
 * position 300.
 */
function Chart({ data, inset }: { data: Point[]; inset: typeof insetCombined }) {
  const [touchedCoordinates, setTouchedCoordinates] = useState<TouchedCoordinates | null>(null);
  // Null until the layout event arrives. Until then the hook has no width and ignores finger
  // positions.
  const [chartLayout, setLayout] = useState<LayoutRectangle | null>(null);
  const { linePath, setLinePath, panResponder } = useChartTouchPoints({
    touchedCoordinates,
    setTouchedCoordinates,
    chartLayout,
    leftInset: inset.left,
  });
  // Has no dependency list, so it runs after each render and the tests see the latest gesture and
  // touched point.
  useEffect(() => {
    gesture = panResponder;
    touched = touchedCoordinates;
  });
  const first = data[0]!;
  const last = data.at(-1)!;
  return (
    <GestureHandlerRootView>
      <ChartTouchArea panResponder={panResponder} onLayout={setLayout}>
        <AreaChart {...{ data, getX, getY }} xMin={0} xMax={10} contentInset={inset} curve="linear">
          <StartMissingDataLine getFirstX={() => first.day} getFirstY={() => first.cents} />
          <EndMissingDataLine getLastX={() => last.day} getLastY={() => last.cents} xMax={10} />
          <AreaChartLine color="black" knownPath={linePath} setKnownPath={setLinePath} />
          <DragLine touchedCoordinates={touchedCoordinates} height={120} color="black" />
          <DataPointDot
            getLastX={() => last.day}
            getLastY={() => last.cents}
            color="black"
            touchedCoordinates={touchedCoordinates}
          />
        </AreaChart>
      </ChartTouchArea>
    </GestureHandlerRootView>
  );
}

/**
 * Layout events do not occur by themselves in a test, so each element with an `onLayout` handler
 * gets the same box. The inset goes both to the drawing and to the hook, which must agree on where
 * the line starts.
 */
async function showChart(data: Point[], inset = insetCombined) {
  await render(<Chart data={data} inset={inset} />);
  const nativeEvent = { layout: { x: 45, y: 0, width: 316, height: 120 } };
  const boxes = screen.container.queryAll(({ props }) => typeof props.onLayout === 'function');
  for (const box of boxes) await fireEvent(box, 'layout', { nativeEvent });
}

const dot = () => Number(findDrawn('RNSVGCircle')[0]!.cx);
/**
 * Waits until the state updates caused by a gesture step are rendered, so that the next assertion
 * sees them.
 */
const perform = (step: () => void) => act(async () => step());

beforeEach(() => {
  (haptics as Fake<typeof haptics>).reset();
  trackEvent.mockClear();
  // The 200 ms press timer advances only when a test moves the clock. `queueMicrotask` stays real,
  // so work queued with it needs no clock step.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask'] });
});

afterEach(() => jest.useRealTimers());

const FULL = [
  { day: 0, cents: 0 },
  { day: 10, cents: 1000 },
];

test('flat lines replace missing data at the start and end of a chart', async () => {
  const ends = () => findDrawn('RNSVGLine').map(({ x1, x2 }) => [Number(x1), Number(x2)]);
  await showChart([
    { day: 2, cents: 0 },
    { day: 8, cents: 1000 },
  ]);
  // The 10 days span 300 px, so day 2 lies at 2 / 10 * 300 = 60 and day 8 at 240. The gaps are 0
  // to 60 and 240 to 300.
  expect(ends()).toEqual([
    [0, 60],
    [240, 300],
  ]);
  expect(dot()).toBe(240);
  await showChart(FULL);
  expect(ends()).toEqual([]);
});

test('a chart with a single value shows its dot at half the height', async () => {
  await showChart([{ day: 10, cents: -5000 }]);
  // The lowest and highest value are equal here, so the scale returns the middle between both
  // insets: (112 + 8) / 2 = 60.
  expect(findDrawn('RNSVGCircle')[0]).toMatchObject({ cx: 300, cy: 60 });
});

// Labels are rounded to thousands, so different values can share one: 272_500 and 273_400 both
// become $273K.
test.each([
  [[272_500, 273_600], '$273K'],
  [[324_478, 325_075], '$325K'],
])('for the values %p, the axis shows each rounded label only once', async (values, label) => {
  const data = values.map((cents, day) => ({ day, cents }));
  await render(
    <YAxis
      data={data}
      getY={getY}
      color="qz-color-text-default"
      height={120}
      formatLabel={(value) => `$${Math.round(value / 1000)}K`}
    />,
  );
  expect(screen.getAllByText(/K/).map(({ props }) => props.children)).toEqual([label]);
});

test('dragging a finger along a chart moves its dot, which returns to the end when the finger lifts', async () => {
  await showChart(FULL);
  const finger = createGestureController(gesture);
  await perform(() => finger.begin({ x: 100, absoluteX: 161 }));
  expect(impacts()).toBe(0);
  await perform(() => finger.activate({ x: 110, absoluteX: 171 }));
  await perform(() => finger.update({ x: 150, absoluteX: 211 }));
  // A precision of -1 allows a difference of less than 5 px, because the dot jumps to the nearest
  // sampled point of the line.
  expect(dot()).toBeCloseTo(150, -1);
  // `FULL` leaves no gaps at its ends, so the one line found is the drag line.
  expect(findDrawn('RNSVGLine')).toHaveLength(1);
  expect(useNetWorthTabStore.getState().touchedXPosition).toBe(211);
  expect(impacts()).toBe(1);

  // The phone vibrates once each time the finger reaches an edge.
  for (const x of [-5, -20, 40, -5]) await perform(() => finger.update({ x, absoluteX: x }));
  expect(dot()).toBe(0);
  // One impact came from the activation and two from reaching the left edge. Moving from -5 to -20
  // stays at the edge and adds none, while the visit to 40 lets the next -5 count again.
  expect(impacts()).toBe(3);

  await perform(() => finger.end());
  expect(dot()).toBe(300);
  expect(useNetWorthTabStore.getState().touchedXPosition).toBeNull();
  expect(impacts()).toBe(4);
});

test('a finger that starts on a chart but scrolls the page does not make the phone vibrate', async () => {
  await showChart(FULL);
  const finger = createGestureController(gesture);
  await perform(() => finger.begin({ x: 100, absoluteY: 300 }));
  // The finger moved 300 - 288 = 12 px vertically without activating the gesture. This exceeds the
  // drag distance of 10 px, so the end of the touch counts as scrolling.
  await perform(() => finger.fail({ x: 100, absoluteY: 288 }));
  expect(impacts()).toBe(0);
});

test('a chart reports the finger’s position along its line as a number from 0 to 1', async () => {
  await showChart(FULL, chartInset);
  const finger = createGestureController(gesture);
  await perform(() => finger.begin({ x: 40 }));
  await perform(() => finger.activate({ x: 10 }));
  expect(touched).toMatchObject({ x: 16, dragPositionRatio: 0 });
  // The line runs from 16 to 300, so the ratio is (158 - 16) / (300 - 16) = 0.5. Positions outside
  // the line select its nearest end.
  await perform(() => finger.update({ x: 158 }));
  expect(touched?.dragPositionRatio).toBeCloseTo(0.5, 2);
  await perform(() => finger.update({ x: 316 }));
  expect(touched).toMatchObject({ x: 300, dragPositionRatio: 1 });
});

test('removing a chart while it is touched ends the touch', async () => {
  await showChart(FULL);
  const finger = createGestureController(gesture);
  await perform(() => finger.begin({ x: 100 }));
  await perform(() => finger.activate({ x: 110, absoluteX: 171 }));
  expect(useNetWorthTabStore.getState().touchedXPosition).toBe(171);
  // The gesture gets no end event here, so the cleanup of the hook has to clear the store.
  await screen.unmount();
  expect(useNetWorthTabStore.getState().touchedXPosition).toBeNull();
});

test('a finger activates the chart after 200 ms, but a shorter tap does not', async () => {
  const setState = jest.fn();
  // Activating a gesture by its handler tag ends in this global function, so the mock counts the
  // activations requested by the timer.
  Object.assign(globalThis, { _setGestureStateSync: setState });
  await showChart(FULL);
  const finger = createGestureController(gesture);
  await perform(() => finger.begin({ x: 100 }));
  await perform(() => jest.advanceTimersByTime(190));
  await perform(() => finger.fail());
  await perform(() => jest.advanceTimersByTime(500));
  expect(setState).not.toHaveBeenCalled();
  expect(trackEvent).not.toHaveBeenCalled();
  // The tap ended without vertical movement, so it gives one impact although the gesture was never
  // activated.
  expect(impacts()).toBe(1);

  await perform(() => finger.begin({ x: 100 }));
  await perform(() => jest.advanceTimersByTime(200));
  expect(setState).toHaveBeenCalledTimes(1);
});
