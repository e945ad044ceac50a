import { type ProgressRingSize, progressRingSizeConfig } from './progressRingSizeConfig';

interface Dashes {
  strokeDasharray: [drawn: number, empty: number];
  strokeDashoffset: number;
}

/**
 * Returns the dash patterns for the two parts of a ring: the filled part as `done`, and the
 * remaining part as `left`. A part that is not visible is null.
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
  // If the ring is nearly full, the remaining arc is not drawn, because the gaps at its ends fill
  // the whole space.
  const left: Dashes | null =
    track > 0
      ? {
          strokeDasharray: [track, circumference + gaps / 2],
          strokeDashoffset: rest + track,
        }
      : null;
  return { radius, done, left };
}
