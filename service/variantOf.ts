import { deviceUid } from './auth/sessions.ts';
import { findUser } from './auth/users.ts';
import type { ServiceContext } from './context.ts';
import { discover, joinByName } from './discover.ts';
import type { Experiment, Experiments } from './domain.ts';
import { sampleNameOf, sampleUsers } from './sampleUsers.ts';

let checked: Map<string, Experiment> | undefined;

/** Every domain's experiments. A variant that is given out but not listed is an error. */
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

/** What a sample user gets, or anyone else if there is no `sample`. */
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
 * The experiment's name, an underscore and the person's variant. A test control wins, then what
 * they have joined in the debug menu.
 */
export const cohortOf = (context: ServiceContext, experiment: string): string =>
  slugOf(context, experiment, deviceUid(context.headers), { userId: context.userId });

/** Like `cohortOf`, but a join counts on the device where it was made, whoever uses that. */
export const deviceCohortOf = (context: ServiceContext, experiment: string, device: string) =>
  slugOf(context, experiment, device, { device });

/** For the service's own decisions: the same variant that the app is told. */
export function variantOf(context: ServiceContext, experiment: string): string {
  return cohortOf(context, experiment).replace(`${experiment}_`, '');
}
