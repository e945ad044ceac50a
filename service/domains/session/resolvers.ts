/*
 * Resolves the signed-in user, their products and experiment cohorts, and records which hints they
 * have dealt with. `viewer` passes on only an id, and field resolvers of `User` load the stored
 * user through `userOf` when a field is asked for. `markDismissible` writes the rows that
 * `dismissibles` later reads back through `marksOf`.
 */
import { randomUUID } from 'node:crypto';
import { sign } from '../../auth/secrets.ts';
import { findUser, type StoredUser } from '../../auth/users.ts';
import {
  momentOf,
  requirePerson,
  ServiceError,
  unauthenticated,
  type ServiceContext,
} from '../../context.ts';
import type {
  MutationResolvers,
  Resolvers,
  RootQueryTypeResolvers,
  UserResolvers,
} from '../../schema.generated.ts';
import { settings } from '../../support/settings.ts';
import { requireText } from '../../validation.ts';
import { cohortOf, deviceCohortOf, experiments, variantOf } from '../../variantOf.ts';
import { markOnboarded } from '../onboarding/markOnboarded.ts';
import { marksOf } from './marksOf.ts';

const OUTCOMES = ['completed', 'skipped', 'dismissed'];

/**
 * The signed-in user. Contains only the `id`, because the resolvers in each domain look up the
 * other fields.
 */
interface Viewer {
  id: string;
}

/**
 * If the id has no user any more, the request fails as not signed in instead of returning empty
 * fields.
 */
function userOf({ id }: Viewer, { db }: ServiceContext): StoredUser {
  const user = findUser(db, id);
  if (!user) throw unauthenticated();
  return user;
}

const viewerCohort: UserResolvers['cohort'] = (_, { experiment }, context) => ({
  slug: cohortOf(context, experiment),
});

/**
 * Adds the texts of the variant that the user is in. Without texts for that variant, spreading
 * undefined adds nothing and just the slug is returned.
 */
const dynamicCohort: UserResolvers['dynamicCohort'] = (_, { experiment }, context) => ({
  slug: cohortOf(context, experiment),
  ...experiments().get(experiment)?.texts?.[variantOf(context, experiment)],
});

/**
 * Goes by the device instead of the user, so a query can ask for it without a viewer.
 */
const deviceCohort: RootQueryTypeResolvers['deviceCohort'] = (_, args, context) => ({
  slug: deviceCohortOf(context, args.experiment, args.deviceUid),
});

const products: UserResolvers['products'] = (viewer, _, context) => {
  const isAccepted = userOf(viewer, context).termsAcceptedAt !== null;
  // `status` follows `termsAccepted`, so the two can't disagree. The id joins user and key, as in
  // `user_sam_velmorMoney`.
  const product = (key: string, name: string, termsAccepted: boolean) => ({
    id: `${viewer.id}_${key}`,
    name,
    status: termsAccepted ? 'active' : 'inactive',
    termsAccepted,
  });
  return {
    velmorMoney: product('velmorMoney', 'Velmor Money', isAccepted),
    velmorSignatureCard: product('velmorSignatureCard', 'Velmor Signature Card', false),
    aiAgent: product(
      'aiAgent',
      'Velmor Agent',
      settings(context).get('agent_terms') === 'accepted',
    ),
  };
};

const markDismissible: MutationResolvers['markDismissible'] = (_, { input }, context) => {
  const userId = requirePerson(context);
  const stepName = requireText('stepName', input.stepName, { max: 200 });
  // The column accepts any text, so unknown outcomes have to be stopped before the insert.
  if (!OUTCOMES.includes(input.outcome)) {
    const message = 'Outcome is unknown';
    throw new ServiceError('VALIDATION_FAILED', message, { fields: { outcome: message } });
  }
  // Anything but `android`, including a missing header, counts as the web.
  const platform = context.headers['x-carvolinapp'] === 'android' ? 'android' : 'web';
  const now = momentOf(context);
  // Adds a row on each call, even if the step was marked before; `marksOf` returns them all, in
  // the order of insertion.
  context.db
    .prepare(
      `INSERT INTO dismissibles (id, user_id, step_name, outcome, platform, marked_at)
       VALUES (?, ?, ?, ?, ?, ?)`,
    )
    .run(`dismissible_${randomUUID()}`, userId, stepName, input.outcome, platform, now);
  // Only skipping this step marks the user as onboarded here; completing or dismissing it doesn't.
  if (stepName === 'checking_requirement' && input.outcome === 'skipped') {
    markOnboarded(context.db, userId, context.now());
  }
  return { clientMutationId: input.clientMutationId ?? null, viewer: { id: userId } };
};

const resolvers: Resolvers = {
  RootQueryType: {
    /**
     * Returns null for a request without a session, because the app asks for the viewer even while
     * the user is signing in. An expired session is an error, which makes the app log the user out.
     */
    viewer(_, __, context): Viewer | null {
      // Has to come first, because a refused session without a `userId` would otherwise look like
      // a request that has no session.
      if (context.isRefused) throw unauthenticated();
      return context.userId ? { id: context.userId } : null;
    },
    deviceCohort,
    dynamicDeviceCohort: deviceCohort,
    riveAnimationsEnabled: () => true,
  },
  Mutation: { markDismissible },
  User: {
    name: (viewer, _, context) => userOf(viewer, context).name,
    email: (viewer, _, context) => userOf(viewer, context).email,
    mobile_phone_number: (viewer, _, context) => userOf(viewer, context).phone,
    brazeToken: (viewer, _, { db }) => sign(db, `messaging:${viewer.id}`),
    dataSharingPreferences: (viewer, _, context) =>
      JSON.parse(userOf(viewer, context).dataSharingPreferences),
    shouldEnterVelmorMoneyOnboarding: (viewer, _, context) =>
      userOf(viewer, context).onboardedAt ? null : 'velmorMoney_newUser',
    products,
    dismissibles: (_, __, context) => marksOf(context),
    created_at: (viewer, _, context) => userOf(viewer, context).createdAt,
    cohort: viewerCohort,
    dynamicCohort,
  },
};

export default resolvers;
