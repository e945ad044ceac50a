export interface LoopingVideoProps {
  uri: string;
  /** The edge of its square in px. */
  size: number;
  /** Shows the first picture only. */
  isStill?: boolean | undefined;
}
