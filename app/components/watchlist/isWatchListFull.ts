/*
 * Recognizes the error for a watchlist that has reached its item limit, and returns false for
 * errors of other classes or codes.
 */
import { CombinedError } from '@urql/core';
import { GraphQLErrorCode } from '~/graphql/GraphQLErrorCode';
import { parseGraphQLError } from '~/graphql/parseGraphQLError';

export const isWatchListFull = (error: unknown): boolean =>
  error instanceof CombinedError &&
  parseGraphQLError(error)?.code === GraphQLErrorCode.EXCEED_WATCH_LIST_ITEM_LIMIT;
