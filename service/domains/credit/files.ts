import { contextFor, type ServiceContext } from '../../context.ts';
import type { Answer, RestRequest } from '../../service.ts';
import { lookUp } from '../../support/lookUp.ts';
import { sealForSession, unsealForSession } from '../../support/sealForSession.ts';
import { alertsOf } from './alerts.ts';
import { scoresOf } from './monitoring.ts';
import { issuedReport } from './report.ts';
import { isVerified, subscriptionOf } from './subscription.ts';

/**
 * How long the address of a file works. The app may load an alert's file minutes after the list of
 * alerts, when the user presses "Show More".
 */
const LIFETIME_MS = 30 * 60_000;

const FILES = {
  'credit-report.txt'(context: ServiceContext) {
    const report = issuedReport(context);
    return report && [{ data: [JSON.parse(report.document) as unknown] }];
  },
  'score-history.txt': (context: ServiceContext) => [{ data: scoresOf(context) }],
  'credit-alert.txt'(context: ServiceContext, alertId?: string) {
    const alert = alertsOf(context).find(({ id }) => id === alertId);
    return alert && { alerts: [JSON.parse(alert.document) as unknown] };
  },
};

export function fileUrl(
  context: ServiceContext,
  name: keyof typeof FILES,
  alertId?: string,
): string {
  const token = sealForSession(context, `bureau ${name}`, LIFETIME_MS, { alertId });
  return `http://${context.headers.host ?? 'localhost:4000'}/bureau/${token}/${name}`;
}

export function serveFile({ service, params: { token = '', name = '' } }: RestRequest): Answer {
  const bearer = unsealForSession<{ alertId?: string }>(service.db, `bureau ${name}`, token);
  const context = bearer && contextFor(service, bearer.userId);
  const read = lookUp<(context: ServiceContext, alertId?: string) => unknown>(FILES, name);
  const content = context && isVerified(subscriptionOf(context)) && read?.(context, bearer.alertId);
  if (!content) return { status: 403, json: { message: 'This address has expired' } };
  return {
    // The first two headers prevent browsers from running the file as a script. Otherwise, another
    // website could read the credit data that way.
    headers: {
      'content-type': 'text/plain; charset=utf-8',
      'x-content-type-options': 'nosniff',
      'cache-control': 'no-store',
    },
    body: `IMC.TUI.Integration._callback(${JSON.stringify(content)});`,
  };
}
