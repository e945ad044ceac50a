/*
 * Answers GraphQL requests with GraphQL Yoga, inside the process and without a network call. Each
 * request passes through the plugin in a fixed order: its hash or text becomes a full query, the
 * address is checked against the operations in it, then depth and cost are limited before a
 * resolver runs. The executor is shared by all services, so whatever belongs to one service, such
 * as its persisted queries, travels with each request in `ServerContext`.
 */
import { GraphQLError, Kind, parse, type OperationDefinitionNode } from 'graphql';
import { createYoga, maskError, type Plugin } from 'graphql-yoga';
import { contextFor, ServiceError, type ServiceContext } from './context.ts';
import { PersistedQueries } from './persistedQueries.ts';
import { checkCost, checkRequest, depthRule, LIMITS } from './queryLimits.ts';
import { buildServiceSchema } from './schema.ts';
import type { Answer, RestRequest, Service } from './service.ts';

/**
 * Mutations with credentials or identity data. Only `/secure-api/graphql` accepts them, and it
 * accepts nothing else.
 */
const SENSITIVE_MUTATIONS = new Set([
  'EnrollVelmorExperianUser',
  'RequestCancelV3',
  'SubmitBillCredentials',
  'SubmitBillMFA',
  'SubmitBillNegotiation',
  'SubmitMissingCancellationInformation',
  'SubmitVelmorLoansLead',
]);

export interface GraphqlEndpoint {
  operationName(fields: Record<string, unknown>): string | null;
  /**
   * Whether the request contains an unknown hash in place of its query. Such a request fails, and
   * the app repeats it with the full query.
   */
  lacksDocument(fields: Record<string, unknown>): boolean;
  answer(request: RestRequest): Promise<Answer>;
}

/**
 * What `answer` hands to Yoga with each request. `contextOf` turns it into the context that
 * resolvers receive.
 */
interface ServerContext {
  restRequest: RestRequest;
  queries: PersistedQueries;
}

/**
 * A query sent in full takes precedence over a hash. The result is null if there is neither, or if
 * the hash is unknown.
 */
const documentOf = (queries: PersistedQueries, fields: Record<string, unknown>): string | null => {
  if (typeof fields['query'] === 'string') return fields['query'];
  const persisted = fields['extensions'] as { persistedQuery?: { sha256Hash?: string } } | null;
  const hash = persisted?.persistedQuery?.sha256Hash;
  return typeof hash === 'string' ? queries.find(hash) : null;
};

function operationNameOf(
  queries: PersistedQueries,
  fields: Record<string, unknown>,
): string | null {
  // The name is only what the request claims. `checkAddress` therefore does not use it.
  if (typeof fields['operationName'] === 'string') return fields['operationName'];
  const document = documentOf(queries, fields) ?? '';
  // Takes the first named operation: `query Home { viewer { id } }` gives "Home". An anonymous
  // operation or a missing document gives null.
  return /\b(?:query|mutation|subscription)\s+(\w+)/.exec(document)?.[1] ?? null;
}

const contextOf = ({ restRequest, queries }: ServerContext): ServiceContext => {
  const { service, identity, headers, fields } = restRequest;
  return {
    ...contextFor(service, identity.userId),
    sessionId: identity.sessionId,
    isRefused: identity.isRefused,
    operationName: operationNameOf(queries, fields),
    headers,
  };
};

async function createExecutor() {
  const schema = await buildServiceSchema();
  return createYoga<ServerContext, ServiceContext>({
    schema,
    graphqlEndpoint: '/graphql',
    graphiql: false,
    landingPage: false,
    cors: false,
    logging: false,
    maskedErrors: {
      errorMessage: 'Something went wrong',
      maskError(error, message, isDev) {
        // GraphQL wraps what a resolver throws, so the real cause is in `originalError`. Errors
        // that are themselves GraphQL errors are answers to the client and are not logged. Others
        // are printed here, because the client sees only the masked message.
        const cause = error instanceof GraphQLError ? error.originalError : error;
        if (cause && !(cause instanceof GraphQLError)) console.error(cause);
        return maskError(error, message, isDev);
      },
    },
    context: contextOf,
    plugins: [
      {
        onParams({ params, setParams, context }) {
          // At this stage, the context is still the one from `answer`, because Yoga has not called
          // `contextOf` yet. The types do not show this.
          const { restRequest, queries } = context as unknown as ServerContext;
          checkRequest(params);
          // Must come before the address check, which needs the full text even if the request sent
          // only a hash. `setParams` then passes on the same text, so what runs is what was
          // checked.
          const query = queries.resolve(params.query, params.extensions);
          checkAddress(restRequest.path, query);
          setParams({ ...params, query });
        },
        onValidate: ({ addValidationRule }) => addValidationRule(depthRule(LIMITS.depth)),
        onExecute({ args, setResultAndStopExecution }) {
          try {
            // The check takes the values of the variables, which validation rules do not receive.
            // So it runs here, after validation.
            checkCost(schema, args.document, args.variableValues ?? {});
          } catch (error) {
            // The error becomes the whole result, and execution stops before any resolver is
            // called.
            setResultAndStopExecution({ errors: [error as GraphQLError] });
          }
        },
      } satisfies Plugin,
    ],
  });
}

/**
 * Shared by all services of a process, so that tests with many services check each query only once.
 */
let executor: ReturnType<typeof createExecutor> | undefined;

export async function createGraphqlEndpoint(service: Service): Promise<GraphqlEndpoint> {
  // Stores the promise, not its result, so services that start at the same time wait for one build
  // of the schema.
  const yoga = await (executor ??= createExecutor());
  const queries = new PersistedQueries(service.db);
  return {
    operationName: (fields) => operationNameOf(queries, fields),
    lacksDocument: (fields) => documentOf(queries, fields) === null,
    async answer(restRequest) {
      // The host is a placeholder, but the path must equal `graphqlEndpoint`. The address that the
      // client really used is in `restRequest.path`.
      const response = await yoga.fetch(
        'http://service/graphql',
        {
          method: restRequest.method,
          headers: {
            'content-type': 'application/json',
            accept: String(restRequest.headers.accept ?? 'application/json'),
          },
          body: new Uint8Array(restRequest.body),
        },
        { restRequest, queries },
      );
      return {
        status: response.status,
        headers: { 'content-type': response.headers.get('content-type') ?? 'application/json' },
        body: new Uint8Array(await response.arrayBuffer()),
      };
    },
  };
}

function checkAddress(path: string, query: string): void {
  // A quick text search spares most requests a second parsing. It may also match a name inside a
  // string, so a match only leads to the closer check below. On the secure address, the query is
  // always parsed.
  const isSecureAddress = path.startsWith('/secure-api/');
  // Looks at the query itself, because a request can claim any `operationName`.
  if (!isSecureAddress && ![...SENSITIVE_MUTATIONS].some((name) => query.includes(name))) return;
  const operations = parse(query).definitions.filter(
    (definition): definition is OperationDefinitionNode =>
      definition.kind === Kind.OPERATION_DEFINITION,
  );
  // Both sides must agree for each operation. `mutation SubmitBillMFA` on the ordinary address
  // gives true against false and is refused, as is an ordinary query on the secure one. One
  // misplaced operation refuses the whole document.
  const isRight = operations.every(
    ({ operation, name }) =>
      (operation === 'mutation' && SENSITIVE_MUTATIONS.has(name?.value ?? '')) === isSecureAddress,
  );
  if (!isRight) {
    throw new ServiceError('WRONG_ADDRESS', 'This operation is not answered here', { status: 400 });
  }
}
