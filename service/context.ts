import type { IncomingHttpHeaders } from 'node:http';
import { GraphQLError } from 'graphql';
import { DateTime } from 'luxon';
import { householdOf } from './auth/householdOf.ts';
import { timeZoneOf } from './auth/timeZone.ts';
import type { UserDay } from './domain.ts';
import { onceKept } from './inTransaction.ts';
import type { Service } from './service.ts';
import { addDays } from './support/days.ts';

export interface Surroundings extends Pick<Service, 'db' | 'controls' | 'address' | 'sendMail'> {
  /** The user stands for themselves alone, even while they share another's money. */
  isApart?: boolean | undefined;
}

/** What every resolver gets as its third argument. */
export interface ServiceContext extends Surroundings {
  /** Who is signed in. For whose data it is, ask `requireHousehold` or `requirePerson`. */
  userId: string | null;
  sessionId: string | null;
  /** The present moment where the caller is: its date is their "today". */
  now(): DateTime;
  operationName: string | null;
  headers: IncomingHttpHeaders;
  /** The caller showed a session or token that doesn't hold. */
  isRefused: boolean;
}

/** For work that is done for a user outside a GraphQL request: pages, samples, passing days. */
export function contextFor(
  { db, controls, address, sendMail, isApart }: Surroundings,
  userId: string | null,
  moment: () => DateTime = () => DateTime.local(),
): ServiceContext {
  const zone = timeZoneOf(db, userId);
  const now = () => moment().setZone(zone);
  const request = { sessionId: null, operationName: null, isRefused: false };
  const headers = { host: new URL(address).host };
  // A change that fails is tried again, and would be mailed each time.
  const mail: typeof sendMail = (one) =>
    // Names that users typed may have several lines, a subject has one.
    onceKept(db, () => sendMail({ ...one, subject: one.subject.replaceAll(/\s+/g, ' ') }));
  return { db, controls, address, sendMail: mail, isApart, userId, now, headers, ...request };
}

/** Somebody at home, whether or not they share another's money now. */
export const apart = (context: ServiceContext, userId: string): ServiceContext =>
  contextFor({ ...context, isApart: true }, userId, () => context.now());

/** An error that the app is meant to read: its code, its message, and the fields at fault. */
export class ServiceError extends GraphQLError {
  constructor(
    code: string,
    message: string,
    options: { fields?: Record<string, string>; status?: number } = {},
  ) {
    super(message, {
      extensions: {
        code,
        ...(options.fields && { fieldValidationErrors: options.fields }),
        ...(options.status && { http: { status: options.status } }),
      },
    });
  }
}

export function unauthenticated(): ServiceError {
  return new ServiceError('GRAPHQL_REQUIRES_AUTHENTICATION', 'unauthorized', { status: 401 });
}

/** Who is signed in: name, sign-in, sessions, preferences, dismissibles, cohorts, credit. */
export function requirePerson(context: ServiceContext): string {
  if (!context.userId) throw unauthenticated();
  return context.userId;
}

/** Whose money is meant: banks, transactions, categories, rules, tags, bills, budget, goals. */
export function requireHousehold(context: ServiceContext): string {
  const personId = requirePerson(context);
  return context.isApart ? personId : householdOf(context.db, personId);
}

/** Without a status of its own: a 401 would end the session, a 403 show the firewall screen. */
export const forbidden = (): ServiceError =>
  new ServiceError('FORBIDDEN', 'This is for admins and test users only.');

export const mayDebug = (db: ServiceContext['db'], userId: string): boolean =>
  Boolean(
    db.prepare('SELECT 1 FROM users WHERE id = ? AND (is_admin OR is_test_user)').get(userId),
  );

/** Goes by the caller's own stored flags, never by anything that the request says. */
export function requireDebugUser(context: ServiceContext): void {
  if (!mayDebug(context.db, requirePerson(context))) throw forbidden();
}

/** The `viewer` of a payload. It is always the person. */
export function viewerOf(context: ServiceContext): { id: string } {
  return { id: requirePerson(context) };
}

export const todayOf = (context: ServiceContext): string => context.now().toISODate()!;

/** The day on which something happened, where the caller is. */
export const dayOf = (context: ServiceContext, moment: string): string =>
  DateTime.fromISO(moment, { zone: context.now().zone }).toISODate()!;

/** A time of one of the caller's days. */
export const timeOn = (context: ServiceContext, day: string, time: string): DateTime =>
  DateTime.fromISO(`${day}T${time}`, { zone: context.now().zone });

/**
 * What a phone may have called today when it asked: its clock runs ahead, or its request was under way
 * at midnight.
 */
export const phoneDaysOf = (context: ServiceContext) => ({
  earliest: addDays(todayOf(context), -1),
  latest: addDays(todayOf(context), 1),
});

/** As it is stored: in UTC. */
export const momentOf = (context: ServiceContext): string => context.now().toUTC().toISO()!;

export function userDayOf(context: ServiceContext): UserDay {
  return { db: context.db, userId: requirePerson(context), today: todayOf(context), context };
}
