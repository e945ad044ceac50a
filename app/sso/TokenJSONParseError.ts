/** Leaves out the parser's own message, because it quotes the stored text. */
export class TokenJSONParseError extends Error {
  override name = 'TokenParseError';

  constructor() {
    super('The stored tokens are not readable JSON');
  }
}
