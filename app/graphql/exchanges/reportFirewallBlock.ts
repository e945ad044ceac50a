import { logger } from '~/utilities/logger/logger';
import { getPublicIPAddress } from '../getPublicIPAddress';

const INTERVAL_MS = 10_000;

let lastReportAt = -Infinity;

/**
 * Logs the device's public IP address after the firewall has blocked a request, because customer
 * support needs the address to help the user. Logs it at most once per `INTERVAL_MS`.
 */
export function reportFirewallBlock(): void {
  const now = Date.now();
  if (now - lastReportAt < INTERVAL_MS) return;
  lastReportAt = now;
  void getPublicIPAddress().then((publicIpAddress) =>
    logger.warn('Blocked by WAF', { publicIpAddress }),
  );
}
