/*
 * Makes the function that sends the RequestCancelV3 mutation, without a wrap step.
 */
import { createMutation } from '~/graphql/createMutation';
import { RequestCancelV3Document } from './RequestCancelV3.generated';

export const requestCancelV3 = createMutation(() => RequestCancelV3Document);
