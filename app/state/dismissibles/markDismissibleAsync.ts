import { createMutation } from '~/graphql/createMutation';

import { MarkDismissibleDocument } from './MarkDismissible.generated';

export interface ServerDismissible {
  /** Such as "complete_setup_bills". */
  stepName: string;
  outcome: 'completed' | 'skipped' | 'dismissed';
}

/** Records on the server, for all of the user's devices, what became of a step. */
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
