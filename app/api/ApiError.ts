/** The service refused a request. */
export class ApiError extends Error {
  override name = 'ApiError';
  readonly statusCode: number;
  /** Parsed when the service sent JSON, else its text. */
  readonly responseBody: unknown;

  constructor(statusCode: number, responseBody: unknown) {
    super(`ApiError: StatusCode ${statusCode}`);
    this.statusCode = statusCode;
    this.responseBody = responseBody;
  }
}
