/*
 * Drives the video viewer through a fake player: the tests call the callbacks that the viewer
 * passes to it, as a real player would, and then check the controls and the events sent. `open`
 * has to run first, because it clears earlier calls and reports the video as loaded.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { trackEvent } from '~/analytics/trackEvent';
import type { VideoItem } from '~/components/learning/FinEdItem';
import { Route } from '~/navigation/helpers/Route';
import type { VideoProps } from '~/platform/videoPlayer/types';
import { seeks } from '~/platform/videoPlayer/videoPlayer.fake';
import { setAppState } from '~/state/slices/appState/setAppState';
import { renderScreen } from '~/testing/renderScreen';
import { FinEdCenterVideo } from './FinEdCenterVideo';

jest.mock('~/analytics/trackEvent');

const item = {
  id: 'v',
  title: 'Saving',
  contentType: 'video',
  durationSeconds: 40,
  content: { src: 'a.webm' },
} as VideoItem;
/**
 * Looked up anew at each call, because a render replaces the props and their callbacks.
 */
const video = () => screen.getByLabelText('Video: Saving').props as VideoProps;
/**
 * Shortens each call to its name and its data, or the carousel if there is no data. A bare
 * `['VIDEO_MUTED']` therefore also shows that this event carries no carousel.
 */
const sent = () =>
  jest
    .mocked(trackEvent)
    .mock.calls.map(([name, { data, carousel } = {}]) =>
      [name.replace('FinEdCenter ', ''), data ?? carousel].filter(Boolean),
    );

async function open() {
  jest.clearAllMocks();
  const view = await renderScreen(
    () => <FinEdCenterVideo item={item} entryPoint="Learning" carousel="Hero" close={() => {}} />,
    {
      route: Route.AppModal_FinEdCenterVideoView,
    },
  );
  // The player reports 100 seconds, which the position bar uses in place of the item's 40.
  await act(async () => video().onLoad(100));
  return view;
}

test('leaving a video early reports the furthest position that was played', async () => {
  const { unmount } = await open();
  // 89.9 of 100 is 0.899, just short of completion, though it is reported rounded as "0.90". The
  // later drop to 10 must not lower it.
  await act(async () => video().onProgress(89.9));
  await act(async () => video().onProgress(10));
  await fireEvent.press(screen.getByLabelText('Mute'));
  expect(video().isMuted).toBe(true);
  await unmount();
  expect(sent()).toEqual([
    ['CONTENT_VIEWED', {}],
    ['VIDEO_MUTED'],
    ['CONTENT_ABANDONED', { percent_progress: '0.90' }],
  ]);
});

test('a video that resumes after an error and is then played again counts as completed only once', async () => {
  const { unmount } = await open();
  await act(async () => video().onProgress(42));
  await act(async () => video().onError());
  await fireEvent.press(screen.getByLabelText('Try again'));
  expect(video().isPlaying).toBe(true);
  await act(async () => video().onLoad(100));
  // The player loaded after the error has to continue at 42, where the first one stopped.
  expect(seeks).toEqual([42]);
  await act(async () => video().onEnd());
  expect(screen.getByText('Thanks for watching!')).toBeTruthy();
  await fireEvent.press(screen.getByLabelText('Play again'));
  await act(async () => video().onEnd());
  await unmount();
  expect(sent()).toEqual([['CONTENT_VIEWED', {}], ['CONTENT_COMPLETED']]);
});

test('the user can rewind a video that has ended, but not move beyond its start or end', async () => {
  await open();
  const position = () => screen.getByRole('adjustable', { name: 'Position' });
  const step = (actionName: string) =>
    fireEvent(position(), 'accessibilityAction', { nativeEvent: { actionName } });
  await act(async () => video().onProgress(3));
  // A step is 5 seconds: 3 - 5 stops at 0, 98 + 5 stops at 100, and 100 - 5 gives 1:35.
  await step('decrement');
  expect(position()).toHaveAccessibilityValue({ now: 0, text: '0:00 of 1:40' });
  await act(async () => video().onProgress(98));
  await step('increment');
  expect(position()).toHaveAccessibilityValue({ now: 100 });
  await act(async () => video().onEnd());
  await step('decrement');
  expect(position()).toHaveAccessibilityValue({ text: '1:35 of 1:40' });
  expect(video().isPlaying).toBe(false);
  await fireEvent.press(screen.getByLabelText('Play'));
  expect(video().isPlaying).toBe(true);
  // Returning to the app must not restart the video by itself.
  for (const state of ['background', 'active'] as const) await act(() => setAppState(state));
  expect(video().isPlaying).toBe(false);
});
