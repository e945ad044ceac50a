export type SpanExtras = Record<string, string | number | boolean>;

export interface Timespan {
  startTime: number;
  endTime?: number;
  totalTime?: number;
  startExtras?: SpanExtras;
  endExtras?: SpanExtras;
}

const points = new Map<string, number>();
const timespans = new Map<string, Timespan>();

const currentTimestamp = (): number => performance.now();

/**
 * Records the steps of start-up and their durations. All times are in milliseconds on the same
 * clock.
 */
export const startupLog = {
  currentTimestamp,
  markPoint(name: string): void {
    if (!points.has(name)) points.set(name, currentTimestamp());
  },
  /**
   * Keeps the first start time if the span already exists, because some callers run on every
   * render.
   */
  startTimespan(name: string, startTime = currentTimestamp(), startExtras?: SpanExtras): void {
    if (!timespans.has(name)) timespans.set(name, { startTime, startExtras });
  },
  stopTimespan(name: string, endExtras?: SpanExtras): void {
    const span = timespans.get(name);
    if (!span || span.endTime !== undefined) return;
    span.endTime = currentTimestamp();
    span.totalTime = span.endTime - span.startTime;
    span.endExtras = endExtras;
  },
  addTimespan(name: string, startTime: number, endTime: number): void {
    timespans.set(name, { startTime, endTime, totalTime: endTime - startTime });
  },
  hasTimespan: (name: string): boolean => timespans.has(name),
  getPoint: (name: string): number | undefined => points.get(name),
  getPoints: (): ReadonlyMap<string, number> => points,
  getTimespans: (): ReadonlyMap<string, Timespan> => timespans,
  clear(): void {
    points.clear();
    timespans.clear();
  },
};
