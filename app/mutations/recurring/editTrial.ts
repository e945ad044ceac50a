/*
 * Defines the mutation that edits an existing trial.
 */
import { createMutation } from '~/graphql/createMutation';

import { EditTrialDocument } from './EditTrial.generated';

export const editTrial = createMutation(() => EditTrialDocument);
