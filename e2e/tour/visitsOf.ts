/*
 * Turns a stop into its visits: none if it has `hosts` or `forwards`.
 */
import type { Stop, Visit } from './Stop.ts';

export function visitsOf(stop: Stop): Visit[] {
  if (Array.isArray(stop)) return stop;
  return 'hosts' in stop || 'forwards' in stop ? [] : [stop];
}
