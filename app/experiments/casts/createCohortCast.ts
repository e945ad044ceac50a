import { logger } from '~/utilities/logger/logger';

/**
 * Makes the check of an experiment's slugs. A variant that this version of the app doesn't know is
 * the same as none.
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
