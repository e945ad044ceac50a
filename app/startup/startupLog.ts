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

/** What start-up did and how long it took, on one millisecond clock. */
export const startupLog = {
  currentTimestamp,
  markPoint(name: string): void {
    if (!points.has(name)) points.set(name, currentTimestamp());
  },
  /** A span that already runs keeps its first start: some callers start on every render. */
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
