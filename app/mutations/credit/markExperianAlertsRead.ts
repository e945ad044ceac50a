/*
 * Makes the function that sends the MarkExperianAlertsRead mutation, without a wrap step.
 */
import { createMutation } from '~/graphql/createMutation';
import { MarkExperianAlertsReadDocument } from './MarkExperianAlertsRead.generated';

export const markExperianAlertsRead = createMutation(() => MarkExperianAlertsReadDocument);
