/*
 * Makes the function that sends the UpdateBalanceAlert mutation, without the onlyOnce guard that
 * deletion has.
 */
import { createMutation } from '~/graphql/createMutation';
import { UpdateBalanceAlertDocument } from './UpdateBalanceAlert.generated';

export const updateBalanceAlert = createMutation(() => UpdateBalanceAlertDocument);
