import type { Ref } from 'react';

export interface VideoHandle {
  seekTo: (seconds: number) => void;
}

/** A video that fills its parent and has no controls of its own. */
export interface VideoProps {
  ref?: Ref<VideoHandle>;
  uri: string;
  /** What a screen reader calls it. */
  title: string;
  isPlaying: boolean;
  isMuted: boolean;
  onLoad: (durationSeconds: number) => void;
  onProgress: (seconds: number) => void;
  onEnd: () => void;
  /** It has run out of data while playing. */
  onStall: () => void;
  /** The system has stopped it, or won't let it start. */
  onInterrupted: () => void;
  onError: () => void;
}
