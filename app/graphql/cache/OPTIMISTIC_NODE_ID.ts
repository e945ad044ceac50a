/** The id of a row that is shown before the service has made it. Such a row can't be edited yet. */
export const OPTIMISTIC_NODE_ID = 'optimistic:node';
