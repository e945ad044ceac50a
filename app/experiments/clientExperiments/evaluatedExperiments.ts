import { allocations } from './allocations';
import { createClientExperiment, type ClientExperimentResult } from './createClientExperiment';

/** Drawn once: a variant never changes while the app runs. */
export const evaluatedExperiments: Partial<Record<string, ClientExperimentResult>> =
  Object.fromEntries(
    Object.entries(allocations).map(([slug, allocation]) => [
      slug,
      createClientExperiment(slug, allocation)(),
    ]),
  );
