import { possibleTypes } from './schemaTables.generated';

/** Which object types stand behind each interface and union of the API. */
export const getPossibleTypesConfig = (): Record<string, string[]> => possibleTypes;
