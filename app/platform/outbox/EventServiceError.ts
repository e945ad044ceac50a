/** An event service that was reached but didn't take the events. */
export class EventServiceError extends Error {
  override readonly name = 'EventServiceError';
  readonly statusCode: number;

  constructor(statusCode: number) {
    super(`The event service answered ${statusCode}`);
    this.statusCode = statusCode;
  }
}
