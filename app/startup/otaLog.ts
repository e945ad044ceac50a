interface OtaLogEntry {
  timestamp: number;
  message: string;
  code?: string;
}

const LENGTH = 100;

const entries: OtaLogEntry[] = [];

export function addOtaLogEntry(message: string, { code }: { code?: string } = {}): void {
  entries.push({ timestamp: Date.now(), message, code });
  entries.splice(0, entries.length - LENGTH);
}

export const getOtaLog = (): readonly OtaLogEntry[] => entries;
