import { type ProgressRingSize, progressRingSizeConfig } from './progressRingSizeConfig';

interface Dashes {
  strokeDasharray: [drawn: number, empty: number];
  strokeDashoffset: number;
}

/**
 * How the two circles of a ring are dashed so that one shows what is done and the other the rest,
 * with a gap at both ends. Null for one that doesn't show.
 */
export function getRingDashes(progress: number, size: ProgressRingSize) {
  const { ringSize, strokeWidth, gap } = progressRingSizeConfig[size];
  const radius = (ringSize - strokeWidth) / 2;
  const circumference = 2 * Math.PI * radius;
  const rest = circumference * (1 - progress);
  const gaps = progress > 0 && progress < 1 ? 2 * gap : 0;
  const track = rest - gaps;

  const done: Dashes | null =
    progress > 0 ? { strokeDasharray: [circumference, rest], strokeDashoffset: rest } : null;
  // Of a nearly full ring nothing is left between the gaps.
  const left: Dashes | null =
    track > 0
      ? {
          strokeDasharray: [track, circumference + gaps / 2],
          strokeDashoffset: rest + track,
        }
      : null;
  return { radius, done, left };
}
