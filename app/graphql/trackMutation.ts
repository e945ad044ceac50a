/*
 * Wraps a mutation in a monitoring resource that is closed even if `run` throws, and passes the
 * result or exception on unchanged.
 */
import { monitoring } from '~/platform/monitoring/monitoring';
import { getQueryName } from './getQueryName';
import { takeNextNumber } from './takeNextNumber';

/** Reports to monitoring how long a mutation takes. */
export async function trackMutation<Result extends { error?: unknown }>(
  document: unknown,
  run: () => Promise<Result>,
): Promise<Result> {
  const url = `mutate:${getQueryName(document) ?? ''}`;
  const key = `${url}:${takeNextNumber()}`;
  monitoring.startResource(key, 'POST', url);
  // Stays 500 both when `run` throws and when its result contains an error.
  let status = 500;
  try {
    const result = await run();
    if (!result.error) status = 200;
    return result;
  } finally {
    monitoring.stopResource(key, status, 'other');
  }
}
