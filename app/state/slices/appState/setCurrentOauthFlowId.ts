/*
 * Stores the current OAuth flow's ID; its type does not admit null.
 */
import { createBoundAction } from '~/api/createBoundAction';

export const setCurrentOauthFlowId = createBoundAction<string>(
  'appState/SET_CURRENT_OAUTH_FLOW_ID',
);
