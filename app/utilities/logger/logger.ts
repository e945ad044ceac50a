export type LogLevel = 'error' | 'warning' | 'info';

export interface LogEntry {
  level: LogLevel;
  message: string;
  context: Record<string, unknown>;
  /** The place of the log call. Crash reports are grouped by it. */
  stack: string | undefined;
}

export type LogSink = (entry: LogEntry) => void;

const sinks = new Set<LogSink>();

/** Sends each later log entry to `sink`. Returns a function that removes the sink. */
export function addLogSink(sink: LogSink): () => void {
  sinks.add(sink);
  return () => sinks.delete(sink);
}

const logAt =
  (level: LogLevel) =>
  (message: string, context: Record<string, unknown> = {}): void => {
    // Returns early if nobody receives the entry, because creating its stack is slow.
    if (sinks.size === 0) return;
    const entry: LogEntry = { level, message, context, stack: new Error(message).stack };
    for (const sink of sinks) {
      try {
        sink(entry);
      } catch {
        // A broken sink must not break the code that logs, nor the other sinks.
      }
    }
  };

/** The app's log. Never pass personal data, because entries are sent with crash reports. */
export const logger = {
  error: logAt('error'),
  warn: logAt('warning'),
  info: logAt('info'),
};
