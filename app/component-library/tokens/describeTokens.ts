/** What the documentation says about one token. */
interface TokenMeta {
  description?: string;
}

/** One documentation record per token of a table, so that none can be forgotten. */
export function describeTokens<Token extends string>(
  table: Readonly<Record<Token, unknown>>,
  descriptions: Partial<Record<Token, string>> = {},
): Readonly<Record<Token, TokenMeta>> {
  const tokens = Object.keys(table) as Token[];
  return Object.fromEntries(
    tokens.map((token) => {
      const description = descriptions[token];
      return [token, description === undefined ? {} : { description }];
    }),
  ) as Record<Token, TokenMeta>;
}
