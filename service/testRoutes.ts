import { createUser } from './auth/users.ts';
import { createVelmorAccount } from './auth/velmorAccounts.ts';
import { digestPassword } from './auth/passwords.ts';
import { inTransaction } from './inTransaction.ts';
import type { Answer, RestRequest } from './service.ts';
import type { Control } from './testControls.ts';

function addUser({ service: { db }, fields }: RestRequest): Answer {
  const { email, name, password, velmorAccount } = fields as {
    email: string;
    name: string;
    password?: string;
    velmorAccount?: 'joined' | 'separate' | 'none';
  };
  const id = inTransaction(db, () => {
    const userId = createUser(db, {
      email,
      name,
      password: password ?? null,
      hasVelmorAccount: velmorAccount === undefined || velmorAccount === 'joined',
    });
    if (velmorAccount === 'separate') {
      const [firstName = '', lastName = ''] = name.split(' ');
      const passwordDigest = digestPassword(password ?? 'separate');
      createVelmorAccount(db, { email, firstName, lastName, passwordDigest });
    }
    return userId;
  });
  return { json: { id } };
}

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
    if (!user && !device) service.mail.remove();
    return { json: { status: 'ok' } };
  },
};

export function testAnswer(request: RestRequest): Answer {
  const handler = handlers[`${request.method} ${request.path.replace(/\/$/, '')}`];
  if (!handler) return { status: 404, json: { message: 'No such control' } };
  try {
    return handler(request);
  } catch (error) {
    return { status: 400, json: { message: (error as Error).message } };
  }
}
