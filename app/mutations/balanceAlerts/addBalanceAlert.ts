/*
 * Makes the function that sends the AddBalanceAlert mutation, without a wrap step.
 */
import { createMutation } from '~/graphql/createMutation';
import { AddBalanceAlertDocument } from './AddBalanceAlert.generated';

export const addBalanceAlert = createMutation(() => AddBalanceAlertDocument);
