import { possibleTypes } from './schemaTables.generated';

/** Returns the object types that belong to each interface and union of the API. */
export const getPossibleTypesConfig = (): Record<string, string[]> => possibleTypes;
