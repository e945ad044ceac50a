/** What the documentation says about one token. */
export interface TokenMeta {
  description?: string;
}
