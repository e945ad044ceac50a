import type { Ref } from 'react';

export interface VideoHandle {
  seekTo: (seconds: number) => void;
}

/** A video that fills its parent and has no controls of its own. */
export interface VideoProps {
  ref?: Ref<VideoHandle>;
  uri: string;
  /** The video's name for screen readers. */
  title: string;
  isPlaying: boolean;
  isMuted: boolean;
  onLoad: (durationSeconds: number) => void;
  onProgress: (seconds: number) => void;
  onEnd: () => void;
  /** Called when the video runs out of data while it plays. */
  onStall: () => void;
  /** Called when the system stops the video or does not let it start. */
  onInterrupted: () => void;
  onError: () => void;
}
