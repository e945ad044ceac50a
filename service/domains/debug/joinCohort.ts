/*
 * Checks the typed experiment and cohort against the known experiments, then stores the choice as
 * the single row for this user and experiment.
 */
import { deviceUid } from '../../auth/sessions.ts';
import { requirePerson, type ServiceContext } from '../../context.ts';
import { refuse } from '../../support/change.ts';
import { experiments } from '../../variantOf.ts';

/**
 * Puts the user in a cohort of an experiment. Returns the cohort's full slug, for example
 * `bulk-edit_off`.
 */
export function joinCohort(
  context: ServiceContext,
  { experimentSlug, cohortSlug }: { experimentSlug: string; cohortSlug: string },
): string {
  const [name, typed] = [experimentSlug.trim(), cohortSlug.trim()];
  const { variants } =
    experiments().get(name) ?? refuse('experimentSlug', `There is no experiment "${name}"`);
  // Accepts the short and the full form: for the experiment `bulk-edit`, both `off` and
  // `bulk-edit_off` give the variant `off`.
  const variant =
    variants.find((known) => typed === known || typed === `${name}_${known}`) ??
    refuse('cohortSlug', `${name} has no cohort "${typed}". It has: ${variants.join(', ')}`);
  // The primary key is user and experiment, so joining again replaces the earlier cohort.
  context.db
    .prepare('INSERT OR REPLACE INTO joined_cohorts VALUES (?, ?, ?, ?)')
    .run(requirePerson(context), name, variant, deviceUid(context.headers));
  return `${name}_${variant}`;
}
