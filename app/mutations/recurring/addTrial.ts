/*
 * Defines the mutation that adds a trial to the recurring charges.
 */
import { createMutation } from '~/graphql/createMutation';

import { AddTrialDocument } from './AddTrial.generated';

export const addTrial = createMutation(() => AddTrialDocument);
