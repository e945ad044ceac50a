/**
 * The id of an item that is shown before the service has created it. The user can't edit it yet.
 */
export const OPTIMISTIC_NODE_ID = 'optimistic:node';
