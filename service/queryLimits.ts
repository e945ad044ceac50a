import { maxDepthRule } from '@escape.tech/graphql-armor-max-depth';
import {
  getNullableType,
  getNamedType,
  isListType,
  Lexer,
  Source,
  TokenKind,
  type DocumentNode,
  type GraphQLSchema,
} from 'graphql';
import { getComplexity, type ComplexityEstimator } from 'graphql-query-complexity';
import { ServiceError } from './context.ts';
import { MAX_PAGE } from './support/connection.ts';

/**
 * The limits of a single query. `queryLimits.test.ts` checks that the app's own queries stay far
 * below them.
 */
export const LIMITS = { depth: 24, cost: 600_000, tokens: 20_000, nesting: 60, sameName: 1000 };
const MAX_TEXT_LENGTH = 10_000;

const refusal = (message: string) =>
  new ServiceError('VALIDATION_FAILED', message, { status: 400 });

/**
 * Measures a query before it is parsed, so that a harmful one can be refused first. Deep nesting
 * could overflow the parser's stack, and many fields of the same name make validation slow.
 */
export function measureText(query: string) {
  const lexer = new Lexer(new Source(query));
  const names = new Map<string, number>();
  const size = { tokens: 0, nesting: 0, sameName: 0, longestText: 0 };
  let open = 0;
  for (let token = lexer.advance(); token.kind !== TokenKind.EOF; token = lexer.advance()) {
    size.tokens += 1;
    if ('{[('.includes(token.kind)) open += 1;
    if ('}])'.includes(token.kind)) open -= 1;
    size.nesting = Math.max(size.nesting, open);
    size.longestText = Math.max(size.longestText, token.end - token.start);
    if (token.kind !== TokenKind.NAME) continue;
    const count = (names.get(token.value) ?? 0) + 1;
    names.set(token.value, count);
    size.sameName = Math.max(size.sameName, count);
  }
  return size;
}

const hasLongText = (value: unknown): boolean =>
  typeof value === 'string'
    ? value.length > MAX_TEXT_LENGTH
    : typeof value === 'object' && value !== null && Object.values(value).some(hasLongText);

/** Refuses a request that is too large, before it is parsed or stored. */
export function checkRequest({ query, variables }: { query?: unknown; variables?: unknown }): void {
  if (hasLongText(variables)) throw refusal('A text is too long');
  if (query === undefined || query === null) return;
  if (typeof query !== 'string') throw refusal('The query must be a text');
  let size;
  try {
    size = measureText(query);
  } catch (error) {
    throw refusal((error as Error).message);
  }
  if (size.longestText > MAX_TEXT_LENGTH) throw refusal('A text is too long');
  if ((['tokens', 'nesting', 'sameName'] as const).some((name) => size[name] > LIMITS[name])) {
    throw refusal('The query is too large');
  }
}

export const depthRule = (n: number) =>
  maxDepthRule({
    n,
    flattenFragments: true,
    ignoreIntrospection: false,
    propagateOnRejection: false,
    onReject: [(context) => context?.reportError(refusal('The query is too deep'))],
  });

// Estimated numbers of entries on a page and in a plain list. For a page of transactions, the
// requested number counts instead, because a household may have thousands.
const USUAL_PAGE = 20;
const USUAL_LIST = 5;
/**
 * The cost of a field with arguments. Other fields cost 1, but a field with arguments usually
 * queries the database.
 */
const ASKING = 10;

const estimate: ComplexityEstimator = ({ field, args, childComplexity }) => {
  const { name } = getNamedType(field.type);
  const own = field.args.length > 0 ? ASKING : 1;
  const asked = Math.max(1, (args['first'] ?? args['limit'] ?? MAX_PAGE) as number);
  if (name.endsWith('Connection')) {
    const most = name === 'TransactionConnection' ? MAX_PAGE : USUAL_PAGE;
    return ASKING + Math.min(asked, most) * childComplexity;
  }
  const isList = isListType(getNullableType(field.type)) && field.name !== 'edges';
  return own + (isList ? USUAL_LIST : 1) * childComplexity;
};

/**
 * Estimates the cost of a query. If the variables do not fit the schema, throws an error that users
 * can understand.
 */
export function costOf(schema: GraphQLSchema, query: DocumentNode, variables: object = {}): number {
  try {
    return getComplexity({ schema, query, variables, estimators: [estimate] });
  } catch {
    throw refusal('A value is too large or isn’t valid. Please check what you entered.');
  }
}

export function checkCost(schema: GraphQLSchema, query: DocumentNode, variables?: object): void {
  if (costOf(schema, query, variables) > LIMITS.cost) throw refusal('The query asks for too much');
}
