/*
 * Lets tests prepare and inspect a running service through requests under `/test`. `testAnswer`
 * looks up a request's method and path in a fixed table, then falls back to the controls that
 * `discover` finds in the domains. Handlers work directly on the service's database and its lists
 * of requests, events and mail, and return JSON. A handler reports a problem by throwing, which
 * `testAnswer` turns into a 400 reply, while an unknown call gets a 404.
 */
import { forgetGuesses } from './auth/guesses.ts';
import { createUser, findUser, findUserByEmail } from './auth/users.ts';
import { createVelmorAccount } from './auth/velmorAccounts.ts';
import { digestPassword } from './auth/passwords.ts';
import { catchUp } from './catchUp.ts';
import { contextFor, userDayOf } from './context.ts';
import { CREDIT_USERS } from './domains/credit/samples.ts';
import { lookUp } from './support/lookUp.ts';
import { discover } from './discover.ts';
import type { Controls } from './domain.ts';
import { inTransaction } from './inTransaction.ts';
import type { Answer, RestRequest } from './service.ts';
import { textField } from './support/textField.ts';
import type { Control } from './testControls.ts';

function addUser({ service, fields }: RestRequest): Answer {
  const { db } = service;
  const { email, name, password, velmorAccount } = fields as {
    email: string;
    name: string;
    password?: string;
    velmorAccount?: 'joined' | 'separate' | 'none';
  };
  const id = inTransaction(db, () => {
    // Leaving out `velmorAccount` has the same effect as `joined`. With `separate`, the user is
    // created without a joined account, and the block below makes an account with the same email.
    const userId = createUser(db, {
      email,
      name,
      password: password ?? null,
      hasVelmorAccount: velmorAccount === undefined || velmorAccount === 'joined',
    });
    if (velmorAccount === 'separate') {
      // Only the first two words of the name are used: `Ada` gives an empty last name, and a third
      // word is dropped.
      const [firstName = '', lastName = ''] = name.split(' ');
      const passwordDigest = digestPassword(password ?? 'separate');
      createVelmorAccount(db, { email, firstName, lastName, passwordDigest });
    }
    db.prepare('UPDATE users SET is_admin = ?, is_test_user = ? WHERE id = ?').run(
      Number(fields['admin'] === true),
      Number(fields['isTestUser'] === true),
      userId,
    );
    if (fields['credit'] !== undefined) {
      const make = lookUp(CREDIT_USERS, textField(fields, 'credit'));
      if (!make) throw new Error('There is no such kind of credit user');
      make(userDayOf(contextFor(service, userId)));
    }
    return userId;
  });
  return { json: { id } };
}

/**
 * In the lists, a filter applies only if its parameter is present, and all present ones must
 * match. `DELETE /test` is wider: it removes requests and events that match either the user or the
 * device.
 */
const handlers: Record<string, (request: RestRequest) => Answer> = {
  'POST /test/controls': ({ service, fields }) => ({
    json: { id: service.controls.add(fields as Control) },
  }),
  'POST /test/users': addUser,
  'GET /test/requests': ({ service, query }) => ({
    json: service.requests.list((request) =>
      (['operation', 'path', 'method', 'user', 'device'] as const).every(
        (name) => !query.has(name) || request[name] === query.get(name),
      ),
    ),
  }),
  'GET /test/events': ({ service, query }) => ({
    json: service.events.list((event) =>
      (['name', 'device'] as const).every(
        (name) => !query.has(name) || event[name] === query.get(name),
      ),
    ),
  }),
  'GET /test/mail': ({ service, query }) => ({
    json: service.mail.list(({ to }) => !query.has('to') || to === query.get('to')),
  }),
  'DELETE /test': ({ service, query }) => {
    const [user, device] = [query.get('user'), query.get('device')];
    service.controls.clear({ user, device });
    const isTheirs = (item: { user?: string | null; device: string | null }) =>
      (!user && !device) || (!!user && item.user === user) || (!!device && item.device === device);
    service.requests.remove(isTheirs);
    service.events.remove(isTheirs);
    if (!user && !device) {
      service.mail.remove();
      service.db.exec('DELETE FROM device_accounts');
    }
    // Runs for a user or a full reset, but not for a device alone. A known id is turned into the
    // user's email, and any other value is passed on as it is.
    if (user || !device)
      forgetGuesses(service.db, user && (findUser(service.db, user)?.email ?? user));
    return { json: { status: 'ok' } };
  },
};

function domainControl(call: string): ((request: RestRequest) => Answer) | undefined {
  const [, control] =
    discover<Controls>('controls')
      .flatMap(({ domain, value }) =>
        Object.entries(value).map(([name, run]) => [`POST /test/${domain}/${name}`, run] as const),
      )
      .find(([name]) => name === call) ?? [];
  if (!control) return undefined;
  return ({ service, fields }) => {
    const name = textField(fields, 'user');
    // The field may hold an email or an id, and the email is tried first. A blank field runs the
    // control without a user, but a name that matches nobody is an error.
    const user = findUserByEmail(service.db, name) ?? findUser(service.db, name);
    if (name && !user) throw new Error(`There is no user "${name}"`);
    const context = contextFor(service, user?.id ?? null);
    if (user) catchUp(context);
    return { json: inTransaction(service.db, () => control(context, fields)) ?? { status: 'ok' } };
  };
}

export function testAnswer(request: RestRequest): Answer {
  const call = `${request.method} ${request.path.replace(/\/$/, '')}`;
  const handler = handlers[call] ?? domainControl(call);
  if (!handler) return { status: 404, json: { message: 'No such control' } };
  try {
    return handler(request);
  } catch (error) {
    return { status: 400, json: { message: (error as Error).message } };
  }
}
