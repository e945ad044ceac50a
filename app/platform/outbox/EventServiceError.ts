/** Reports that an event service responded, but did not accept the events. */
export class EventServiceError extends Error {
  override readonly name = 'EventServiceError';
  readonly statusCode: number;

  constructor(statusCode: number) {
    super(`The event service answered ${statusCode}`);
    this.statusCode = statusCode;
  }
}
