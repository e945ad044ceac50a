/** What the service answers to an operation: its data, or an error to fail with. */
export type ApiAnswers = Record<
  string,
  object | Error | ((variables: Record<string, unknown>) => object | Error | Promise<object>)
>;

export interface ApiRequest {
  operationName: string;
  variables: Record<string, unknown>;
}

const body = (answer: object | Error): object =>
  answer instanceof Error
    ? { data: null, errors: [{ message: answer.message, extensions: { code: answer.name } }] }
    : { data: answer };

/**
 * Plays the API by operation name, beneath the real client with its cache and exchanges. Later
 * calls replace single answers. An operation without an answer fails like a lost connection.
 */
export function scriptApi(answers: ApiAnswers) {
  const requests: ApiRequest[] = [];
  const script = { ...answers };
  globalThis.fetch = jest.fn(async (_: unknown, init?: RequestInit) => {
    const { operationName, variables } = JSON.parse(init?.body as string) as ApiRequest;
    requests.push({ operationName, variables });
    const answer = script[operationName];
    if (answer === undefined) throw new TypeError(`No answer is scripted for ${operationName}`);
    const given = typeof answer === 'function' ? await answer(variables) : answer;
    return new Response(JSON.stringify(body(given)), {
      headers: { 'content-type': 'application/json' },
    });
  }) as typeof fetch;
  return {
    requests,
    requestsOf: (name: string) => requests.filter(({ operationName }) => operationName === name),
    answer: (more: ApiAnswers): void => void Object.assign(script, more),
  };
}
