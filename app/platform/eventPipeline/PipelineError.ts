export class PipelineError extends Error {
  readonly type: 'network' | 'json' | 'storage' | 'plugin';
  /** The HTTP status. Only network errors with a response have one. */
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
