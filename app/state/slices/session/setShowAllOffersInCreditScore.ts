/*
 * Creates the action that turns `showAllOffersInCreditScore` on; it needs no payload.
 */
import { createBoundAction } from '~/api/createBoundAction';
import { SET_SHOW_ALL_OFFERS_IN_CREDIT_SCORE } from './sessionActionTypes';

export const setShowAllOffersInCreditScore = createBoundAction(SET_SHOW_ALL_OFFERS_IN_CREDIT_SCORE);
