interface TokenMeta {
  description?: string;
}

/** Returns an object for each token in `table`, with the token's description if it has one. */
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
