/**
 * Ends any non-empty result with a semicolon, so that results can be concatenated.
 */
export function toCSSString(declarations: readonly (string | undefined)[]): string {
  const present = declarations.filter((declaration) => declaration !== undefined);
  return present.length > 0 ? `${present.join(';\n')};` : '';
}
