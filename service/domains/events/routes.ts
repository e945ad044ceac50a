import { redact } from '../../received.ts';
import type { Answer, RestRequest, Route } from '../../service.ts';

function nameOf(event: unknown): string | null {
  if (!event || typeof event !== 'object') return null;
  const { event: track, name, type } = event as Record<string, unknown>;
  const found = track ?? name ?? type;
  return typeof found === 'string' ? found : null;
}

/**
 * Returns the id of the device that sent an event. Event clients send it in the event, not in a
 * header.
 */
function deviceOf(event: unknown): string | null {
  const { context } = (event ?? {}) as { context?: { device?: { id?: unknown } } };
  const id = context?.device?.id;
  return typeof id === 'string' ? id : null;
}

function receiveEvents({ service, fields, caller, path, body }: RestRequest): Answer {
  // Event clients send several events in one request. Store each separately, because tests search
  // for single events.
  const batch = Array.isArray(fields['batch']) ? (fields['batch'] as unknown[]) : [fields];
  const at = new Date().toISOString();
  for (const event of body.length > 0 ? batch : []) {
    service.events.add({
      at,
      path,
      device: caller.device ?? deviceOf(event),
      name: nameOf(event),
      body: redact(event),
    });
  }
  return { json: { success: true } };
}

const routes: Route[] = [
  { method: 'POST', path: '/events/*', handler: receiveEvents },
  {
    method: 'GET',
    path: '/events/v1/projects/:key/settings',
    handler: () => ({ json: { integrations: { 'Segment.io': {} }, plan: {}, edgeFunction: {} } }),
  },
];

export default routes;
