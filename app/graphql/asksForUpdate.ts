import { GraphQLErrorCode } from './GraphQLErrorCode';

const CODES: unknown[] = [
  GraphQLErrorCode.APP_UPDATE_REQUIRED,
  GraphQLErrorCode.APP_UPDATE_REQUIRED_GLOBAL,
];

/** Returns whether the service refused a request because this version of the app is too old. */
export const asksForUpdate = (error: { code: string } | null | undefined): boolean =>
  CODES.includes(error?.code);
