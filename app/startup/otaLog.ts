/*
 * Keeps the latest 100 log entries about updates in a Zustand store, newest last.
 */
import { create } from 'zustand';

export interface OtaLogEntry {
  timestamp: number;
  message: string;
  code?: string;
}

const LENGTH = 100;

export const useOtaLogEntries = create<readonly OtaLogEntry[]>(() => []);

export function addOtaLogEntry(message: string, { code }: { code?: string } = {}): void {
  const entry = { timestamp: Date.now(), message, code };
  // `true` replaces the state, because merging would turn the array into a plain object.
  useOtaLogEntries.setState((entries) => [...entries, entry].slice(-LENGTH), true);
}
