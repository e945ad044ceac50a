/*
 * Chooses between a bar that shows a known percentage and one that fills over time. Both share the
 * variant and the box properties.
 */
import { StaticProgressBar, type StaticProgressBarProps } from './StaticProgressBar';
import { WaitingProgressBar, type WaitingProgressBarProps } from './WaitingProgressBar';

export const ProgressBarMetricsConfig = {
  defaults: ['variant', 'progress', 'forceComplete', 'maxPercent', 'isAnimated', 'durationAlign'],
  variant: 'dataPrimary',
  progress: 0,
  forceComplete: false,
  maxPercent: 100,
  isAnimated: false,
  durationAlign: 'center',
} as const;

/**
 * `Partial` makes `variant` optional, although both bars require it. The default below fills it
 * in.
 */
export type ProgressBarProps = Partial<StaticProgressBarProps> &
  Partial<WaitingProgressBarProps> & {
    /**
     * Fills the bar gradually within `durationInSeconds`, instead of showing `progress`. Use this
     * if the real progress is unknown.
     */
    isAnimated?: boolean | undefined;
  };

export function ProgressBar({
  variant = 'dataPrimary',
  isAnimated = false,
  progress,
  labelLeft,
  labelRight,
  durationInSeconds,
  maxPercent,
  easing,
  forceComplete,
  durationLabel,
  durationAlign,
  ...outer
}: ProgressBarProps) {
  // Each bar gets only the named properties it understands, so `progress` has no effect on an
  // animated bar. Absent ones arrive as undefined, which triggers the defaults of that bar.
  return isAnimated ? (
    <WaitingProgressBar
      {...{ durationInSeconds, maxPercent, easing, forceComplete, durationLabel, durationAlign }}
      {...outer}
      variant={variant}
    />
  ) : (
    <StaticProgressBar {...outer} {...{ variant, progress, labelLeft, labelRight }} />
  );
}
