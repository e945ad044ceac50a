/** A failure of the event pipeline itself. */
export class PipelineError extends Error {
  readonly type: 'network' | 'json' | 'storage' | 'plugin';
  /** As of HTTP; only network errors that came to an answer have one. */
  readonly statusCode: number | undefined;

  constructor(
    type: PipelineError['type'],
    message: string,
    options: { cause?: unknown; statusCode?: number } = {},
  ) {
    super(message, { cause: options.cause });
    this.type = type;
    this.statusCode = options.statusCode;
  }
}
