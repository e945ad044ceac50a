import type { IncomingHttpHeaders } from 'node:http';
import { GraphQLError } from 'graphql';
import { DateTime } from 'luxon';
import { householdOf } from './auth/householdOf.ts';
import { timeZoneOf } from './auth/timeZone.ts';
import type { UserDay } from './domain.ts';
import { afterCommit } from './inTransaction.ts';
import type { Service } from './service.ts';
import { addDays } from './support/days.ts';

export interface Surroundings extends Pick<Service, 'db' | 'controls' | 'address' | 'sendMail'> {
  /** Whether the user acts in their own household, even while they share another user's. */
  isApart?: boolean | undefined;
}

/** The third argument of every resolver. */
export interface ServiceContext extends Surroundings {
  /**
   * The person who is signed in. Do not use this id directly. Call `requireHousehold` for shared
   * data, such as transactions, and `requirePerson` for personal data, such as preferences.
   */
  userId: string | null;
  sessionId: string | null;
  /** Returns the current time in the caller's time zone, so its date is the caller's "today". */
  now(): DateTime;
  operationName: string | null;
  headers: IncomingHttpHeaders;
  /** Whether the caller sent a session or token that is not valid. */
  isRefused: boolean;
}

/**
 * Creates a context for work outside a GraphQL request, such as pages, sample data and daily jobs.
 */
export function contextFor(
  { db, controls, address, sendMail, isApart }: Surroundings,
  userId: string | null,
  moment: () => DateTime = () => DateTime.local(),
): ServiceContext {
  const zone = timeZoneOf(db, userId);
  const now = () => moment().setZone(zone);
  const request = { sessionId: null, operationName: null, isRefused: false };
  const headers = { host: new URL(address).host };
  // Sends an email only after the current database transaction is saved. If the transaction fails,
  // the user gets no email.
  const mail: typeof sendMail = (one) =>
    // Removes line breaks from the subject. Otherwise, a name that a user typed could add another
    // header line to the email.
    afterCommit(db, () => sendMail({ ...one, subject: one.subject.replaceAll(/\s+/g, ' ') }));
  return { db, controls, address, sendMail: mail, isApart, userId, now, headers, ...request };
}

/**
 * Returns a context in which the user acts in their own household, even while they share another
 * user's.
 */
export const ownContextOf = (context: ServiceContext, userId: string): ServiceContext =>
  contextFor({ ...context, isApart: true }, userId, () => context.now());

/**
 * An error whose code and message reach the app. For unexpected errors, the app only gets
 * "Something went wrong".
 */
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

/**
 * Returns the id of the person who is signed in. Use it for their name, sign-in, sessions,
 * preferences, dismissed steps, experiments and credit.
 */
export function requirePerson(context: ServiceContext): string {
  if (!context.userId) throw unauthenticated();
  return context.userId;
}

/**
 * Returns the id of the household whose money the person uses: their own, or the owner's if they
 * are a partner. Use it for banks, transactions, categories, rules, tags, bills, budget and goals.
 */
export function requireHousehold(context: ServiceContext): string {
  const personId = requirePerson(context);
  return context.isApart ? personId : householdOf(context.db, personId);
}

/**
 * Has no HTTP status, because the app ends the session on a 401 and shows its firewall screen on a
 * 403.
 */
export const forbidden = (): ServiceError =>
  new ServiceError('FORBIDDEN', 'This is for admins and test users only.');

export const mayDebug = (db: ServiceContext['db'], userId: string): boolean =>
  Boolean(
    db.prepare('SELECT 1 FROM users WHERE id = ? AND (is_admin OR is_test_user)').get(userId),
  );

/** Throws an error unless the person who is signed in is an admin or a test user. */
export function requireDebugUser(context: ServiceContext): void {
  if (!mayDebug(context.db, requirePerson(context))) throw forbidden();
}

/**
 * Returns the `viewer` of a mutation's payload: the person who is signed in, even if another user
 * owns the household.
 */
export function viewerOf(context: ServiceContext): { id: string } {
  return { id: requirePerson(context) };
}

export const todayOf = (context: ServiceContext): string => context.now().toISODate()!;

/** Returns the date of a moment in the caller's time zone. */
export const dayOf = (context: ServiceContext, moment: string): string =>
  DateTime.fromISO(moment, { zone: context.now().zone }).toISODate()!;

/** Combines a date and a time, such as `12:00`, in the caller's time zone. */
export const timeOn = (context: ServiceContext, day: string, time: string): DateTime =>
  DateTime.fromISO(`${day}T${time}`, { zone: context.now().zone });

/**
 * Returns yesterday and tomorrow, the range in which the service accepts a phone’s "today". The
 * phone’s clock can be wrong, and midnight can pass during a request.
 */
export const phoneDaysOf = (context: ServiceContext) => ({
  earliest: addDays(todayOf(context), -1),
  latest: addDays(todayOf(context), 1),
});

/** Returns the current time in UTC, as the database stores it. */
export const momentOf = (context: ServiceContext): string => context.now().toUTC().toISO()!;

export function userDayOf(context: ServiceContext): UserDay {
  return { db: context.db, userId: requirePerson(context), today: todayOf(context), context };
}
