import { useVideoPlayer, VideoView } from 'expo-video';
import { type ComponentProps, useEffect } from 'react';
import { useIsAppActive } from '~/utilities/react/useIsAppActive';
import type { LoopingVideoProps } from './types';

export function LoopingVideo({ uri, size, isStill = false }: LoopingVideoProps) {
  const player = useVideoPlayer(uri, (created) =>
    Object.assign(created, {
      loop: true,
      muted: true,
      staysActiveInBackground: false,
      allowsExternalPlayback: false,
    }),
  );
  // Android pauses the video while another app is in front, and does not continue it afterwards. So
  // `isPlaying` changes with the app's state, and the effect below starts the video again.
  const isPlaying = useIsAppActive() && !isStill;
  // Starts the player in an effect, because a browser's player can't start before its view exists.
  useEffect(() => (isPlaying ? player.play() : player.pause()), [isPlaying, player]);
  return (
    <VideoView
      player={player as ComponentProps<typeof VideoView>['player']}
      nativeControls={false}
      style={{ width: size, height: size }}
    />
  );
}
