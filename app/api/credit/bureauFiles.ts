import type { BureauReport } from '~/models/credit/CreditReport';
import type { CreditAlert } from '~/models/credit/RecentEvent';
import { logger } from '~/utilities/logger/logger';
import { fetchWithTimeout } from '../fetchWithTimeout';
import { getBuiltInDocument } from './getBuiltInDocument';

const CALLBACK = 'IMC.TUI.Integration._callback(';
const TIMEOUT_MS = 30_000;

type DataType = 'Credit Report' | 'Credit Alert' | 'Historical Credit Data';

/**
 * Parses a file of the credit bureau. The file is a script that contains JSON, but it is only read
 * as text and never run.
 */
export function parseExperianTextResponse(text: string, dataType: DataType): unknown {
  try {
    return JSON.parse(text.replace(CALLBACK, '').replace(/\);$/, ''));
  } catch (cause) {
    const error = new Error(`Error parsing Experian ${dataType}`, { cause });
    logger.error('Error parsing Experian JSON', { error, preamble: text.slice(0, 20), dataType });
    throw error;
  }
}

/** Loads a file of the credit bureau. Sends no session data, because the URL alone gives access. */
async function readFile(url: string, dataType: DataType): Promise<unknown> {
  const builtIn = getBuiltInDocument(url);
  if (builtIn) return builtIn;
  const text = await fetchWithTimeout(url, { credentials: 'omit' }, TIMEOUT_MS, (response) => {
    if (response.ok) return response.text();
    const { status, statusText } = response;
    const error = new Error(
      `Error fetching Experian ${dataType}: HTTP ${status} ${statusText ?? ''}`.trim(),
    );
    logger.error('Error fetching Experian data', { error, status, statusText, dataType });
    throw error;
  });
  return parseExperianTextResponse(text, dataType);
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

function firstRecord(list: unknown): Record<string, unknown> | null {
  const first: unknown = Array.isArray(list) ? list[0] : null;
  return isRecord(first) ? first : null;
}

/**
 * Returns the entries of a report or history file, which has the form `[{ data: entries }]`.
 * Returns null if the file has another form.
 */
export function getFileEntries(file: unknown): Record<string, unknown>[] | null {
  const entries = firstRecord(file)?.['data'];
  return Array.isArray(entries) ? entries.filter(isRecord) : null;
}

export const fetchCreditReport = async (url: string): Promise<BureauReport | null> =>
  getFileEntries(await readFile(url, 'Credit Report'))?.[0] ?? null;

export async function fetchCreditReportAlert(url: string): Promise<CreditAlert | null> {
  const file = await readFile(url, 'Credit Alert');
  const alert = firstRecord(isRecord(file) && file['alerts']);
  // Logs only the field names, because the values are personal data.
  if (!alert)
    logger.error('Failed to fetch any alert data for Credit Alert', {
      fields: Object.keys(file ?? {}),
    });
  return alert;
}

export const fetchHistoricalCreditReport = (url: string) => readFile(url, 'Historical Credit Data');
