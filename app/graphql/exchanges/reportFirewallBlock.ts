import { logger } from '~/utilities/logger/logger';
import { getPublicIPAddress } from '../getPublicIPAddress';

const INTERVAL_MS = 10_000;

let lastReportAt = -Infinity;

/**
 * Logs the device's public IP address after the firewall has blocked it, so that customer support
 * can help. Several blocks within `INTERVAL_MS` are logged once.
 */
export function reportFirewallBlock(): void {
  const now = Date.now();
  if (now - lastReportAt < INTERVAL_MS) return;
  lastReportAt = now;
  void getPublicIPAddress().then((publicIpAddress) =>
    logger.warn('Blocked by WAF', { publicIpAddress }),
  );
}
