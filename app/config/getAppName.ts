/**
 * The name is fixed and does not depend on the environment.
 */
export const getAppName = (): string => 'Velmor Money';
