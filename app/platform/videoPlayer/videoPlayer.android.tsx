/*
 * Plays a video with `expo-video` and translates the player's events into the callbacks of
 * `VideoProps`. Effects pass `isPlaying` and `isMuted` on to the player. `seekTo` shares the
 * `isSeeking` flag with the event handlers, so that loading caused by a seek is not reported as a
 * stall or an interruption.
 */
import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useImperativeHandle, useRef, type ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import type { VideoProps } from './types';

export function Video({ ref, uri, title, isPlaying, isMuted, ...on }: VideoProps) {
  const player = useVideoPlayer(uri, (created) =>
    Object.assign(created, { timeUpdateEventInterval: 0.25 }),
  );
  const isSeeking = useRef(false);
  useImperativeHandle(ref, () => ({
    seekTo(seconds) {
      isSeeking.current = true;
      // `seekBy` takes a distance, not a position: at 12 seconds, `seekTo(30)` moves the player by
      // 18.
      player.seekBy(seconds - player.currentTime);
    },
  }));
  useEffect(() => (isPlaying ? player.play() : player.pause()), [player, isPlaying]);
  useEffect(() => void Object.assign(player, { muted: isMuted }), [player, isMuted]);

  useEventListener(player, 'sourceLoad', ({ duration }) => on.onLoad(duration));
  useEventListener(player, 'timeUpdate', ({ currentTime }) => on.onProgress(currentTime));
  useEventListener(player, 'playToEnd', on.onEnd);
  // Reports only a stop that the app did not ask for. A player that stops while it loads is not
  // `readyToPlay`, so that case is left to `statusChange`.
  useEventListener(player, 'playingChange', (change) => {
    if (isPlaying && !change.isPlaying && player.status === 'readyToPlay' && !isSeeking.current)
      on.onInterrupted();
  });
  useEventListener(player, 'statusChange', ({ status, oldStatus }) => {
    if (status === 'error') on.onError();
    if (status === 'readyToPlay') isSeeking.current = false;
    // Only a player that was ready can stall, so the first load of a video does not count.
    if (status === 'loading' && oldStatus === 'readyToPlay' && !isSeeking.current) on.onStall();
  });

  // The type of `player` needs a cast, because TypeScript reads the types of the package's browser
  // build. Android never loads that build.
  return (
    <VideoView
      player={player as ComponentProps<typeof VideoView>['player']}
      nativeControls={false}
      contentFit="contain"
      accessibilityLabel={title}
      style={StyleSheet.absoluteFill}
    />
  );
}
