/*
 * Holds the playback state of one video and gives the screen its controls, with a `video` object
 * of callbacks for the player. Commands go down through the `player` ref and `isPlaying`; load,
 * progress, end and error reports come back and update the state. Viewing progress is passed on to
 * `useViewing` through `reach` and `end`.
 */
import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { VideoItem } from '~/components/learning/FinEdItem';
import type { VideoHandle } from '~/platform/videoPlayer/types';
import { useRedux } from '~/state/store/useRedux';
import { COMPLETION_THRESHOLD } from '../useFinEdCenterContentTrackEvent';
import { useViewing, type ViewerProps } from '../useViewing';

type Status = 'playing' | 'paused' | 'ended' | 'failed';

export function useVideoPlayback(props: ViewerProps<VideoItem>) {
  const { events, reach, end } = useViewing(props, COMPLETION_THRESHOLD);
  const player = useRef<VideoHandle>(null);
  const [status, setStatus] = useState<Status>('playing');
  const [isMuted, setIsMuted] = useState(false);
  const [seconds, setSeconds] = useState(0);
  const [loadedDuration, setLoadedDuration] = useState<number>();
  const [attempt, setAttempt] = useState(0);
  // The item's own duration serves until the player reports the real one.
  const duration = loadedDuration ?? props.item.durationSeconds;

  // The video pauses when the user opens the transcript or another app. It does not restart by
  // itself when they return.
  const isFocused = useIsFocused();
  const isInBackground = useRedux((state) => state.appState.state === 'background');
  // Sets state during render, which React allows for the component's own state. It cannot loop,
  // because the next render finds the status `paused`.
  if (status === 'playing' && (!isFocused || isInBackground)) setStatus('paused');

  const seek = (to: number) => {
    player.current?.seekTo(to);
    setSeconds(to);
    // Seeking back from the end leaves the video paused, not playing.
    if (status === 'ended' && to < duration) setStatus('paused');
  };

  return {
    status,
    seconds,
    duration,
    attempt,
    isLoading: loadedDuration === undefined && status !== 'failed',
    seek,
    togglePlay: () => {
      // `status` still reads `ended` in this closure after `seek(0)`, so the next line sets
      // `playing` and overrides the pause that `seek` queued.
      if (status === 'ended') seek(0);
      setStatus(status === 'playing' ? 'paused' : 'playing');
    },
    toggleMute: () => {
      (isMuted ? events.videoUnmutedEvent : events.videoMutedEvent)?.();
      setIsMuted(!isMuted);
    },
    // Keeps `seconds`, so that `onLoad` can resume where the failed attempt stopped.
    retry: () => {
      setAttempt(attempt + 1);
      setLoadedDuration(undefined);
      setStatus('playing');
    },
    video: {
      ref: player,
      isPlaying: status === 'playing',
      isMuted,
      onLoad: (length: number) => {
        setLoadedDuration(length);
        if (seconds > 0) player.current?.seekTo(seconds);
      },
      onProgress: (now: number) => {
        // Ignores progress until the video has loaded, so that an early report cannot overwrite
        // the position `onLoad` is about to restore.
        if (loadedDuration === undefined) return;
        setSeconds(now);
        reach(now / duration);
      },
      onEnd: () => {
        setStatus('ended');
        reach(1);
        end();
      },
      onStall: () => events.videoStalledEvent?.(),
      // Reads the latest status, so that an interruption cannot replace `ended` or `failed` with
      // `paused`.
      onInterrupted: () => setStatus((now) => (now === 'playing' ? 'paused' : now)),
      onError: () => setStatus('failed'),
    },
  };
}
