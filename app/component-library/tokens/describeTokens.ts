interface TokenMeta {
  description?: string;
}

/** Returns the tokens of `table`, each with its description, if there is one. */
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
