import { deviceUid } from './auth/sessions.ts';
import { findUser } from './auth/users.ts';
import type { ServiceContext } from './context.ts';
import { discover, joinByName } from './discover.ts';
import type { Experiment, Experiments } from './domain.ts';
import { sampleNameOf, sampleUsers } from './sampleUsers.ts';

let checked: Map<string, Experiment> | undefined;

/**
 * Returns the experiments of all domains. Throws if a user gets a variant that the experiment does
 * not list.
 */
export function experiments(): Map<string, Experiment> {
  if (checked) return checked;
  const all = joinByName(discover<Experiments>('experiments'), (value) => value);
  for (const [name, { variants, everyone, users = {} }] of all) {
    const own = [...sampleUsers().values()].map((user) => user.variants?.[name]);
    const unknown = [everyone, ...Object.values(users), ...own].find(
      (variant) => variant !== undefined && !variants.includes(variant),
    );
    if (unknown) throw new Error(`The experiment ${name} has no variant ${unknown}`);
  }
  return (checked = all);
}

/**
 * Returns the variant of an experiment that a user gets by default. `sample` is the name of a
 * sample user, such as `sam`, or null for a user who signed up.
 */
export function usualVariant(name: string, sample: string | null): string {
  const experiment = experiments().get(name);
  const ofSample = sample
    ? (sampleUsers().get(sample)?.variants?.[name] ?? experiment?.users?.[sample])
    : undefined;
  return ofSample ?? experiment?.everyone ?? 'off';
}

function slugOf(
  context: ServiceContext,
  experiment: string,
  device: string | null,
  joinedBy: { userId: string | null } | { device: string | null },
): string {
  const { controls, userId, db } = context;
  const email = userId ? (findUser(db, userId)?.email ?? null) : null;
  const forced = controls.cohort(experiment, { users: [userId, email], device });
  if (forced !== null) return forced;
  const joined = db
    .prepare(
      `SELECT variant FROM joined_cohorts
       WHERE experiment = :experiment AND (user_id = :userId OR device = :device)
       ORDER BY rowid DESC`,
    )
    .get({ experiment, userId: null, device: null, ...joinedBy })?.['variant'] as
    string | undefined;
  return `${experiment}_${joined ?? usualVariant(experiment, sampleNameOf(db, userId))}`;
}

/**
 * Returns the experiment's name, an underscore and the person's variant. A test control has
 * priority, then the variant that the person has joined in the debug menu.
 */
export const cohortOf = (context: ServiceContext, experiment: string): string =>
  slugOf(context, experiment, deviceUid(context.headers), { userId: context.userId });

/**
 * Like `cohortOf`, but for experiments that apply to a device. If someone joins a variant in the
 * debug menu, everyone on the same device gets this variant.
 */
export const deviceCohortOf = (context: ServiceContext, experiment: string, device: string) =>
  slugOf(context, experiment, device, { device });

/** Returns the person's variant without the experiment's name, such as `on`. */
export function variantOf(context: ServiceContext, experiment: string): string {
  return cohortOf(context, experiment).replace(`${experiment}_`, '');
}
