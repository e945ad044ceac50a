/**
 * Leaves out the message of the JSON parser. It may quote the stored tokens, which must not be
 * logged.
 */
export class TokenJSONParseError extends Error {
  override name = 'TokenParseError';

  constructor() {
    super('The stored tokens are not readable JSON');
  }
}
