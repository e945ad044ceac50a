/*
 * Tells the app who is signed in and serves the account fields, experiment cohorts, products and
 * dismissed steps of that viewer. The viewer travels between resolvers as a bare id, and the
 * fields that need the stored user load it again through userOf. Cohorts take another path: they
 * work from the request context and a device id, so they can also be asked for before sign-in. The
 * one mutation records how a step ended and hands back the viewer's id, from which further fields
 * can be resolved.
 */
import { randomUUID } from 'node:crypto';
import { sign } from '../auth/secrets.ts';
import { findUser, type StoredUser } from '../auth/users.ts';
import { deviceUid } from '../auth/sessions.ts';
import { requireUser, ServiceError, unauthenticated, type ServiceContext } from '../context.ts';
import type { Resolvers } from '../schema.ts';
import { requireText } from '../validation.ts';

const OUTCOMES = ['completed', 'skipped', 'dismissed'];

/** Experiments that are over, or that have no "off": what everybody gets. */
const SETTLED_VARIANTS: Record<string, string> = {
  'bulk-edit': 'on',
  'bulk-edit-undo-action': 'on',
  'cash-management': 'safe-to-spend',
  'improved-tags-management': 'on',
  'new-linked-accounts-ui-march-2026': 'on',
  'partnerships-screen-naming': 'perks',
  'transaction-swipe-quick-edit-tags': 'on',
};

/** Other domains add fields to the viewer; all of them find the user by `id`. */
interface Viewer {
  id: string;
}

/**
 * A viewer id whose user no longer exists is treated like a missing sign-in, so callers needn't
 * handle a missing user.
 */
function userOf({ id }: Viewer, { db }: ServiceContext): StoredUser {
  const user = findUser(db, id);
  if (!user) throw unauthenticated();
  return user;
}

/**
 * A cohort forced by the controls wins and is used as the whole slug. Otherwise the slug is built
 * from the name: "bulk-edit" gives "bulk-edit_on", and an experiment that isn't in the table, say
 * "new-home", gives "new-home_off".
 */
function cohort(experiment: string, device: string | null, context: ServiceContext) {
  const { controls, userId, db } = context;
  // No error is raised for a missing user here, unlike in userOf, because this also runs for
  // callers who aren't signed in. The controls can match on the user id or the email.
  const email = userId ? (findUser(db, userId)?.email ?? null) : null;
  const forced = controls.cohort(experiment, { users: [userId, email], device });
  return { slug: forced ?? `${experiment}_${SETTLED_VARIANTS[experiment] ?? 'off'}` };
}

function viewerCohort(_: Viewer, args: { experiment: string }, context: ServiceContext) {
  return cohort(args.experiment, deviceUid(context.headers), context);
}

/**
 * Takes the device from the arguments, where viewerCohort reads it from the request headers.
 */
function deviceCohort(
  _: unknown,
  args: { experiment: string; deviceUid: string },
  context: ServiceContext,
) {
  return cohort(args.experiment, args.deviceUid, context);
}

function products(viewer: Viewer, _: unknown, context: ServiceContext) {
  // The stored acceptance of the terms affects the first product alone; the other two are reported
  // as inactive for everyone.
  const isAccepted = userOf(viewer, context).termsAcceptedAt !== null;
  const product = (key: string, name: string, termsAccepted: boolean) => ({
    id: `${viewer.id}_${key}`,
    name,
    status: termsAccepted ? 'active' : 'inactive',
    termsAccepted,
  });
  return {
    velmorMoney: product('velmorMoney', 'Velmor Money', isAccepted),
    velmorSignatureCard: product('velmorSignatureCard', 'Velmor Signature Card', false),
    aiAgent: product('aiAgent', 'Velmor Agent', false),
  };
}

/**
 * Ordering by rowid gives the order in which the steps were first recorded. A later change of
 * outcome updates the row in place and doesn't move it.
 */
function dismissibles({ id }: Viewer, _: unknown, { db }: ServiceContext) {
  return db
    .prepare(
      `SELECT 'Dismissible' AS __typename, id, step_name AS stepName, outcome FROM dismissibles
       WHERE user_id = ? ORDER BY rowid`,
    )
    .all(id);
}

function markDismissible(
  _: unknown,
  { input }: { input: { stepName: string; outcome: string; clientMutationId?: string } },
  context: ServiceContext,
) {
  const userId = requireUser(context);
  const stepName = requireText('stepName', input.stepName, { max: 200 });
  if (!OUTCOMES.includes(input.outcome)) {
    const message = 'Outcome is unknown';
    throw new ServiceError('VALIDATION_FAILED', message, { fields: { outcome: message } });
  }
  // Each user has one row per step, which needs a unique constraint on (user_id, step_name) for ON
  // CONFLICT to work. Marking a step again replaces the outcome but keeps the first id; the new
  // random id is then discarded.
  context.db
    .prepare(
      `INSERT INTO dismissibles (id, user_id, step_name, outcome) VALUES (?, ?, ?, ?)
       ON CONFLICT (user_id, step_name) DO UPDATE SET outcome = excluded.outcome`,
    )
    .run(`dismissible_${randomUUID()}`, userId, stepName, input.outcome);
  return { clientMutationId: input.clientMutationId ?? null, viewer: { id: userId } };
}

const resolvers: Resolvers = {
  RootQueryType: {
    /**
     * Null for a caller who isn't signed in: signing in asks for the viewer before the session
     * counts. Only a session that no longer holds is an error, which ends it in the app.
     */
    viewer(_: unknown, __: unknown, context: ServiceContext): Viewer | null {
      // This has to come before the check of userId, or a refused session without a user would get
      // null instead of the error.
      if (context.isRefused) throw unauthenticated();
      return context.userId ? { id: context.userId } : null;
    },
    deviceCohort,
    dynamicDeviceCohort: deviceCohort,
    riveAnimationsEnabled: () => true,
  },
  Mutation: { markDismissible },
  User: {
    name: (viewer: Viewer, _: unknown, context: ServiceContext) => userOf(viewer, context).name,
    email: (viewer: Viewer, _: unknown, context: ServiceContext) => userOf(viewer, context).email,
    mobile_phone_number: (viewer: Viewer, _: unknown, context: ServiceContext) =>
      userOf(viewer, context).phone,
    brazeToken: (viewer: Viewer, _: unknown, { db }: ServiceContext) =>
      sign(db, `messaging:${viewer.id}`),
    // The preferences are stored as JSON text, and text that doesn't parse makes this field fail.
    dataSharingPreferences: (viewer: Viewer, _: unknown, context: ServiceContext) =>
      JSON.parse(userOf(viewer, context).dataSharingPreferences),
    // The answer is the name of the onboarding flow to enter, or null once the user has been
    // through it, not a boolean.
    shouldEnterVelmorMoneyOnboarding: (viewer: Viewer, _: unknown, context: ServiceContext) =>
      userOf(viewer, context).onboardedAt ? null : 'velmorMoney_newUser',
    products,
    dismissibles,
    cohort: viewerCohort,
    dynamicCohort: viewerCohort,
  },
};

export default resolvers;
