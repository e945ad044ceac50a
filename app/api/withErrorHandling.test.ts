/*
 * Checks which statuses count as failures, and in what form the body of a failed response reaches
 * the `ApiError`.
 */
import { withErrorHandling } from './withErrorHandling';

const answer = (status: number, type: string, body: string) =>
  withErrorHandling(
    Promise.resolve(new Response(body, { status, headers: { 'Content-Type': type } })),
  );

// 300 is the lowest status that throws. A body is parsed only if both its type and its content are
// JSON; the other two rows keep the text.
test.each([
  [300, 'application/json; charset=utf-8', '{"status":"taken"}', { status: 'taken' }],
  [502, 'text/html', '<html>', '<html>'],
  [500, 'application/json', 'not JSON', 'not JSON'],
])(
  'a response with status %i and type %s throws an ApiError',
  async (statusCode, type, body, responseBody) => {
    await expect(answer(statusCode, type, body)).rejects.toMatchObject({
      name: 'ApiError',
      message: `ApiError: StatusCode ${statusCode}`,
      statusCode,
      responseBody,
    });
  },
);

test('a response with status 299 does not throw', async () => {
  expect((await answer(299, 'text/plain', 'fine')).status).toBe(299);
});
