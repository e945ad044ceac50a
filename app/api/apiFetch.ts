import { enterMaintenanceMode } from '~/state/slices/session/enterMaintenanceMode';
import { fetchWithTimeout } from './fetchWithTimeout';
import { isInMaintenanceMode } from './isInMaintenanceMode';

const TIMEOUT_MS = 60_000;

/** Answers the response whatever its status; maintenance shows on any of them. */
export async function apiFetch(url: string, options: RequestInit = {}): Promise<Response> {
  const response = await fetchWithTimeout(url, options, TIMEOUT_MS);
  if (isInMaintenanceMode(response)) enterMaintenanceMode();
  return response;
}
