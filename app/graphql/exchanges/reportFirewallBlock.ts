import { logger } from '~/utilities/logger/logger';
import { getPublicIPAddress } from '../getPublicIPAddress';

const INTERVAL_MS = 10_000;

let lastReportAt = -Infinity;

/** Support needs the address that the firewall refused. A burst of refusals gives one report. */
export function reportFirewallBlock(): void {
  const now = Date.now();
  if (now - lastReportAt < INTERVAL_MS) return;
  lastReportAt = now;
  void getPublicIPAddress().then((publicIpAddress) =>
    logger.warn('Blocked by WAF', { publicIpAddress }),
  );
}
