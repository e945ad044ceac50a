import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import type { VideoProps } from './types';

const FILL = { position: 'absolute', width: '100%', height: '100%', objectFit: 'contain' } as const;

export function Video({ ref, uri, title, isPlaying, isMuted, ...on }: VideoProps) {
  const element = useRef<HTMLVideoElement>(null);
  useImperativeHandle(ref, () => ({
    seekTo(seconds) {
      if (element.current) element.current.currentTime = seconds;
    },
  }));

  // The video begins to load as soon as the element is created. React drops events that come before
  // the element is shown, so report them here.
  const catchUp = useEffectEvent(() => {
    if (element.current?.error) on.onError();
    else if (element.current?.readyState) on.onLoad(element.current.duration);
  });
  useEffect(() => catchUp(), []);

  // A browser may refuse to play sound that the user hasn't asked for. This refusal counts as an
  // interruption.
  const onRefused = useEffectEvent(
    ({ name }: Error) => name === 'NotAllowedError' && on.onInterrupted(),
  );
  useEffect(() => {
    if (isPlaying) element.current?.play().catch((error: Error) => onRefused(error));
    else element.current?.pause();
  }, [isPlaying]);

  return (
    <video
      ref={element}
      src={uri}
      aria-label={title}
      muted={isMuted}
      playsInline
      style={FILL}
      onLoadedMetadata={({ currentTarget }) => on.onLoad(currentTarget.duration)}
      onTimeUpdate={({ currentTarget }) => on.onProgress(currentTarget.currentTime)}
      onWaiting={({ currentTarget: { seeking, currentTime } }) =>
        !seeking && currentTime > 0 && on.onStall()
      }
      onPause={({ currentTarget: { paused, ended } }) =>
        isPlaying && paused && !ended && on.onInterrupted()
      }
      onEnded={on.onEnd}
      onError={on.onError}
    />
  );
}
