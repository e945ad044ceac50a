/*
 * Stores the push tokens of phones and logs failed attempts to link a bank. A token is kept only
 * as its digest, which is also the table's key, so saving and disabling reach the same row by
 * hashing the same text.
 */
import { digest } from '../../auth/secrets.ts';
import { deviceUid } from '../../auth/sessions.ts';
import { unauthorized } from '../../auth/unauthorized.ts';
import type { Answer, RestRequest, Route } from '../../service.ts';
import { textField } from '../../support/textField.ts';

function savePushToken({ service: { db }, identity, fields, headers }: RestRequest): Answer {
  const token = textField(fields, 'token');
  // Checked before the token, so a request that lacks both gets the unauthorized answer and not
  // the 422.
  if (!identity.userId) return unauthorized;
  if (!token) return { status: 422, json: { status: 'error', message: 'Token is missing' } };
  // If another user logs in on the same device, its push token moves to them.
  db.prepare(
    `INSERT INTO device_tokens (digest, user_id, device_uid, is_enabled, saved_at)
     VALUES (?, ?, ?, 1, ?)
     ON CONFLICT (digest) DO UPDATE SET user_id = excluded.user_id, is_enabled = 1,
       device_uid = excluded.device_uid, saved_at = excluded.saved_at`,
  ).run(digest(token), identity.userId, deviceUid(headers), Date.now());
  return { json: { status: 'ok' } };
}

/**
 * Needs no session, because it runs during logout. The token is proof enough, because only the
 * device knows it.
 */
function disablePushToken({ service: { db }, fields }: RestRequest): Answer {
  // Keeps the row, so the next save turns it on again through its conflict clause. An unknown
  // token matches no row and is still answered with “ok”.
  db.prepare('UPDATE device_tokens SET is_enabled = 0 WHERE digest = ?').run(
    digest(textField(fields, 'token')),
  );
  return { json: { status: 'ok' } };
}

function logLinkFailure({ service, identity, caller, fields, path }: RestRequest): Answer {
  // Returns before the event is added, so a refused request leaves no trace in the log.
  if (!identity.userId) return unauthorized;
  service.events.add({
    at: new Date().toISOString(),
    path,
    device: caller.device,
    name: 'Link failure',
    body: fields,
  });
  return { json: { status: 'ok' } };
}

const routes: Route[] = [
  { method: 'POST', path: '/client-api/api/device-tokens/save', handler: savePushToken },
  {
    method: 'POST',
    path: '/client-api/api/device-tokens/disable-token',
    handler: disablePushToken,
  },
  { method: 'PUT', path: '/client-api/api/logLinkFailure', handler: logLinkFailure },
];

export default routes;
