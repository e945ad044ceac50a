/*
 * Checks the rendered placeholders: their time measurement, their label and busy state for screen
 * readers, that each ready-made screen renders something, and that a fixed opacity stops the
 * pulse. The monitoring service is a fake that records its calls and whose results a test can
 * script. All tests share it, so it is reset before each one.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { monitoring } from '~/platform/monitoring/monitoring';
import type { Fake } from '~/platform/testing/createFake';
import { ScreenWrapperContext } from '../screen/ScreenWrapperContext';
import { SkeletonScreen as ScreenSkeletons } from './screens/SkeletonScreen';
import { SkeletonBox } from './SkeletonBox';
import { SkeletonScreen } from './SkeletonScreen';
import { SkeletonSpacer } from './SkeletonSpacer';

const fake = monitoring as Fake<typeof monitoring>;
/**
 * Flattens each recorded call into one array with the method first, such as ['finishSpan',
 * 'first'].
 */
const spans = () => fake.calls.map(({ method, args }) => [method, ...args]);

beforeEach(() => fake.reset());

test('a loading placeholder’s timer stops, even if it starts after the placeholder has disappeared', async () => {
  // Replaced by the promise's `resolve` once `startSpan` runs, so the test decides when the span
  // has started.
  let begin = (_id: string) => {};
  fake.script({ startSpan: () => new Promise((resolve) => (begin = resolve)) });
  const inScreen = (screenName: string | null) => (
    <ScreenWrapperContext value={{ screenType: 'full', route: null, screenName }}>
      <SkeletonScreen />
    </ScreenWrapperContext>
  );
  await render(inScreen('Spending'));
  const tags = { screenName: 'Spending', parentComponentType: 'SkeletonScreen' };
  expect(spans()).toEqual([['startSpan', 'loading_component_mounted', tags]]);
  await screen.unmount();
  // Unmounting has already called `finish`, but that still waits for the id, so there is no second
  // call yet.
  expect(spans()).toHaveLength(1);
  begin('first');
  // `finish` continues in a microtask after the promise resolves, so the test must yield before it
  // looks for the call.
  await Promise.resolve();
  await Promise.resolve();
  expect(spans()[1]).toEqual(['finishSpan', 'first']);
});

test('a loading placeholder appears and disappears without an error if measuring its time fails', async () => {
  fake.script({ startSpan: () => Promise.reject(new Error('offline')) });
  await render(<SkeletonScreen />);
  await screen.unmount();
  // Only the start is recorded: the rejected promise makes `finish` throw, and catch, before it
  // reaches `finishSpan`.
  expect(spans()).toHaveLength(1);
});

test('screen readers announce a screen that is still loading', async () => {
  await render(<SkeletonScreen />);
  expect(screen.getByLabelText('Screen is currently loading').props).toMatchObject({
    accessible: true,
    accessibilityState: { busy: true },
  });
  await screen.rerender(<ScreenSkeletons.Transactions />);
  expect(screen.getByLabelText('The Transactions tab is currently loading')).toBeOnTheScreen();
});

// Takes the screens from the properties attached to the component, so a newly attached one is
// tested without a change here.
test.each(Object.entries(ScreenSkeletons))(
  'the loading placeholder `%s` is not empty',
  async (_name, Screen) => {
    await render(<Screen />);
    expect(screen.toJSON()).not.toBeNull();
  },
);

test('a box in a loading placeholder does not pulse if it has a fixed opacity', async () => {
  await render(<SkeletonBox testID="box" opacity={0.3} />);
  const box = StyleSheet.flatten(screen.getByTestId('box').props.style);
  expect(box).toMatchObject({ opacity: 0.3 });
  expect(box).not.toHaveProperty('animationName');
  await render(<SkeletonSpacer testID="spacer" height={16} />);
  const spacer = screen.getByTestId('spacer');
  const [band] = spacer.children;
  // The spacer passes its height to the outer box and to the band separately, so both are checked.
  for (const part of [spacer, band]) {
    const style = StyleSheet.flatten(typeof part === 'object' ? part.props.style : undefined);
    expect(style.height).toBe(16);
  }
});
