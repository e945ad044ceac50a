import { GraphQLErrorCode } from './GraphQLErrorCode';

const CODES: unknown[] = [
  GraphQLErrorCode.APP_UPDATE_REQUIRED,
  GraphQLErrorCode.APP_UPDATE_REQUIRED_GLOBAL,
];

/** The service no longer speaks with this version of the app. */
export const asksForUpdate = (error: { code: string } | null | undefined): boolean =>
  CODES.includes(error?.code);
