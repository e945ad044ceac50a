import { useVideoPlayer, VideoView } from 'expo-video';
import { type ComponentProps, useEffect } from 'react';
import { useIsAppActive } from '~/utilities/react/useIsAppActive';
import type { LoopingVideoProps } from './types';

/** A silent film that repeats for as long as it is shown. */
export function LoopingVideo({ uri, size, isStill = false }: LoopingVideoProps) {
  const player = useVideoPlayer(uri, (created) =>
    Object.assign(created, {
      loop: true,
      muted: true,
      staysActiveInBackground: false,
      allowsExternalPlayback: false,
    }),
  );
  // Android pauses the film behind another app, and doesn't continue it afterwards.
  const isPlaying = useIsAppActive() && !isStill;
  // A browser's player can't start before its view stands.
  useEffect(() => (isPlaying ? player.play() : player.pause()), [isPlaying, player]);
  return (
    <VideoView
      player={player as ComponentProps<typeof VideoView>['player']}
      nativeControls={false}
      style={{ width: size, height: size }}
    />
  );
}
