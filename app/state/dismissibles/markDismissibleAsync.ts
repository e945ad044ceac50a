import { createMutation } from '~/graphql/createMutation';

import { MarkDismissibleDocument } from './MarkDismissible.generated';

export interface ServerDismissible {
  /** For example, "complete_setup_bills". */
  stepName: string;
  outcome: 'completed' | 'skipped' | 'dismissed';
}

/**
 * Records that the user completed, skipped or dismissed something, for example a setup step or a
 * survey. The service stores this, so it applies to all of the user's devices.
 */
export const markDismissibleAsync = createMutation(() => ({
  query: MarkDismissibleDocument,
  wrap:
    (run) =>
    ({ stepName, outcome }: ServerDismissible) =>
      run({
        input: { stepName, outcome },
        fetchShouldShowNpsPrompt: stepName === 'card_nps_survey',
        includeJourneyCard: stepName.startsWith('user_journey'),
      }),
}));
