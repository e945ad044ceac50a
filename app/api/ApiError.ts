/** Thrown if the service refuses a request. */
export class ApiError extends Error {
  override name = 'ApiError';
  readonly statusCode: number;
  /** The parsed JSON of the response, or its text if it is not JSON. */
  readonly responseBody: unknown;

  constructor(statusCode: number, responseBody: unknown) {
    super(`ApiError: StatusCode ${statusCode}`);
    this.statusCode = statusCode;
    this.responseBody = responseBody;
  }
}
