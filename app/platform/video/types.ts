export interface LoopingVideoProps {
  uri: string;
  /** Width and height in px. */
  size: number;
  /** Shows only the first picture of the video. */
  isStill?: boolean | undefined;
}
