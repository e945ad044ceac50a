import { getDigestedText } from '~/__mocks__/expo-crypto';
import { completeAnswer } from './completeAnswer';

/**
 * The simulated responses by operation name. If a response is an `Error`, the app receives it as an
 * error of the API.
 */
export type ApiAnswers = Record<
  string,
  object | Error | ((variables: Record<string, unknown>) => object | Error | Promise<object>)
>;

export interface ApiRequest {
  operationName: string;
  variables: Record<string, unknown>;
}

interface Sent extends ApiRequest {
  extensions: { persistedQuery: { sha256Hash: string } };
}

const faults: unknown[] = [];

// Fails a test that has defined an invalid response. Otherwise, the app would show a failed
// request, and the test would only report that a text is missing.
afterEach(() => {
  const [fault] = faults.splice(0);
  if (fault) throw fault;
});

function toBody(answer: object | Error, { variables, extensions: { persistedQuery } }: Sent) {
  if (answer instanceof Error) {
    const extensions = Object.assign({ code: answer.name }, answer);
    return { data: null, errors: [{ message: answer.message, extensions }] };
  }
  const text = getDigestedText(persistedQuery.sha256Hash)!;
  try {
    return { data: completeAnswer(text, variables, answer) };
  } catch (error) {
    faults.push(error);
    throw error;
  }
}

/**
 * Simulates the API. A test defines only the relevant part of each response, and `completeAnswer`
 * adds the rest. A request without a defined response fails as if the connection were lost.
 */
export function scriptApi(answers: ApiAnswers) {
  const requests: ApiRequest[] = [];
  const script = { ...answers };
  globalThis.fetch = jest.fn(async (_: unknown, init?: RequestInit) => {
    const sent = JSON.parse(init?.body as string) as Sent;
    const { operationName, variables } = sent;
    requests.push({ operationName, variables });
    const answer = script[operationName];
    if (answer === undefined) throw new TypeError(`The test has no response for ${operationName}`);
    const given = typeof answer === 'function' ? await answer(variables) : answer;
    return new Response(JSON.stringify(toBody(given, sent)), {
      headers: { 'content-type': 'application/json' },
    });
  }) as typeof fetch;
  return {
    requests,
    requestsOf: (name: string) => requests.filter(({ operationName }) => operationName === name),
    answer: (more: ApiAnswers): void => void Object.assign(script, more),
  };
}
