/*
 * Supplies example input values for the debug mutations, keyed by input type and field name.
 */
import type { Probes } from '../../domain.ts';

export default {
  values: {
    'ImportFixturesInput.fixtures': ['bank_fees'],
    'JoinCohortForTestingInput.experimentSlug': 'streaks',
    'JoinCohortForTestingInput.cohortSlug': 'on',
    'OverrideUserContentSetInput.newContentSet': ['finEd_first-budget'],
  },
} satisfies Probes;
