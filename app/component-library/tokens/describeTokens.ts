interface TokenMeta {
  description?: string;
}

/**
 * Returns the documentation of all tokens in a table. A token without a description gets an empty
 * object.
 */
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
