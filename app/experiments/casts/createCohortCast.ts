import { logger } from '~/utilities/logger/logger';

/**
 * Creates a function that checks an experiment's slug. A variant that this version of the app
 * doesn't know counts as off.
 */
export function createCohortCast<Experiment extends string, Variant extends string>(
  experiment: Experiment,
  variants: readonly Variant[],
) {
  type Slug = `${Experiment}_${Variant | 'off'}`;
  const off: Slug = `${experiment}_off`;
  const known = new Set<string>([off, ...variants.map((variant) => `${experiment}_${variant}`)]);
  return (slug: string): Slug => {
    if (known.has(slug)) return slug as Slug;
    logger.error(`Unrecognized cohort for ${experiment}`, { slug });
    return off;
  };
}
