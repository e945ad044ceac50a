/*
 * Checks, with a mocked player, that `LoopingVideo` starts again after a pause that it did not
 * cause itself.
 */
import { act, render } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { LoopingVideo } from './video';

const mockPlayer = { playing: false, play: jest.fn(), pause: jest.fn() };
jest.mock('expo-video', () => ({ useVideoPlayer: () => mockPlayer, VideoView: () => null }));

test('a repeating video continues when the user returns from another app', async () => {
  // Keeps `playing` in step with the calls, so the test can check the outcome instead of counting
  // calls.
  mockPlayer.play.mockImplementation(() => void (mockPlayer.playing = true));
  mockPlayer.pause.mockImplementation(() => void (mockPlayer.playing = false));
  // Has to come before the rendering, to record the listeners that are added then.
  const listen = jest.spyOn(AppState, 'addEventListener');
  await render(<LoopingVideo uri="https://films.test/1.mp4" size={200} />);
  expect(mockPlayer.playing).toBe(true);
  const tell = async (state: 'active' | 'background') =>
    act(async () => listen.mock.calls.forEach(([, listener]) => listener(state)));
  // Simulates that the player pauses by itself when the app is in the background.
  mockPlayer.playing = false;
  // Needed because the effect in `LoopingVideo` runs again only if the app's state has changed in
  // between.
  await tell('background');
  expect(mockPlayer.playing).toBe(false);
  await tell('active');
  expect(mockPlayer.playing).toBe(true);
});
